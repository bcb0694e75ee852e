/*
 * Asks the user, removes the notifications of one entity and tells the rest of the app. The two
 * helpers translate between the names in a setting, sport and entityType, and those of a target,
 * category and breakout.
 */
import { Api } from '@/api/Api';
import type { NotificationSetting, NotificationTarget } from '@/api/records/notifications';
import type { ActivityEntities } from '@/constants/SharedConstants';
import { send } from '@/core/screens/send';
import { ProductStore } from '@/core/stores/ProductStore';
import { ModalStore } from '@/navigation/modals/ModalStore';

type EntityTarget = NotificationTarget & { breakout: ActivityEntities };

export const targetOf = ({ sport, entityType, entityId }: NotificationSetting) => ({
  category: sport,
  breakout: entityType,
  entityId,
});

/** To the lists of notifications, and to the bells of teams and players. */
export function announceChange({ category, breakout, entityId }: EntityTarget) {
  ProductStore.SetUpdateNotifications({ sport: category, entityType: breakout, entityId });
}

/** Asks first, and says whether they are gone. */
export async function removeNotifications(target: EntityTarget, name = 'these') {
  const { confirmed } = await ModalStore.Modals.Confirmation({
    header: 'Remove notifications',
    text: `Are you sure that you want to remove ${name} notifications?`,
  });
  // A refusal and a failed request both give false, and after a refusal nothing is sent.
  if (!confirmed || !(await send(Api.UserNotification.RemoveUserNotificationSetting(target)))) return false;
  // Only after the request has succeeded, since an open list of this sport and kind answers by
  // fetching again and would otherwise still get the old setting.
  announceChange(target);
  return true;
}
