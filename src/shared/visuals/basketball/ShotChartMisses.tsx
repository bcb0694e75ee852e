/*
 * Draws the missed shots as squares in a single SVG the size of the court. It filters the full
 * list itself, then hands each miss the court measures it needs to find its place.
 */
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import type { ShotRecord } from '@/api/records/boxScores';
import { type Court, type ShotFilter, selectShots } from './court';
import { ShotChartMiss } from './ShotChartMiss';

interface ShotChartMissesProps extends Court, ShotFilter {
  shots: readonly ShotRecord[];
}

/** Misses take no touches, so one drawing holds them all. */
export function ShotChartMisses({ shots, period, overtimePeriod, teamId, ...court }: ShotChartMissesProps) {
  // Assist records are left out even when not flagged as made, so they don't appear as misses.
  const misses = selectShots(shots, { period, overtimePeriod, teamId }).filter(
    ({ isMadeShot, isAssist }) => !isMadeShot && !isAssist,
  );
  return (
    <View style={styles.layer}>
      <Svg aria-hidden width={court.courtWidth} height={court.courtHeight}>
        {misses.map((shot) => (
          <ShotChartMiss key={shot.id} shot={shot} {...court} />
        ))}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', pointerEvents: 'none' },
});
