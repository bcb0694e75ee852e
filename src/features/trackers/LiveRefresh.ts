import { useContext, useEffect } from 'react';
import { AppState } from 'react-native';
import type { StatTrackerGroupRecord } from '@/api/records/stats';
import { CoveredContext } from '@/ui/CoveredContext';

const EveryMs = 5000;

interface LiveRefreshProps {
  groups: readonly StatTrackerGroupRecord[];
  onRefresh: () => void;
}

/** Trackers have no live channel: while one of their games runs, and they can be seen, they are asked for again. */
export function LiveRefresh({ groups, onRefresh }: LiveRefreshProps) {
  const isCovered = useContext(CoveredContext);
  const isOn = !isCovered && groups.some(({ stats }) => stats.some(({ isLive }) => isLive));
  useEffect(() => {
    if (!isOn) return;
    const timer = setInterval(() => AppState.currentState === 'active' && onRefresh(), EveryMs);
    return () => clearInterval(timer);
  }, [isOn, onRefresh]);
  return null;
}
