/*
 * Checks that the phones' `listenToNotificationTaps` hands over the data of the notification that
 * launched the app, wherever the platform puts it.
 */
import { getLastNotificationResponse, type NotificationResponse } from 'expo-notifications';

jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  setNotificationHandler: jest.fn(),
}));

// The phones' module: without its ending the name stands for the browser's.
const { listenToNotificationTaps } =
  jest.requireActual<typeof import('./notificationTaps')>('./notificationTaps.ts');

const data = { path: '/u/mara', kivoId: 'a', userId: '1001' };

// With `content.data` null, the iOS case has to fall back to the push payload; the Android one
// finds its data in the content.
test.each([
  ['iOS', { content: { data: null }, trigger: { type: 'push', payload: { aps: {}, ...data } } }],
  ['Android', { content: { data }, trigger: { type: 'push', remoteMessage: {} } }],
])('the notification that launched the app tells where it leads on %s', (_, request) => {
  jest
    .mocked(getLastNotificationResponse)
    .mockReturnValue({ notification: { request } } as unknown as NotificationResponse);
  const handle = jest.fn();
  listenToNotificationTaps(handle);
  // On iOS the whole payload is handed over, `aps` included, so only the shared fields are
  // compared.
  expect(handle).toHaveBeenCalledWith(expect.objectContaining(data));
});
