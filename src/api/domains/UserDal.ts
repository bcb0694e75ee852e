import { path } from '@/api/path';
import type { Id, MenuOptionRecord, SuccessAnswer } from '@/api/records/common';
import type {
  ChecklistRecord,
  ChecklistSummary,
  MemeEmojiRecord,
  OnboardingInfo,
  PrivacySettings,
  ReferralDashboard,
} from '@/api/records/users';
import type { ActivityEntities, SportTypes, ThemeColors } from '@/constants/SharedConstants';
import { pick } from './pick';
import { succeeded } from './succeeded';
import { UserAchievementsDal } from './UserAchievementsDal';

/**
 * Everything about users and the signed-in account. The operations lie by theme in the classes that this one
 * stands on; here are those for settings, first steps and usage reports.
 */
export class UserDal extends UserAchievementsDal {
  UpdateUserPrivacySettings = async ({ userId, ...settings }: PrivacySettings & { userId?: Id }) => {
    const body = await this.Put<{ privacySettings: PrivacySettings }>(path`/userprivacysettings`, {
      data: settings,
    });
    return body.privacySettings;
  };

  GetFantasyScoringSettings = async () => {
    const body = await this.Get<{
      fantasyScoringSettings: { sport: SportTypes; label: string; options: MenuOptionRecord[] }[];
    }>(path`/userfantasyscoringsettings`);
    return body.fantasyScoringSettings;
  };

  PersistTheme = async (args: {
    theme?: string | null;
    themeColor?: ThemeColors | null;
    customThemeColorHex?: string | null;
  }) => {
    const { theme, themeColor, customThemeColorHex } = args;
    const body = await this.Put<SuccessAnswer>(path`/usertheme`, {
      data: { theme, themeColor, customThemeColorHex },
    });
    return body.success;
  };

  UpdateSportPriority = async ({ sportPriority }: { sportPriority: SportTypes[] }) => {
    return succeeded(this.Put(path`/usersportpriority`, { data: { sportPriority } }));
  };

  GetMemeEmojis = async ({ currentMemeEmojiVersion }: { currentMemeEmojiVersion: number }) => {
    const body = await this.Get<{ memeEmojiVersion: number; memeEmojis: MemeEmojiRecord[] }>(
      path`/usermemeemojis`,
      { params: { currentMemeEmojiVersion } },
    );
    return pick(body, 'memeEmojiVersion', 'memeEmojis');
  };

  UpdatePushToken = async ({ pushToken }: { pushToken: string }) =>
    this.Put<unknown>(path`/user/pushtoken`, { data: { pushToken } });

  /** Lets the server start live activities on the phone's lock screen. */
  UpdateLiveStartPushToken = async ({ token }: { token: string }) =>
    this.Put<unknown>(path`/user/livestartpushtoken`, { data: { token } });

  GetOnboardingInfo = async () =>
    pick(await this.Get<{ onboardingInfo: OnboardingInfo }>(path`/useronboardinginfo`), 'onboardingInfo');

  OnboardingFavoritesComplete = async () =>
    pick(await this.Put<SuccessAnswer>(path`/useronboardingfavoritescomplete`), 'success');

  GetUserFavoriteTopPlay = async () => {
    const body = await this.Get<OnboardingInfo>(path`/userfavoritetopplay`);
    return pick(
      body,
      'play',
      'gameId',
      'sport',
      'replayNumPlays',
      'ignoreReplayPlayIds',
      'replayPlayDelayMs',
    );
  };

  GetChecklistsAndInfo = async () =>
    pick(await this.Get<{ checklists: ChecklistSummary[] }>(path`/getchecklistsandinfo`), 'checklists');

  GetChecklist = async ({ checklistKey }: { checklistKey: string }) => {
    const body = await this.Get<{ checklist: ChecklistRecord }>(path`/getchecklist`, {
      params: { checklistKey },
    });
    return pick(body, 'checklist');
  };

  GetReferralDashboard = async () =>
    pick(await this.Get<{ info: ReferralDashboard }>(path`/referraldashboard`), 'info');

  MarkHasReviewedMobileApp = async () =>
    (await this.Put<SuccessAnswer>(path`/userreviewedmobileapp`)).success;

  /** Counts what the signed-in user has shared; the sharing itself is done by now. */
  Share = async ({ entityType }: { entityType: ActivityEntities }): Promise<SuccessAnswer> => {
    if (!this.HasAuthInfo) return { success: true };
    try {
      await this.Post(path`/users/share`, { data: { entityType } });
      return { success: true };
    } catch {
      return { success: false };
    }
  };

  /** A lost usage report is not worth an error. */
  PushTimeSegments = async ({ timeSegments }: { timeSegments: number }) => {
    await this.Put(path`/timesegments`, { data: { timeSegments }, keepalive: true }).catch(() => {});
  };

  TrackQuickBrowserSource = async ({ source, url }: { source?: string; url: string }) => {
    await this.Post(path`/videourlsource`, { data: { source, url } }).catch(() => {});
  };
}
