import { Api } from '@/api/Api';
import { requestPushToken } from '@/platform/services/pushToken';

export class ClientNotificationService {
  /** Lets the server notify this device, if the user agrees. Whatever fails is tried again at the next start. */
  static async RequestNotifications() {
    try {
      const pushToken = await requestPushToken();
      if (pushToken) await Api.User.UpdatePushToken({ pushToken });
    } catch {
      // The app works without notifications.
    }
  }
}
