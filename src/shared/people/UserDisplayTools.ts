import dayjs from 'dayjs';
import { compact } from 'es-toolkit';
import type { UserRecord } from '@/api/records/users';
import { ThemeColorBanners } from '@/constants/ProfileDisplay';
import { ImageSizes, MediaCategories, ThemeColors } from '@/constants/SharedConstants';
import { MediaTools } from '@/core/tools/MediaTools';
import type { TimeValue } from '@/core/tools/MomentTools';

type Bannered = Pick<UserRecord, 'id' | 'bannerKey' | 'extraBannerKeys' | 'themeColor'> | null | undefined;

/** A ban that lasts longer is as good as permanent. */
const MaxCountedDays = 33;

/** What every display of a user shares. */
export class UserDisplayTools {
  static GetBannerPath(key: string) {
    return MediaTools.GetImagePath({ category: MediaCategories.UserBanner, size: ImageSizes.Medium, key });
  }

  /** Whoever has uploaded none has that of their colour. A custom colour has none. */
  static GetPrimaryBannerPath(user: Bannered) {
    if (user?.bannerKey) return UserDisplayTools.GetBannerPath(`${user.id}_${user.bannerKey}`);
    return ThemeColorBanners[user?.themeColor || ThemeColors.Blue];
  }

  /** Their keys name the owner already. */
  static GetAdditionalBannerPaths(user: Bannered) {
    return compact((user?.extraBannerKeys ?? []).map(UserDisplayTools.GetBannerPath));
  }

  /** "Timeout lifts in 1d 0h 5m". All from the minutes: a day on which the clocks change has no 24 hours. */
  static GetBanLiftedAtDisplay(liftedAt: TimeValue | null | undefined, now: TimeValue, label = 'View-only') {
    const minutes = liftedAt ? dayjs(liftedAt).diff(now, 'minute') : 0;
    if (minutes < 1) return `${label} lifts soon`;
    const hours = Math.floor(minutes / 60);
    const days = Math.floor(hours / 24);
    if (days > MaxCountedDays) return 'View-only';
    const parts = [days > 0 && `${days}d`, hours > 0 && `${hours % 24}h`, `${minutes % 60}m`];
    return `${label} lifts in ${compact(parts).join(' ')}`;
  }
}
