/*
 * Writes the joining date followed by the account's age in whole days, or in hours when it is
 * under a day.
 */
import type { Timestamp } from '@/api/records/common';
import { MomentTools } from '@/core/tools/MomentTools';
import { StringTools } from '@/core/tools/StringTools';
import { StyleConstants } from '@/ui/theme/StyleConstants';

/**
 * Days come first: at 25 hours the day count is 1, giving "1 day ago", where hours first would
 * give "25 hours ago". Below an hour, or for a date ahead of the clock, neither count is positive
 * and the loop falls through.
 */
function ageOf(createdAt: Timestamp) {
  for (const label of ['day', 'hour'] as const) {
    const count = MomentTools.GetDiff(createdAt, label);
    if (count > 0)
      return `${StringTools.AddCommaToInteger(count)} ${StringTools.Pluralize({ count, label })} ago`;
  }
  return 'Just now';
}

/** "Joined Mar 5, 2024 · 1,500 days ago". */
export const joinedLine = (createdAt: Timestamp) =>
  `Joined ${MomentTools.GetDisplayDate(createdAt)}${StyleConstants.BulletSpaced}${ageOf(createdAt)}`;
