/*
 * Reads and clears a member's activity, and pages through the broadcasts that are sent to all.
 * Reads let a failure through to the caller, while `ClearActivityInfo` turns it into an ordinary
 * answer.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { ActivityInfo, ActivityRecord } from '@/api/records/activity';
import type { Id, SuccessAnswer, Timestamp } from '@/api/records/common';
import { pick } from '@/api/tools/pick';
import { ActivityTypes } from '@/constants/SharedConstants';

interface BroadcastPage {
  announcements?: ActivityRecord[];
  notifications?: ActivityRecord[];
}

export class ActivityDal extends DalBase {
  GetActivity = async ({ before }: { before?: Id | null } = {}) => {
    const body = await this.Get<{
      activities: ActivityRecord[];
      notifications: ActivityRecord[];
      announcements: ActivityRecord[];
      activityInfo: ActivityInfo | null;
      userId: string;
    }>(path`/activity`, { params: { before } });
    return pick(body, 'activities', 'notifications', 'announcements', 'activityInfo', 'userId');
  };

  /** Only what the service sends to all has more than the activity itself shows. */
  GetMoreActivity = async (
    args: { type?: ActivityTypes; before?: Id | Timestamp | null } = {},
  ): Promise<BroadcastPage> => {
    const { type = ActivityTypes.Announcement, before } = args;
    // Other types have no list to page through, so they get an empty page without a request; both
    // of its fields are then undefined, not empty lists.
    if (type !== ActivityTypes.Announcement && type !== ActivityTypes.Notification) return {};
    const list = type === ActivityTypes.Announcement ? path`/announcements` : path`/notifications`;
    return pick(
      await this.Get<BroadcastPage>(list, { params: { before } }),
      'announcements',
      'notifications',
    );
  };

  DeleteActivity = async ({ activityId }: { activityId: Id }) =>
    pick(await this.Delete<SuccessAnswer>(path`/activity/${activityId}`), 'success');

  /** Called as screens close: nobody is left to hear of a failure. */
  ClearActivityInfo = async (): Promise<SuccessAnswer> => {
    // Without a signed-in user there is nothing to clear, and no request is made. The answer is
    // the same as after a failed request, so a caller cannot tell the two apart.
    if (!this.UserId) return { success: false };
    try {
      return pick(await this.Put<SuccessAnswer>(path`/activity/clearinfo`), 'success');
    } catch {
      return { success: false };
    }
  };
}
