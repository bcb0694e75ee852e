import { useContext, useEffect } from 'react';
import { CoveredContext } from '@/ui/CoveredContext';
import type { Replay } from './Replay';

/** Lets a replay run for as long as it can be seen: whoever opens one of its plays comes back to where it was. */
export function ReplayClock({ replay }: { replay: Replay }) {
  const isCovered = useContext(CoveredContext);
  useEffect(() => {
    if (isCovered) replay.Pause();
    else replay.Resume();
    return () => replay.Pause();
  }, [replay, isCovered]);
  return null;
}
