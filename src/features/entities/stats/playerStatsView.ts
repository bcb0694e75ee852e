import { compact } from 'es-toolkit';
import type { PlayerStatsInfo, StatEntry } from '@/api/records/stats';
import { StatsModes } from '@/constants/SharedConstants';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface Choices {
  statsInfo?: PlayerStatsInfo | null;
  careerStatsInfo?: PlayerStatsInfo | null;
  /** Those of the chosen conference, which count only where there are no buckets. */
  conferenceStatsInfo?: PlayerStatsInfo | null;
  bucketId: string | null;
  statsMode: StatsModes;
}

const asTotal = (stat: StatEntry): StatEntry => ({
  ...stat,
  value: stat.totalValue ?? stat.value,
  rank: stat.totalRank ?? stat.rank,
});

/** What a player's card shows after the reader's choices. Null without any stats. */
export function playerStatsView(choices: Choices) {
  const { statsInfo, careerStatsInfo, conferenceStatsInfo, bucketId, statsMode } = choices;
  const bucketed = [careerStatsInfo, statsInfo].find((info) => info?.buckets?.length);
  const buckets = bucketed?.buckets ?? [];
  const bucket = buckets.find(({ id }) => id === bucketId) ?? buckets.at(0);
  const selected = bucketed ? { ...bucketed, ...bucket } : conferenceStatsInfo;
  if (!selected) return null;

  const mode = selected.supportsTotalsToggle ? statsMode : undefined;
  const isTotals = mode === StatsModes.Totals;
  const stats = selected.stats ?? [];
  const labels = [buckets.length > 1 && bucket?.label, mode && (isTotals ? 'Totals' : 'Averages')];
  return {
    selected,
    buckets,
    bucket,
    mode,
    renderedStats: isTotals ? stats.filter(({ hideOnTotals }) => !hideOnTotals).map(asTotal) : stats,
    /** By all the stats, so that the type keeps its size between the modes. */
    isDense: stats.length > 12,
    screenshotHeaderLabel: compact(labels).join(StyleConstants.BulletSpaced),
  };
}
