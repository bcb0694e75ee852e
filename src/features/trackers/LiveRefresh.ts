import { useContext, useEffect } from 'react';
import { AppState } from 'react-native';
import type { StatTrackerGroupRecord, TrackedStat } from '@/api/records/stats';
import { CoveredContext } from '@/ui/CoveredContext';

const WhileLiveMs = 5000;
const BeforeStartMs = 30_000;

interface LiveRefreshProps {
  groups: readonly StatTrackerGroupRecord[];
  onRefresh: () => void;
}

/** Null once all the games are over. A line has no value before its game begins. */
function paceOf(stats: readonly TrackedStat[]) {
  if (stats.some(({ isLive }) => isLive)) return WhileLiveMs;
  return stats.some(({ actualValue }) => !actualValue) ? BeforeStartMs : null;
}

/** Trackers have no live channel: until their games are over, and while they can be seen, they are asked for again. */
export function LiveRefresh({ groups, onRefresh }: LiveRefreshProps) {
  const isCovered = useContext(CoveredContext);
  const everyMs = isCovered ? null : paceOf(groups.flatMap(({ stats }) => stats));
  useEffect(() => {
    if (!everyMs) return;
    const timer = setInterval(() => AppState.currentState === 'active' && onRefresh(), everyMs);
    return () => clearInterval(timer);
  }, [everyMs, onRefresh]);
  return null;
}
