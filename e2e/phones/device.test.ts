/*
 * Runs the whole app against fake native modules and checks what it does at its border with the
 * system: notifications, connections, the status bar, the keyboard, purchases and sharing. One
 * phone is started for all tests, so screens, recorded calls and changed modules of one test are
 * still there in the next. A test usually replaces a member of a native module or emits an event
 * as the system would, opens a screen, waits for the phone to settle, and then looks at the drawn
 * views or the recorded calls.
 */
import { NativeModules, Platform } from 'react-native';
import { seeded } from '../../backend/seeded';
import { until } from '../../backend/testing';
import { accountFor } from '../support/accountFor';
import { keyboardTop, showKeyboard } from './keyboard';
import { expo, secrets, turboModules } from './nativeModules';
import { NativeDOMCxx, type NativeView, screen, window } from './nativeViews';
import { outside } from './outside';
import { Phone } from './Phone';

const phone = new Phone();
const picture = { base64: 'iVBORw0KGgo=', filename: 'file:///tmp/kivo.png' };
/**
 * Waits for a view whose text is exactly this one; a part of a longer text does not count.
 */
const sees = (text: string) => until(() => screen.views.some(({ props }) => props.text === text));

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // As iOS keeps them when the app is deleted.
  secrets.set('accounts', JSON.stringify({ side: 'a', pieces: 1 }));
  // The first entry names a side and the number of pieces, and the pieces lie under keys made of
  // both: side "a" with one piece gives "accounts.a.0". All of it has to be stored before the
  // phone starts.
  secrets.set('accounts.a.0', JSON.stringify([accountFor(outside().backend, 'mara')]));
  await phone.start();
});
afterAll(() => phone.stop());

test('a fresh install finds nobody signed in', () => {
  expect(kivo.userIds()).toEqual([]);
});

test('the system shows no notification on top of the open app', async () => {
  const handleNotificationAsync = jest.fn();
  const library = Object.assign(expo.modules.ExpoNotificationsHandlerModule, { handleNotificationAsync });
  const notification = { request: { content: {}, trigger: { type: 'push' } } };
  library.emit('onHandleNotification', { id: '1', notification });
  // That something was not called proves little until the app has had its turn, hence the wait
  // before the check.
  await phone.settle();
  expect(handleNotificationAsync).not.toHaveBeenCalled();
});

const team = { sport: seeded.sport, teamId: seeded.teamId };
const hasFailed = () => screen.views.some(({ props }) => props.testID === 'load-failed');

test('the phone asks the server before it uses an answer that it has kept', async () => {
  const fetch = jest.spyOn(outside(), 'fetch');
  phone.openScreen('Team', team);
  await phone.settle();
  // Falls back to empty values when no team was asked for, so that the expectation below fails
  // with a message instead of the destructuring throwing. The headers are a list of pairs, not an
  // object.
  const [, { headers } = {}] = fetch.mock.calls.find(([url]) => String(url).includes('/teams/')) ?? [];
  expect(headers).toContainEqual(['Cache-Control', 'no-cache']);
  expect(hasFailed()).toBe(false);
});

test('a load whose connection has died without a word says so', async () => {
  const { switches } = outside().backend;
  // Taken before the spy is set, as the replacement calls it: looked up later, it would be the
  // replacement itself.
  const { timeout } = AbortSignal;
  // Every timeout passes a hundred times as fast: 20 seconds would take 200 ms.
  const patience = jest.spyOn(AbortSignal, 'timeout').mockImplementation((ms) => timeout(ms / 100));
  // Ten minutes of silence, far beyond the test's own time, so the error can come only from the
  // app giving up.
  const silence = switches.set({ on: 'GET /teams/*', delayMs: 600_000 });
  // Another team than in the test before, whose answer the app may have kept.
  phone.openScreen('Team', { ...team, teamId: seeded.teamId + 1 });
  await until(hasFailed);
  switches.reset(silence);
  patience.mockRestore();
});

test('a page connects anew when the network is back, before a ping could tell that it was gone', async () => {
  const { requests } = outside().backend;
  phone.openScreen('Play', { playId: seeded.playId });
  await phone.settle();
  // Opening the page has already left a "LIVE Play" in the log. Without clearing it, the wait
  // below would end at once and prove nothing.
  requests.clear();
  for (const isConnected of [false, true])
    expo.modules.ExpoNetwork.emit('onNetworkStateChanged', { type: 'WIFI', isConnected });
  await until(() => requests.all.some(({ method, path }) => `${method} ${path}` === 'LIVE Play'));
  await phone.settle();
});

test('a web page that cannot be loaded says so as the app does, and is asked for again', async () => {
  phone.openModal('QuickBrowser', { url: 'https://video.example/1' });
  await phone.settle();
  const page = screen.views.find(({ viewName }) => viewName === 'RNCWebView') as NativeView;
  screen.tell(page.handle, 'topLoadingError', { url: 'https://video.example/1', code: -1009 });
  await until(hasFailed);
  // Takes the last view that can be pressed for the retry button of the page in front.
  screen.press(screen.views.findLast(({ props }) => props.onClick) as NativeView);
  await until(() => screen.commands.some(({ name }) => name === 'reload'));
});

const setButtons = jest.fn(async () => {});

test.each([
  ['Home', 'light', 'dark-content'],
  ['Home', 'dark', 'light-content'],
  ["a profile's banner", 'light', 'light-content'],
  ['what a drawer dims', 'light', 'light-content'],
])('over %s in the %s theme, the status bar has "%s"', async (place, theme, style) => {
  Object.assign(expo.modules.ExpoNavigationBar, { setStyle: setButtons });
  kivo.setTheme(theme);
  await phone.openScreen('Home');
  if (place.includes('profile')) await phone.openScreen('User', { userName: 'ines' });
  if (place.includes('drawer')) await phone.openModal('Confirmation', { header: 'Sure?' });
  await phone.settle();
  // The rows share one recorder, so only its last call belongs to this row.
  const { setStyle } = NativeModules.StatusBarManager;
  expect(setStyle.mock.lastCall[0]).toBe(style);
  // Below lies nothing but the theme.
  if (Platform.OS === 'android')
    expect(setButtons.mock.lastCall).toEqual([theme === 'light' ? 'dark' : 'light']);
});

test('a picture of a given size is as sharp as the screen', async () => {
  const captureRef = jest.fn(async (_view: number, _options: { width: number }) => '/kivo.png');
  Object.assign(turboModules, { RNViewShot: { captureRef } });
  const { captureView } = require('@/platform/sharing/captureView');
  await captureView(1, { width: 100, height: 50 });
  // At a scale of 3, Android has to get a width of 300 pixels, while iOS gets 100 points and makes
  // 300 pixels of them.
  const [[, { width }]] = captureRef.mock.calls;
  // iOS takes points, and draws each with the screen's pixels.
  expect(Platform.OS === 'ios' ? width * window.scale : width).toBe(100 * window.scale);
});

if (Platform.OS === 'ios') {
  test('the App Store gets the token of the buyer with each purchase', async () => {
    const requestPurchase = jest.fn(async (_payload: object) => null);
    const appAccountToken = '9b2e6f0a-5d3c-5a41-8e77-3f1c2d4b5a69';
    Object.assign(expo.modules.ExpoIap, { requestPurchase });
    // Replaces the derivation of the token with a fixed answer, so the test shows that the token
    // reaches the store, not how it comes from the buyer's id.
    Object.assign(expo, { uuidv5: () => appAccountToken });
    const { buyProduct } = require('@/platform/services/appStore');
    await buyProduct({ sku: 'zib.500', buyerId: seeded.users.mara });
    const request = { apple: { sku: 'zib.500', appAccountToken } };
    expect(requestPurchase).toHaveBeenCalledWith({ type: 'in-app', request });
  });

  test('the keyboard does not hide the last field of a form', async () => {
    await phone.signIn('mara');
    phone.openModal('EditProfile');
    await phone.settle();
    const [field] = screen.views.filter(({ viewName }) => viewName.includes('TextInput')).slice(-1);
    screen.tell(field.handle, 'topFocus');
    showKeyboard();
    // The furthest that the app has scrolled down, from the second argument of its scrollTo
    // commands. Without any it is 0, which is falsy and keeps the wait below going.
    const offset = () =>
      Math.max(...screen.commands.map(({ name, args }) => (name === 'scrollTo' ? Number(args[1]) : 0)));
    await until(offset);
    // The measured place leaves scrolling out, so it is taken off here: a lower edge at 500 after
    // scrolling by 200 is seen at 300, above the keyboard's 360.
    NativeDOMCxx.measureInWindow(field, (_x, top, _width, height) =>
      expect(top + height - offset()).toBeLessThan(keyboardTop),
    );
  });

  // For the Feed, the missing Instagram is told before photos are asked for. With it installed,
  // the next hurdle is the photo permission, which the fake media library refuses.
  test.each([
    ['Story', false, 'Instagram is not installed'],
    ['Feed', false, 'Instagram is not installed'],
    ['Feed', true, 'Photo Access'],
    ['Save', true, 'Photo Access'],
  ])('"%s" with Instagram %s says "%s"', async (target, hasInstagram, reason) => {
    Object.assign(turboModules.LinkingManager, { canOpenURL: async () => hasInstagram });
    await phone.openGallery();
    // That of the row before is still on its way out, and takes no more presses.
    await until(() => !phone.button(target).find());
    phone.openModal('Share', { screenshotInfo: picture });
    await phone.press(target);
    await sees(reason);
  });
}
