import { observer } from 'mobx-react';
import { useContext, useRef } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PollOptionRecord } from '@/api/records/polls';
import { PollOptionHeight } from '@/constants/LayoutSizes';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { isSameId } from '@/core/tools/isSameId';
import { StringTools } from '@/core/tools/StringTools';
import type { PollChoice } from '@/features/polls/poll/choosePollOption';
import { NuxStore } from '@/features/polls/poll/NuxStore';
import { wagerRange } from '@/features/polls/poll/wagers';
import type { PollModel } from '@/models/fans/PollModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { optionImageOf } from './optionImageOf';

interface PollOptionProps {
  poll: PollModel;
  option: PollOptionRecord;
  /** All options are; this one may also be by itself. */
  isLocked: boolean;
  isFirst: boolean;
  isLast: boolean;
  /** For a row of three. */
  isCompact?: boolean;
  /** A line of a list, and no segment of a row. */
  isList?: boolean;
  onChoose: (choice: PollChoice) => void;
  style?: StyleProp<ViewStyle>;
}

async function askForWager(poll: PollModel, option: PollOptionRecord): Promise<PollChoice | null> {
  const range = wagerRange(poll, ProductStore);
  const answer = await ModalStore.Modals.PollWager({
    ...range,
    header: `Bet your karma on ${option.label}`,
    description: StatsStore.IsDefaultSpread ? poll.spreadDisplay : poll.secondarySpreadDisplay,
    multiplier: option.multiplier,
    poll,
    pollOptionId: option.id,
  });
  if (!answer.confirmed) return null;
  ProductStore.SetLastWager(answer.rangeValue, range.rangeMax);
  return { pollOptionId: option.id, isClear: answer.isClear, wager: answer.rangeValue };
}

/** One answer. A tap picks it; a tap on the pick, or a long press, asks for a wager. */
export const PollOption = observer(function PollOption(props: PollOptionProps) {
  const { poll, option, isFirst, isLast, isCompact, isList, onChoose } = props;
  const theme = useContext(ThemeContext);
  const isFormOpen = useRef(false);
  const { response, canWager } = poll;
  const isSelected = isSameId(response?.pollOptionId, option.id);
  const part = { poll, option, isCompact, isList, isSelected };

  const handleWager = async () => {
    if (!canWager || isFormOpen.current) return;
    isFormOpen.current = true;
    const choice = await askForWager(poll, option);
    isFormOpen.current = false;
    if (choice) onChoose(choice);
  };

  const handlePress = ({ nativeEvent }: GestureResponderEvent) => {
    if (isSelected && canWager) return void handleWager();
    // A guest is asked to sign in first, and the tip would lie over that form.
    if (canWager && AuthStore.LoggedIn) NuxStore.ShowTip('PollWager', nativeEvent);
    onChoose({ pollOptionId: option.id });
  };

  const image = AuthStore.ShowThirdPartyContent && optionImageOf(option);
  const color = isSelected ? 'onPrimary99' : 'default';
  const detailColor = isSelected ? 'onPrimary99' : 'secondary';
  const endSlop = isFirst ? StyleConstants.LeftHitSlop : isLast ? StyleConstants.RightHitSlop : null;
  const frame = isList
    ? [styles.line, theme.gray1Border]
    : [styles.segment, theme.primaryBorder, isFirst && styles.first, isLast && styles.last];

  return (
    <KivoTouchable
      aria-selected={isSelected}
      isDisabled={props.isLocked || option.isLocked}
      hitSlop={isList ? null : endSlop}
      onPress={handlePress}
      onLongPress={handleWager}
      style={[
        styles.button,
        frame,
        isSelected && theme.primary99Background,
        option.isLocked && styles.locked,
        props.style,
      ]}
    >
      {image && !isCompact ? <KivoImage source={image} size={22} /> : null}
      <View style={styles.texts}>
        <View style={styles.labelRow}>
          {image && isCompact ? <KivoImage source={image} size={16} /> : null}
          <KivoText type={isCompact ? 'label' : 'default'} bold color={color} style={styles.shrinks}>
            {option.label}
          </KivoText>
          {option.odds && !isCompact ? (
            <KivoText type="label" color={detailColor}>
              {option.odds}
            </KivoText>
          ) : null}
        </View>
        {(response || poll.isLocked) && <Results {...part} />}
      </View>
      {isSelected && <Marks {...part} />}
    </KivoTouchable>
  );
});

type PartProps = Pick<PollOptionProps, 'poll' | 'option' | 'isCompact' | 'isList'> & { isSelected: boolean };

/** How many have picked it, and whether it has won. */
const Results = observer(function Results({ poll, option, isCompact, isSelected }: PartProps) {
  const { textOnPrimary99Color, primaryColor } = useContext(ThemeContext);
  const count = Math.max(option.count || 0, 0);
  const color = isSelected ? 'onPrimary99' : 'default';
  const detailColor = isSelected ? 'onPrimary99' : 'secondary';
  return (
    <View style={styles.results}>
      <KivoText type={isCompact ? 'timestamp' : 'label'} color={color}>
        {`${StringTools.GetPercentage(count, poll.total)}% `}
        <KivoText type="fine" normal color={detailColor}>
          {`(${StringTools.GetNumberAbbreviation(count)})`}
        </KivoText>
      </KivoText>
      {option.odds && isCompact ? (
        <KivoText type="timestamp" color={detailColor}>
          {option.odds}
        </KivoText>
      ) : null}
      {poll.isWinning(option.id) && (
        <Icon
          name="checkmark"
          size={isCompact ? 10 : 12}
          fill={isSelected ? textOnPrimary99Color : primaryColor}
        />
      )}
    </View>
  );
});

/** What the user has put on their pick. */
const Marks = observer(function Marks({ poll, isCompact, isList }: PartProps) {
  const { textOnPrimary99Color } = useContext(ThemeContext);
  const { response, appliedPassInfos } = poll;
  return (
    <View style={styles.marks}>
      {!isList && appliedPassInfos.length > 0 && <Icon name="pass" size={13} fill={textOnPrimary99Color} />}
      {response?.wager ? (
        <View style={styles.wager}>
          <Icon name="caretUp" size={isCompact ? 11 : 12} fill={textOnPrimary99Color} />
          <KivoText type={isCompact ? 'timestamp' : 'flair'} bold color="onPrimary99">
            {response.wager}
          </KivoText>
        </View>
      ) : null}
    </View>
  );
});

const { Row, BorderRadius } = StyleConstants;

const styles = StyleSheet.create({
  button: { ...Row, height: PollOptionHeight, paddingHorizontal: 8, gap: 4 },
  segment: { flex: 1, borderWidth: 1, borderRightWidth: 0 },
  first: { borderTopLeftRadius: BorderRadius, borderBottomLeftRadius: BorderRadius },
  last: { borderRightWidth: 1, borderTopRightRadius: BorderRadius, borderBottomRightRadius: BorderRadius },
  line: { borderBottomWidth: 1, paddingHorizontal: StyleConstants.ScreenPadding },
  locked: { opacity: 0.5 },
  texts: { flex: 1 },
  shrinks: { flexShrink: 1 },
  labelRow: { ...Row, gap: 4 },
  results: { ...Row, gap: 4 },
  // In the flow, so that a long label gives way to them.
  marks: { ...Row, alignSelf: 'flex-start', marginTop: 5, marginLeft: -4, gap: 6 },
  wager: { ...Row, gap: 1 },
});
