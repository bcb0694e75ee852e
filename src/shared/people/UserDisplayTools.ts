import dayjs from 'dayjs';
import type { TimeValue } from '@/core/tools/MomentTools';

/** A ban that lasts longer is as good as permanent. */
const MaxCountedDays = 33;

/** What every display of a user shares. */
export class UserDisplayTools {
  /** "Timeout lifts in 1d 0h 5m". */
  static GetBanLiftedAtDisplay(liftedAt: TimeValue | null | undefined, now: TimeValue, label = 'View-only') {
    const until = (unit: 'day' | 'hour' | 'minute') => (liftedAt ? dayjs(liftedAt).diff(now, unit) : 0);
    if (until('minute') < 1) return `${label} lifts soon`;
    const days = until('day');
    if (days > MaxCountedDays) return 'View-only';
    // A day on which the clocks go forward is an hour short.
    const hours = Math.max(0, until('hour') - 24 * days);
    const parts = [days > 0 && `${days}d`, days + hours > 0 && `${hours}h`, `${until('minute') % 60}m`];
    return `${label} lifts in ${parts.filter(Boolean).join(' ')}`;
  }
}
