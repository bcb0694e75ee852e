import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityEntityDisplay } from '@/constants/EntityDisplay';
import { PollOptionHeight } from '@/constants/LayoutSizes';
import { ActivityEntities } from '@/constants/SharedConstants';
import { isSameId } from '@/core/tools/isSameId';
import { MediaTools } from '@/core/tools/MediaTools';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import type { PollChoice } from '@/features/polls/poll/choosePollOption';
import type { PollModel } from '@/models/fans/PollModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { optionImageOf } from './optionImageOf';

/** Opens the search or the list that fits the poll. Null if it is closed without a choice. */
async function askForChoice(poll: PollModel): Promise<PollChoice | null> {
  const { Modals } = ModalStore;
  const { id: pollId, sport } = poll;
  const { entityType, gameId, teamId, position, karmaIncrement } = poll.additionalInfo ?? {};

  if (sport && entityType === ActivityEntities.Team) {
    const answer = await Modals.TeamSearch({ sport, pollId, gameId });
    if (!answer.confirmed) return null;
    const { name: label, avatar } = answer.team;
    return { pollOptionId: answer.teamId, label, avatarSource: MediaTools.GetTeamImagePath({ avatar }) };
  }
  if (sport && entityType === ActivityEntities.Player) {
    const message = karmaIncrement ? 'Earn more karma for less popular picks 🧠' : null;
    const answer = await Modals.PlayerSearch({ sport, pollId, teamId, gameId, position, message });
    if (!answer.confirmed || !answer.playerId) return null;
    return {
      pollOptionId: answer.playerId,
      label: PlayerDisplayTools.GetDisplayName(answer.player),
      avatarSource: MediaTools.GetPlayerImagePath({ avatar: answer.player?.avatar }),
    };
  }
  if (poll.options.length > 0) {
    const answer = await Modals.PollOption({ poll });
    if (!answer.confirmed) return null;
    return { pollOptionId: answer.pollOptionId, wager: answer.wager, isClear: answer.isClear };
  }
  const answer = await Modals.PollOptionSearch({ pollId });
  if (!answer.confirmed) return null;
  const { name, label, avatarSource } = answer.option;
  return { pollOptionId: answer.pollOptionId, label: name || label, avatarSource };
}

function promptOf({ additionalInfo, options }: PollModel) {
  const type = additionalInfo?.entityType;
  const word =
    type && type !== ActivityEntities.General && options.length <= 2 && ActivityEntityDisplay[type];
  return word ? `Select a ${word}...` : 'Select...';
}

/** The one field of a poll whose answers are too many for buttons. */
export const PollOptionSelector = observer(function PollOptionSelector(props: {
  poll: PollModel;
  onChoose: (choice: PollChoice) => void;
}) {
  const { poll, onChoose } = props;
  const { primaryBorder, primary99Background, textOnPrimary99Color } = useContext(ThemeContext);
  const { response } = poll;
  const option = poll.options.find(({ id }) => isSameId(id, response?.pollOptionId));
  const image = option ? optionImageOf(option) : response?.avatarSource;
  const detail = poll.additionalInfo?.detail;

  const handlePress = async () => {
    const choice = await askForChoice(poll);
    if (choice) onChoose(choice);
  };

  return (
    <KivoTouchable
      hitSlop={null}
      isDisabled={poll.isLocked}
      onPress={handlePress}
      style={[styles.field, primaryBorder, response && primary99Background]}
    >
      {image ? <KivoImage source={image} size={24} /> : null}
      <View style={styles.texts}>
        <KivoText bold color={response ? 'onPrimary99' : 'primary'}>
          {response ? response.label || option?.label : promptOf(poll)}
        </KivoText>
        {detail ? (
          <KivoText type="label" color={response ? 'onPrimary99' : 'secondary'}>
            {detail}
          </KivoText>
        ) : null}
      </View>
      {response && <Icon name="checkmark" size={18} fill={textOnPrimary99Color} />}
    </KivoTouchable>
  );
});

const styles = StyleSheet.create({
  field: {
    ...StyleConstants.Row,
    height: PollOptionHeight,
    paddingHorizontal: 8,
    gap: 8,
    borderWidth: 1,
    borderRadius: StyleConstants.BorderRadius,
  },
  texts: { flex: 1 },
});
