import { Api } from '@/api/Api';
import type { NotificationSetting, NotificationTarget } from '@/api/records/notifications';
import { send } from '@/core/screens/send';
import { ModalStore } from '@/navigation/modals/ModalStore';

export const targetOf = ({ sport, entityType, entityId }: NotificationSetting) => ({
  category: sport,
  breakout: entityType,
  entityId,
});

/** Asks first, and says whether they are gone. */
export async function removeNotifications(target: NotificationTarget, name = 'these') {
  const { confirmed } = await ModalStore.Modals.Confirmation({
    header: 'Remove notifications',
    text: `Are you sure that you want to remove ${name} notifications?`,
  });
  return confirmed && (await send(Api.UserNotification.RemoveUserNotificationSetting(target))) !== null;
}
