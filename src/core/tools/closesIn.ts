import type { Timestamp } from '@/api/records/common';
import { MomentTools } from './MomentTools';

/** How long something can still be entered: "Closes in 3h". */
export function closesIn(deadline: Timestamp | undefined, now: string) {
  const timeLeft = MomentTools.GetTimestampDisplay({
    timestamp: now,
    now: deadline,
    isInFuture: true,
    soonText: 'a few seconds',
    shorthand: true,
  });
  return `Closes in ${timeLeft}`;
}
