/*
 * Draws one row of a poll's results, with its rank, picture, labels and a check mark if it won. If
 * the result is a player or a team, a tap opens a menu that leads to that page or to the list of
 * members who picked the option. Other options are plain rows that do not react.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import type { FeedRowProps } from '@/ui/lists/feed/feedRowSpecs';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

/**
 * The row's `id` is the id of the option, as `ViewPollResultsModal` sets it, hence the new name.
 */
async function openMenu({ id: pollOptionId, pollId, result }: FeedRowProps<'PollResult'>) {
  // Rows with neither a player nor a team cannot be pressed, so without a player the menu can
  // speak of a team.
  const { player, team, label, subLabel } = result;
  const choice = await ModalStore.Modals.Menu({
    options: [
      { id: 'entity', label: `View ${player ? 'player' : 'team'}` },
      { id: 'users', label: 'View members' },
    ],
  });
  // Closing the menu without a choice leads nowhere.
  if (!choice.confirmed) return;
  if (choice.value === 'users') {
    // The labels go along so that the next screen has them without a request; a null `subLabel`
    // becomes undefined to fit the route's optional parameter.
    Navigation.PollResultUserList.Push({ pollOptionId, pollId, label, subLabel: subLabel ?? undefined });
    return;
  }
  if (player) Navigation.Player.Push({ playerId: player.id, sport: player.sport });
  if (team) Navigation.Team.Push({ teamId: team.id, sport: team.sport });
}

/** One option among a poll's results. A player or a team leads on, to their page or to those who picked them. */
export function PollResultItem(props: FeedRowProps<'PollResult'>) {
  const { rank, avatarSource, player, team, label, subLabel, tertiaryLabel } = props.result;
  const { primaryColor, primary33Background } = useContext(ThemeContext);
  const style = [styles.row, props.isSelected && primary33Background];
  // Built once for both kinds of row, so that they look alike whether or not they can be pressed.
  // Rank and texts use a ternary because `&&` would leave a bare 0 or empty string outside a text
  // element, which React Native does not accept.
  const content = (
    <>
      {rank ? (
        <KivoText type="heading4" bold centered color="primary" disableFontSizeScaling style={styles.rank}>
          {rank}
        </KivoText>
      ) : null}
      {avatarSource ? <KivoImage source={avatarSource} size={40} /> : null}
      {player && <PlayerImage player={player} size={40} circle />}
      {team && <TeamImage team={team} size={40} />}
      <View style={styles.texts}>
        <View style={styles.labelRow}>
          <KivoText bold style={styles.label}>
            {label}
          </KivoText>
          {props.isWinning && <Icon name="checkmark" size={16} fill={primaryColor} />}
        </View>
        {subLabel ? (
          <KivoText bold color="secondary">
            {subLabel}
          </KivoText>
        ) : null}
        {tertiaryLabel ? (
          <KivoText type="label" color="secondary">
            {tertiaryLabel}
          </KivoText>
        ) : null}
      </View>
    </>
  );
  if (!player && !team) return <View style={style}>{content}</View>;
  return (
    <KivoTouchable hitSlop={null} style={style} onPress={() => openMenu(props)}>
      {content}
    </KivoTouchable>
  );
}

/**
 * An image of 40 with a padding of 7 above and below makes 54, so the minimum height keeps rows
 * without an image as tall as the others.
 */
const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, ...StyleConstants.ItemPadding, paddingVertical: 7, minHeight: 54, gap: 8 },
  rank: { minWidth: 24 },
  texts: { flex: 1 },
  labelRow: { ...StyleConstants.Row, gap: 6 },
  label: { flexShrink: 1 },
});
