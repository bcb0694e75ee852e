/*
 * Starts the app several times on the same phone and checks that what launched it, a notification
 * or a link, is followed once and not again after a restart. Each start loads the app's modules
 * afresh, while the fake native side stays and with it everything stored. Each run is stopped
 * before the next begins.
 */
import { expo, turboModules } from './nativeModules';
import type { Phone } from './Phone';

const notifications = expo.modules.ExpoNotificationsEmitter;

const tapOn = (kivoId: string, path: string) => ({
  notification: { request: { content: { data: { kivoId, path } }, trigger: { type: 'push' } } },
});

// The phone itself goes on.
for (const part of ['./nativeModules', './nativeViews', './network']) {
  // Loaded once, before any reset, and handed out again after each: otherwise a new start would
  // find empty storage and another screen.
  const same = jest.requireActual(part);
  jest.doMock(part, () => same);
}

/** Nothing is left of the run before but what the phone has stored. */
async function startAnew(): Promise<Phone> {
  jest.resetModules();
  // Starting waits until this global exists. One left from the run before would end that wait too
  // early.
  Reflect.deleteProperty(globalThis, 'kivo');
  require('./setUp');
  const { Phone } = require('./Phone') as typeof import('./Phone');
  const phone = new Phone();
  await phone.start();
  return phone;
}

beforeAll(() => void jest.spyOn(console, 'log').mockImplementation());

test('the notification that started the app does nothing when the system brings the app back by it', async () => {
  let phone = await startAnew();
  await phone.signIn('mara');
  await phone.stop();

  Object.assign(notifications, { getLastNotificationResponse: () => tapOn('a', '/u/theo') });
  phone = await startAnew();
  expect(kivo.inView()).toBe('User');
  notifications.emit('onDidReceiveNotificationResponse', tapOn('b', '/u/ines'));
  await phone.settle();
  await phone.stop();

  // The system still names "a" as the last response, but it has been followed already.
  phone = await startAnew();
  expect(kivo.inView()).toBe('Home');
  await phone.stop();
});

test('a restart does not lead back to the link that started the app', async () => {
  const getInitialURL = async () => 'http://localhost:8081/u/theo';
  Object.assign(turboModules.IntentAndroid, { getInitialURL });
  Object.assign(turboModules.LinkingManager, { getInitialURL });
  Object.assign(expo, { reloadAppAsync: async () => {} });
  let phone = await startAnew();
  expect(kivo.inView()).toBe('User');

  await require('@/platform/app/restart').restartApp();
  await phone.stop();
  phone = await startAnew();
  expect(kivo.inView()).toBe('Home');
  await phone.stop();

  // No restart was asked for this time, so the same link counts as a new launch and is followed.
  phone = await startAnew();
  expect(kivo.inView()).toBe('User');
  await phone.stop();
});
