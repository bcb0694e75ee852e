import {
  addNotificationResponseReceivedListener,
  getLastNotificationResponse,
  type NotificationResponse,
} from 'expo-notifications';

export type NotificationData = Record<string, unknown>;

/** Reports the notification that launched the app, and every one that is tapped later. */
export function listenToNotificationTaps(handle: (data: NotificationData) => void) {
  const report = (response: NotificationResponse | null) => {
    const data = response?.notification.request.content.data;
    if (data) handle(data);
  };
  addNotificationResponseReceivedListener(report);
  report(getLastNotificationResponse());
}
