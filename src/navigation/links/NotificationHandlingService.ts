import { when } from 'mobx';
import { AuthStore } from '@/core/accounts/AuthStore';
import { Navigation } from '@/navigation/Navigation';
import { listenToNotificationTaps, type NotificationData } from '@/platform/services/notificationTaps';

/** The launching notification may be reported again as a tapped one. */
const handledIds = new Set<unknown>();

export class NotificationHandlingService {
  static Initialize() {
    listenToNotificationTaps((data) => NotificationHandlingService.HandleNotification({ data }));
  }

  /** Opens the screen that a notification names, as the account that it is for. */
  static async HandleNotification({ data }: { data?: NotificationData }) {
    const path = data?.path;
    if (!path || typeof path !== 'string' || handledIds.has(data.kivoId)) return;
    if (data.kivoId) handledIds.add(data.kivoId);
    // Opened earlier, the screen would load as nobody, or as another account.
    await when(() => AuthStore.Initialized);
    if (data.userId) AuthStore.SwitchAccount({ userId: String(data.userId) });
    await Navigation.PopToTabs();
    await Navigation.NavigateToPath(path);
  }
}
