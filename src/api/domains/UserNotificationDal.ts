/*
 * Reads and changes a user's notification settings on the server, at three depths: the list of
 * categories, the settings of one category, and those of one entity within a category. Each method
 * makes a single request through the verbs inherited from DalBase and hands back named fields of
 * the answer, or the outcome through `succeeded`. Nothing is kept between calls, so a view that
 * has changed a setting must fetch again to see more than the success flag. Custom rules are read
 * and saved under their entity but deleted by their own id.
 */
import { DalBase } from '@/api/DalBase';
import { path } from '@/api/path';
import type { Id, SuccessAnswer } from '@/api/records/common';
import type {
  CustomNotificationOption,
  CustomNotificationSetting,
  NotificationCategory,
  NotificationSetting,
  NotificationSettingInfo,
  NotificationTarget,
  NotificationThresholdValues,
} from '@/api/records/notifications';
import { pick } from '@/api/tools/pick';
import { succeeded } from '@/api/tools/succeeded';

export class UserNotificationDal extends DalBase {
  GetNotificationCategories = async () => {
    const body = await this.Get<{ categories: NotificationCategory[]; message?: string }>(
      path`/usernotifications`,
    );
    return pick(body, 'categories', 'message');
  };

  /**
   * `entityId` is left out of the argument type because the answer covers the category as a whole.
   */
  GetNotificationCategorySettings = async (args: Omit<NotificationTarget, 'entityId'>) => {
    const { category, breakout } = args;
    const body = await this.Get<{ settings: NotificationSetting[] }>(path`/usernotifications/${category}`, {
      params: { breakout },
    });
    return pick(body, 'settings');
  };

  GetNotificationEntitySettingInfo = async ({ category, entityId, breakout }: NotificationTarget) => {
    // `version` is fixed here, so callers neither pass it nor can change it.
    const body = await this.Get<NotificationSettingInfo>(
      path`/usernotifications/${category}/entity/${entityId}`,
      { params: { breakout, version: 1 } },
    );
    return pick(body, 'categories', 'setting', 'customInfo', 'isCreate', 'errorMessage');
  };

  /**
   * Changes one setting per call: `param` names it and `value` is its new number, so an on/off
   * state has to be turned into a number first. `breakout` goes in the body here, while the reads
   * send it as a query parameter.
   */
  ToggleUserNotificationSetting = async (args: NotificationTarget & { param: string; value: number }) => {
    const { breakout, entityId, category, param, value } = args;
    const body = await this.Put<SuccessAnswer>(
      path`/usernotifications/${category}/entity/${entityId}/setting`,
      { data: { breakout, param, value } },
    );
    return pick(body, 'success');
  };

  /**
   * Shares its URL with the toggle above and differs by verb. No `param` is sent, so the request
   * cannot single out one setting.
   */
  RemoveUserNotificationSetting = async ({ breakout, entityId, category }: NotificationTarget) => {
    const body = await this.Delete<SuccessAnswer>(
      path`/usernotifications/${category}/entity/${entityId}/setting`,
      { data: { breakout } },
    );
    return pick(body, 'success');
  };

  GetCustomSettingInfo = async (args: NotificationTarget & { customSettingId?: Id | null }) => {
    const { breakout, entityId, category, customSettingId } = args;
    // `setting` is optional in the answer, so a caller must cope with getting the options alone.
    const body = await this.Get<{
      options: CustomNotificationOption[];
      setting?: CustomNotificationSetting;
    }>(path`/usernotifications/${category}/entity/${entityId}/customsetting`, {
      params: { breakout, customSettingId },
    });
    return pick(body, 'options', 'setting');
  };

  /**
   * The rule's own id is enough here; category, entity and breakout are not needed.
   */
  RemoveUserNotificationCustomSetting = async ({ customSettingId }: { customSettingId: Id }) => {
    return succeeded(this.Delete(path`/usercustomnotifications/${customSettingId}`));
  };

  /** Without a `customSettingId` it adds a rule, with one it changes that rule. */
  AddUserNotificationCustomSetting = async (
    args: NotificationTarget & {
      type: string;
      tagIds?: Id[];
      thresholds: NotificationThresholdValues;
      customSettingId?: Id;
    },
  ) => {
    const { type, tagIds, thresholds, breakout, entityId, category, customSettingId } = args;
    // The URL is the same for adding and changing, since the id travels in the body.
    const body = await this.Put<{ setting: CustomNotificationSetting }>(
      path`/usernotifications/${category}/entity/${entityId}/customsetting`,
      { data: { customSettingId, breakout, type, tagIds, thresholds } },
    );
    return pick(body, 'setting');
  };
}
