export type NotificationData = Record<string, unknown>;

/** The service sends no notifications to browsers. */
export function listenToNotificationTaps(_handle: (data: NotificationData) => void) {}
