/*
 * Draws one titled section of player statistics, cut to a first few players until the user asks
 * for more. The section decides which rows are shown, and each row opens a page about its player.
 * Whether the section is expanded is its own state, so opening one leaves the others as they were.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DraftStatSection } from '@/api/records/contests';
import { PlayerDisplayTools } from '@/core/tools/PlayerDisplayTools';
import { Navigation } from '@/navigation/Navigation';
import { KivoValue } from '@/shared/stats/KivoValue';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { TextButton } from '@/ui/buttons/TextButton';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { TeamImage } from '@/ui/images/TeamImage';
import { KivoText } from '@/ui/text/KivoText';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * The picture and the name form the touchable, while the statistics beside it do not react to a
 * press. Statistics are keyed by label, so labels must differ within a row. A rating goes through
 * `Number` before it is drawn, and other values are shown as they come.
 */
function PlayerRow({ row }: { row: DraftStatSection['players'][number] }) {
  const { playerId, sport, playerBoxScoreId, player, team, multiplierBonusDisplay } = row;
  // Prefers the box score and falls back to the player's page, which needs the sport beside the
  // id.
  const open = () =>
    playerBoxScoreId
      ? Navigation.PlayerBoxScore.Push({ playerBoxScoreId })
      : Navigation.Player.Push({ playerId, sport });
  return (
    <View style={StyleConstants.Row}>
      <KivoTouchable hitSlop={null} onPress={open} style={styles.player}>
        <View>
          <PlayerImage player={player} size={36} />
          {team && <TeamImage team={team} size={16} style={styles.team} />}
        </View>
        <View style={styles.name}>
          <KivoText bold>{PlayerDisplayTools.GetDisplayName(player)}</KivoText>
          <View style={styles.values}>
            {row.value ? <KivoValue value={row.value} type="label" /> : null}
            {multiplierBonusDisplay ? (
              <KivoText type="label" color="green" bold>
                {multiplierBonusDisplay}
              </KivoText>
            ) : null}
          </View>
        </View>
      </KivoTouchable>
      {row.displayStats.map(({ label, value, isRating }) => (
        <View key={label} style={[styles.stat, isRating && styles.rating]}>
          {isRating ? <KivoValue value={Number(value)} /> : <KivoText bold>{value}</KivoText>}
          <KivoText type="fine" color="secondary">
            {label}
          </KivoText>
        </View>
      ))}
    </View>
  );
}

export function PlayerRatingContestPlayerStatsSection({ draftStats }: { draftStats: DraftStatSection }) {
  const { label, players, maxInitPlayers } = draftStats;
  // Goes one way: nothing sets it back to false while the section stays mounted.
  const [viewMore, setViewMore] = useState(false);
  // Of 12 players with a limit of 5, five are shown and 5 < 12 brings up the button; pressing it
  // shows all 12. A limit of 0 means no limit, and a section no longer than its limit gets no
  // button.
  const shown = !viewMore && maxInitPlayers > 0 ? players.slice(0, maxInitPlayers) : players;
  return (
    <View style={styles.section}>
      <KivoTextHeader type="heading4">{label}</KivoTextHeader>
      {shown.map((row) => (
        <PlayerRow key={`${row.playerId}_${row.sport}`} row={row} />
      ))}
      {shown.length < players.length && <TextButton text="View more" onPress={() => setViewMore(true)} />}
    </View>
  );
}

const { Row, ItemPadding } = StyleConstants;

/**
 * `rating` comes after `stat` in the style array, so its 56 replaces the 40 as the least width.
 * The team's picture hangs 4 over the corner of the player's.
 */
const styles = StyleSheet.create({
  section: { ...ItemPadding, gap: 10 },
  player: { ...Row, flex: 1, gap: 12 },
  team: { position: 'absolute', right: -4, bottom: -4 },
  name: { flex: 1 },
  values: { ...Row, gap: 6 },
  stat: { minWidth: 40, marginLeft: 4, alignItems: 'center' },
  rating: { minWidth: 56 },
});
