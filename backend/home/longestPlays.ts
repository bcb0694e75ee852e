import { orderBy } from 'es-toolkit';
import type { MetricPlayRecord } from '../../src/api/records/home';
import type { Play } from '../games/simulator/played';

/** Plays that came off and whose label begins with their length, as "31-yard pass" does: the longest first. */
export function longestPlays(plays: readonly Play[]): MetricPlayRecord[] {
  const measured = plays.flatMap((play) => {
    const [, length, unit] = /^(\d+)(-yard|-foot| ft|')/.exec(play.label ?? '') ?? [];
    if (!length || !play.primaryPlayer || play.value <= 0) return [];
    const primaryMetric = { value: Number(length), label: unit === '-yard' ? 'yds' : 'ft' };
    return { ...play, metricValue: primaryMetric.value, primaryMetric };
  });
  const ranked = orderBy(measured, ['metricValue', 'createdAt'], ['desc', 'desc']);
  return ranked.map((play) => ({
    ...play,
    fillPercentage: (100 * play.metricValue) / ranked[0].metricValue,
  }));
}
