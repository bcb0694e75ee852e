import type { Timestamp } from '@/api/records/common';
import { MomentTools } from '@/core/tools/MomentTools';
import { useHasBegun } from './useHasBegun';

/** "7:30 PM" or "Sun 7:30 PM" while a game lies ahead: the `soonText` of its time, which would else read "Now". */
export function useStartText(dateTime: Timestamp | null | undefined): string | undefined {
  if (useHasBegun(dateTime) || !dateTime) return undefined;
  const day = MomentTools.GetDiff(dateTime) > -6 ? MomentTools.GetShortDay : MomentTools.GetDisplayMonthDay;
  return [day(dateTime), MomentTools.GetScheduledGameTime(dateTime)].filter(Boolean).join(' ');
}
