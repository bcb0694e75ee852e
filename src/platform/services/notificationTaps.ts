import {
  addNotificationResponseReceivedListener,
  getLastNotificationResponse,
  type NotificationRequest,
  type NotificationResponse,
  setNotificationHandler,
} from 'expo-notifications';

export type NotificationData = Record<string, unknown>;

/** On iOS the library looks for the data in a field "body", which only its own maker's service sends. */
function dataOf({ content, trigger }: NotificationRequest): NotificationData | undefined {
  return content.data ?? (trigger && 'payload' in trigger ? trigger.payload : undefined);
}

/** Reports the notification that launched the app, and every one that is tapped later. */
export function listenToNotificationTaps(handle: (data: NotificationData) => void) {
  const report = (response: NotificationResponse | null) => {
    const data = response && dataOf(response.notification.request);
    if (data) handle(data);
  };
  // Whoever has the app before them hears of it there: the system shows nothing on top.
  setNotificationHandler(null);
  addNotificationResponseReceivedListener(report);
  report(getLastNotificationResponse());
}
