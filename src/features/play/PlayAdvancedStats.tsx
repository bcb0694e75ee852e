/*
 * Lists, under a header, each player of a play with a small picture and the totals that belong to
 * them. The figures come from the stats record, while the play supplies the sport, season and day
 * they are shown with. The header and rows appear together or not at all, depending on whether the
 * stats are active.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { PlayAdvancedStats as AdvancedStats } from '@/api/records/boxScores';
import type { PlayModel } from '@/models/sports/PlayModel';
import { AdvancedStatTotals } from '@/shared/performances/AdvancedStatTotals';
import { PlayerImage } from '@/ui/images/PlayerImage';
import { KivoTextHeader } from '@/ui/text/KivoTextHeader';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface PlayAdvancedStatsProps {
  play: PlayModel;
  advancedStats: AdvancedStats;
}

/** The figures of those who took part in the play. */
export const PlayAdvancedStats = observer(function PlayAdvancedStats(props: PlayAdvancedStatsProps) {
  // Without `players` an active record shows its header alone; a player without `totals` keeps the
  // row, with an empty list.
  const { isActive, header, players } = props.advancedStats;
  // Taken once from the play, so the rows all share the same context.
  const { sport, season, seasonType, day } = props.play;
  if (!isActive) return null;
  return (
    <View style={styles.section}>
      <KivoTextHeader>{header}</KivoTextHeader>
      {players?.map(({ player, totals }) => (
        <View key={player.id} style={styles.row}>
          <PlayerImage player={player} size={24} />
          <AdvancedStatTotals
            totals={totals ?? []}
            sport={sport}
            season={season}
            seasonType={seasonType}
            day={day}
            type="default"
            style={styles.totals}
          />
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { ...StyleConstants.ItemPadding, gap: 4 },
  row: { ...StyleConstants.Row, gap: 4 },
  totals: { flex: 1 },
});
