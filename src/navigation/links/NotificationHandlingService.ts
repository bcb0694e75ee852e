import { when } from 'mobx';
import { AuthStore } from '@/core/accounts/AuthStore';
import { Storage } from '@/core/stores/Storage';
import { Navigation } from '@/navigation/Navigation';
import { listenToNotificationTaps, type NotificationData } from '@/platform/services/notificationTaps';

const HandledIdsKey = 'handledNotificationIds';
const KeptIds = 50;

let handledIds: Promise<Set<unknown>> | undefined;

/**
 * The launching notification may be reported again as a tapped one. And Android, when it brings back an app that it has
 * ended, starts it by the same notification as days ago, whatever was tapped since.
 */
async function isRepeated(id: unknown): Promise<boolean> {
  if (!id) return false;
  handledIds ??= Storage.Get(HandledIdsKey).then((ids) => new Set(Array.isArray(ids) ? ids : []));
  const ids = await handledIds;
  if (ids.has(id)) return true;
  ids.add(id);
  Storage.Set(HandledIdsKey, [...ids].slice(-KeptIds));
  return false;
}

export class NotificationHandlingService {
  static Initialize() {
    listenToNotificationTaps((data) => NotificationHandlingService.HandleNotification({ data }));
  }

  /** Opens the screen that a notification names, as the account that it is for. */
  static async HandleNotification({ data }: { data?: NotificationData }) {
    const path = data?.path;
    if (!path || typeof path !== 'string' || (await isRepeated(data.kivoId))) return;
    Navigation.StartsElsewhere = true;
    // Opened earlier, the screen would load as nobody, or as another account.
    await when(() => AuthStore.Initialized);
    if (data.userId) AuthStore.SwitchAccount({ userId: String(data.userId) });
    await Navigation.PopToTabs();
    await Navigation.NavigateToPath(path);
  }
}
