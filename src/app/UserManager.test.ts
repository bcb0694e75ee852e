/** @jest-environment node */
import { runInAction } from 'mobx';
import { Api } from '@/api/Api';
import type { AuthInfo } from '@/api/AuthTools';
import type { UserRecord } from '@/api/records/users';
import { GameStatuses, SportTypes, ThemeColors, UserSocketEvents } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { noteSignOut } from '@/core/accounts/storedAccounts';
import { ErrorService } from '@/core/ErrorService';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { HomeStore } from '@/core/stores/HomeStore';
import { Storage } from '@/core/stores/Storage';
import { ToastStore } from '@/core/stores/ToastStore';
import { GameStore } from '@/models/sports/GameStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { RoutingTools } from '@/navigation/links/RoutingTools';
import { RoutingTypes } from '@/navigation/links/RoutingTypes';
import { Navigation } from '@/navigation/Navigation';
import { Screens } from '@/navigation/ScreenNames';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { Codes } from '../../backend/accounts/Codes';
import type { RequestEntry } from '../../backend/dev/RequestLog';
import { testBackend } from '../../backend/testBackend';
import { until } from '../../backend/testing';
import { Unseen } from '../../backend/users/Unseen';
import { UserManager } from './UserManager';

/**
 * One backend serves all the tests; between them its switches are reset here, but changes to its
 * accounts are not undone.
 */
const backend = testBackend();
let manager: InstanceType<typeof UserManager> | null = null;

beforeAll(() => {
  process.env.EXPO_PUBLIC_API_ENDPOINT = backend.apiUrl;
});
// The manager is unmounted first, so that it does not react to the sign-outs that follow. Signing
// out of one account makes another that is signed in active, hence the loop: after ines and mara
// it runs twice.
afterEach(() => {
  manager?.componentWillUnmount?.();
  while (AuthStore.LoggedIn) AuthStore.LogOut();
  backend.switches.reset();
  jest.restoreAllMocks();
});

/**
 * Sends an event that means nothing to the app, for the sake of the return value: how many
 * connections it reached. An undefined result never equals 1, so callers just go on waiting.
 */
const connections = () => backend.push?.({ to: 'LIVE User', event: 'ignored', data: null });

async function signIn(login: string) {
  const answer = await Api.User.Login({ login, password: `${login}-plays` });
  if (!answer.success) throw new Error(answer.message);
  const { user, token, deviceId } = answer;
  AuthStore.Login({ info: user, authInfo: { userId: user.id, token, deviceId } });
  return user.id;
}

/** Signs in, and mounts what the root mounts for a signed-in user. */
async function open(login = 'mara') {
  const userId = await signIn(login);
  // There is no renderer in the node environment, so the lifecycle methods are called by hand;
  // afterEach does the unmounting.
  manager = new UserManager({ userId });
  manager.componentDidMount?.();
  return userId;
}

const push = (event: string, data: object) => backend.push?.({ to: 'LIVE User', event, data });
/**
 * This is the backend's own record, not a copy: a test changes it to decide what the next sign-in
 * brings, and reads it to see what the app has saved.
 */
const recordOf = (userName: string) => backend.world.accounts.find(userName)?.user as UserRecord;

// Gray and green are set before each sign-in, so seeing them afterwards means that the account's
// theme was not applied. A hex colour of the account's own shows up as the colour "custom".
test.each([
  ['this version does not know', 'ines', { theme: 'sepia' }, ['gray', ThemeColors.Green]],
  ['the account lacks', 'ines', undefined, ['gray', ThemeColors.Green]],
  ['the account has', 'mara', { theme: 'light', themeColor: ThemeColors.Red }, ['light', ThemeColors.Red]],
  ['has a colour of its own', 'mara', { theme: 'dark', customThemeColorHex: '#123456' }, ['dark', 'custom']],
])('brings everything when signing in, with a theme that %s', async (_, userName, themeInfo, expected) => {
  const reportError = jest.spyOn(console, 'error').mockImplementation();
  ThemeStore.SetTheme('gray');
  ThemeStore.SetThemeColor(ThemeColors.Green);
  // A filled list is the sign that the sign-in data has arrived; one left from an earlier row
  // would end the wait at once.
  HomeStore.SetAvailableSports([]);
  const record = recordOf(userName);
  record.additionalInfo = { themeInfo };
  await open(userName);

  await until(() => HomeStore.availableSports.length);
  expect([ThemeStore.theme, ThemeStore.themeColor]).toEqual(expected);
  // An account without a theme is given the one in use on the device, which reaches the backend a
  // little later.
  if (!themeInfo) {
    await until(() => record.additionalInfo?.themeInfo);
    expect(record.additionalInfo.themeInfo).toMatchObject({ theme: 'gray', themeColor: ThemeColors.Green });
  }
  // Only the unknown theme is reported as an error, and once.
  expect(reportError).toHaveBeenCalledTimes(themeInfo?.theme === 'sepia' ? 1 : 0);
});

test('crash reports name nobody who has signed out', async () => {
  const setContext = jest.spyOn(ErrorService, 'SetContext');
  const userId = await open('mara');
  expect(setContext).toHaveBeenLastCalledWith({ userId, userName: 'mara' });
  AuthStore.LogOut();
  expect(setContext).toHaveBeenLastCalledWith({ userId: null, userName: null });
});

test('an account whose session has ended is signed out and told so; a new token keeps it signed in', async () => {
  const popToTabs = jest.spyOn(Navigation, 'PopToTabs').mockResolvedValue();
  // Signed in first, ines stays in the background and is the account to fall back to.
  const other = await signIn('ines');
  const userId = await open('mara');
  const { deviceId } = AuthStore.AuthInfo as AuthInfo;
  await until(() => connections() === 1);

  // A second sign-in gives mara a new token and device while the channel still uses the old one.
  // Ending the old device then cuts the channel, which has to come back with the new token.
  await signIn('mara');
  backend.world.accounts.signOut(deviceId);
  // A LIVE request with the current device id proves that the new token was used; a count of
  // connections alone could still be the old one.
  const isBack = ({ method, deviceId }: RequestEntry) =>
    method === 'LIVE' && deviceId === AuthStore.AuthInfo?.deviceId;
  await until(() => backend.requests.all.some(isBack));
  await until(() => connections() === 1);
  expect([AuthStore.UserId, popToTabs.mock.calls]).toEqual([userId, []]);

  // This time no newer token is at hand, so mara is signed out, ines becomes active and the open
  // screens are closed once.
  backend.world.accounts.signOut(AuthStore.AuthInfo?.deviceId ?? '');
  await until(() => AuthStore.UserId === other);
  expect(popToTabs).toHaveBeenCalledTimes(1);
  await until(() => ToastStore.toasts[0]?.message === 'Your session has ended. Please log in again.');
});

test('who has signed out in another tab is not told that the session has ended', async () => {
  jest.spyOn(Navigation, 'PopToTabs').mockResolvedValue();
  // Stands for the storage that tabs share: what noteSignOut writes can be read back when the
  // session is refused.
  const kept = new Map<string, unknown>();
  jest.spyOn(Storage, 'Set').mockImplementation(async (key, value) => void kept.set(key, value));
  jest.spyOn(Storage, 'Get').mockImplementation(async (key) => kept.get(key));
  const other = await signIn('ines');
  await open('mara');
  await until(() => connections() === 1);
  // Spied on only once the channel is up, so that the calls of mara's own start are not counted.
  const getMe = jest.spyOn(Api.User, 'GetMe');
  const { deviceId } = AuthStore.AuthInfo as AuthInfo;
  // The note has to be stored before the backend ends the session; otherwise the refusal could
  // arrive first and look like an expired session. AuthStore itself still holds the account, as it
  // would in the tab that did not sign out.
  await noteSignOut(AuthStore.AuthInfo);
  backend.world.accounts.signOut(deviceId);
  await until(() => AuthStore.UserId === other);
  // The new account's. Another call would be the one whose refusal is shown.
  expect(getMe).toHaveBeenCalledTimes(1);
});

// The delay holds back the channel's answer: with 0 the old token is refused while the reply to
// the password change is still held, with 500 only after the reply has had time to arrive.
test.each([
  ['before', 0],
  ['after', 500],
])(
  'a password change keeps the account signed in when the old token is refused %s its reply',
  async (_, delayMs) => {
    const popToTabs = jest.spyOn(Navigation, 'PopToTabs').mockResolvedValue();
    HomeStore.SetAvailableSports([]);
    const userId = await open();
    await until(() => HomeStore.availableSports.length);
    const { authResetChip } = await Api.User.ForgotPasswordUserNameEmail({ login: 'mara' });
    const authCode = backend.world.of(Codes).all.at(-1)?.code ?? '';

    // Emptied again, so that a filled list later shows that the data was loaded anew after the
    // change.
    HomeStore.SetAvailableSports([]);
    // Forgets the earlier LIVE request, so that the one looked for below can only be the
    // reconnection.
    backend.requests.clear();
    // Affects a single LIVE request, the next one.
    backend.switches.set({ on: 'LIVE User', delayMs, times: 1 });
    // The reply is on its way until the channel, cut by the change, has come back with the old token.
    const send = fetch;
    // Only the next fetch is held up, which is the one that completes the password change.
    jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
      const reply = await send(...request);
      await until(() => backend.requests.all.some(({ method }) => method === 'LIVE') && connections() === 1);
      // Once 77 is in the store, the app is known to be reading from the channel, and the reply
      // may go on.
      push(UserSocketEvents.CardPullCountUpdated, { cardPullCount: 77 });
      await until(() => ActivityStore.CardPullCount === 77);
      return reply;
    });
    const answer = await Api.User.ForgotPasswordComplete({ authResetChip, authCode, password: 'mara-plays' });
    if (!answer.success) throw new Error('The password was not changed');
    const { user, token, deviceId } = answer;
    AuthStore.Login({ info: user, authInfo: { userId, token, deviceId } });

    // Ends on either outcome, so that a wrong sign-out fails in the comparison below and not by
    // running out of time.
    await until(() => HomeStore.availableSports.length || popToTabs.mock.calls.length);
    expect([AuthStore.UserId, popToTabs.mock.calls]).toEqual([userId, []]);
    // The change has ended every older session; only the device from its reply remains.
    expect(backend.world.accounts.devicesOf(userId)).toEqual([deviceId]);
  },
);

test('new messages are told of, but not those of the channel that is open', async () => {
  const userId = await open('ines');
  await until(() => connections() === 1);
  const message = (channelId: number) =>
    push(UserSocketEvents.ActivityMessagesUpdated, { userId, channelId, message: `Hi from ${channelId}` });
  const told = () => [ToastStore.toasts[0]?.message, ActivityStore.ActivityMessageUnreadBadgeNumber];

  message(1);
  await until(() => ToastStore.toasts.length);
  // No navigator is mounted, so the open route is written straight into Navigation. Its channelId
  // is the text "2" while the event carries the number 2, and the two must still match.
  runInAction(() => {
    Navigation.activeRouteName = Screens.Shared.MessageChannel;
    Navigation.activeRouteParams = { channelId: '2' };
  });
  message(2);
  // That no toast appears cannot be waited for. This event follows on the same channel, so once
  // its count has arrived the message before it has been dealt with.
  push(UserSocketEvents.CardPullCountUpdated, { cardPullCount: 77 });
  await until(() => ActivityStore.CardPullCount === 77);
  // Channel 1 gave the toast and raised the count to 1; channel 2 changed neither.
  expect(told()).toEqual(['Hi from 1', 1]);
});

test('no toast tells of a game that the user sees late', async () => {
  const userId = await open('ines');
  await until(() => connections() === 1);
  const game = { gameId: 9, sport: SportTypes.MLB };
  GameStore.AddGames({ games: [{ id: game.gameId, sport: game.sport, status: GameStatuses.InProgress }] });
  SlowmodeStore.SetSlowmode({ ...game, day: 'today', seconds: 60 });
  // The path names a play and its sport but not game 9, so the app has to hold back the toast
  // without being told the game.
  const path = RoutingTools.GetPath({ type: RoutingTypes.Play, params: { id: 2, sport: game.sport } });
  const tell = (message: string) =>
    push(UserSocketEvents.ActivityUpdated, { userId, activityInfo: null, message, path });

  tell('Grand slam');
  // A number that the earlier tests did not send, since a leftover 77 could end the wait too soon.
  push(UserSocketEvents.CardPullCountUpdated, { cardPullCount: 78 });
  await until(() => ActivityStore.CardPullCount === 78);
  // Without seconds the delay is lifted, and the next toast shows that the same path is told of
  // again.
  SlowmodeStore.SetSlowmode({ ...game, day: 'today' });
  tell('Game over');
  await until(() => ToastStore.toasts.some(({ message }) => message === 'Game over'));
  expect(ToastStore.toasts.some(({ message }) => message === 'Grand slam')).toBe(false);
});

test('what was read on another device loses its badge with a return to Home, but for the first minute', async () => {
  const userId = await open('ines');
  // The backend has nothing unread for this user, while the event below raises the badge in the
  // app alone. Only fresh data from the backend can clear it.
  const { activityMessageInfo } = backend.world.of(Unseen).of(backend.world.accounts.asked(userId));
  const show = (screen: string) => runInAction(() => Object.assign(Navigation, { activeRouteName: screen }));
  await until(() => connections() === 1);
  push(UserSocketEvents.ActivityMessagesUpdated, { userId, channelId: 1 });
  await until(() => ActivityStore.ActivityMessageUnreadBadgeNumber === 1);
  expect(activityMessageInfo).toEqual({});
  backend.requests.clear();
  // Leaves Home and returns twice: at the present time, when nothing must be asked, and with the
  // clock 120,000 ms ahead, when the data must be fetched again.
  for (const minutes of [0, 2]) {
    const now = Date.now() + minutes * 60_000;
    jest.spyOn(Date, 'now').mockReturnValue(now);
    show(Screens.Shared.Game);
    show(Screens.HomeStack.Home);
    // Puts the real clock back, so that the two minutes are counted from the true time and the
    // wait below does not run on a frozen one.
    jest.restoreAllMocks();
  }
  await until(() => ActivityStore.ActivityMessageUnreadBadgeNumber === 0);
  // The fresh data comes with a new LIVE connection; exactly one request shows that the first
  // return made none.
  expect(backend.requests.all.filter(({ method }) => method === 'LIVE')).toHaveLength(1);
});
