/** @jest-environment node */
import type { FollowRecord } from '@/api/records/users';
import { FollowTypes, SportTypes } from '@/constants/SharedConstants';
import { fakeLiveActivities } from '@/platform/testing';
import { seeded } from '../../backend/seeded';
import { testBackend } from '../../backend/testBackend';
import { until } from '../../backend/testing';

/**
 * The mocked module below reads this variable on each call, so a new phone assigned in `startApp`
 * is the one that the client then uses. The `mock` prefix lets the hoisted `jest.mock` factories
 * refer to it.
 */
let mockPhone = fakeLiveActivities();
/**
 * Made once for the file and not cleared by `startApp`, so what one start has stored, such as the
 * last sent token, is still there for the next.
 */
const mockStorage = new Map<string, unknown>();

jest.mock('@/platform/services/liveActivity', () => ({ getLiveActivityModule: () => mockPhone.native }));
jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));
// Only `Get` and `Set` of the real class are replaced. A key that was not set answers null.
jest.mock('./stores/Storage', () => {
  const { Storage } = jest.requireActual('./stores/Storage');
  Storage.Get = async (key: string) => mockStorage.get(key) ?? null;
  Storage.Set = async (key: string, value: unknown) => void mockStorage.set(key, value);
  return { Storage };
});

const backend = testBackend();

beforeAll(() => {
  process.env.EXPO_PUBLIC_API_ENDPOINT = backend.apiUrl;
});

const { liveGame, finalGame } = seeded;
const asked = (method: string, ending: string) =>
  backend.requests.all.filter((request) => request.method === method && request.path.endsWith(ending));

/** Starts the app anew on the same phone, and signs mara in. */
async function startApp(optional: Partial<typeof mockPhone.native> = {}) {
  // Must come before the requires below: they then share one new set of modules, in which the
  // client's queue of sends and the `AuthStore` start afresh.
  jest.resetModules();
  backend.requests.clear();
  mockPhone = fakeLiveActivities();
  // Has to happen before `Initialize`, which already calls some of the optional native functions.
  Object.assign(mockPhone.native, optional);
  const { LiveActivityServiceClient: client } = jest.requireActual<
    typeof import('./LiveActivityServiceClient')
  >('./LiveActivityServiceClient');
  const { AuthStore } = jest.requireActual<typeof import('./accounts/AuthStore')>('./accounts/AuthStore');
  const { ToastStore } = jest.requireActual<typeof import('./stores/ToastStore')>('./stores/ToastStore');
  client.Initialize();
  await until(() => AuthStore.Initialized);
  const signIn = (userId: string) => {
    const { accounts } = backend.world;
    const { user, ...session } = accounts.signIn(accounts.asked(userId));
    AuthStore.Login({ info: JSON.parse(JSON.stringify(user)), authInfo: { userId, ...session } });
  };
  signIn(seeded.users.mara);
  return { client, AuthStore, signIn, toast: () => ToastStore.toasts[0]?.message };
}

test('an activity is started, registered with its token, and can be ended only with that', async () => {
  const { client, toast } = await startApp();
  const game = { id: liveGame.gameId, sport: liveGame.sport };
  // `StartLiveActivity` answers undefined both when the server has no activity to give and when
  // the phone starts none; the toast tells the user.
  expect([await client.StartLiveActivity(finalGame), toast()]).toEqual([
    undefined,
    'Could not start activity',
  ]);
  expect([await client.StartLiveActivity(liveGame), toast()]).toEqual([true, 'Activity added']);
  // Without a stored token the call returns before it reaches the phone or the server, so the
  // toast is still that of the start.
  expect([await client.EndLiveActivity({ game }), toast()]).toEqual([undefined, 'Activity added']);

  mockPhone.token = 'first';
  await mockPhone.emit('onLiveActivityToken', { ...liveGame, pushToken: 'first' });
  expect(await client.IsRegistered(liveGame)).toBe(true);
  expect([await client.EndLiveActivity({ game }), toast()]).toEqual([true, 'Activity removed']);
  expect(asked('DELETE', '/liveactivity')).toHaveLength(1);

  // The token of a finished game is registered too, but the answer makes `register` end the
  // activity on the phone, which is why no token is found afterwards.
  mockPhone.token = 'too late';
  await mockPhone.emit('onLiveActivityToken', { ...finalGame, pushToken: 'too late' });
  expect(await client.IsRegistered(finalGame)).toBe(false);
});

test('the server hears of every dismissed activity, also if one fails', async () => {
  const dismissed = ['', 'b', 'c'].map((pushToken) => ({ ...liveGame, pushToken }));
  const { client } = await startApp({ getDismissedActivities: async () => dismissed });
  await client.HandleAppFocus();
  // All three requests are made before any is waited for, and `allSettled` keeps one rejection
  // from hiding the others.
  expect(asked('DELETE', '/liveactivity')).toHaveLength(3);
});

test('a push-to-start token reaches the server once for each user, past a failure and a restart', async () => {
  const report = () => mockPhone.emit('onLiveActivityPushToStartToken', { token: 'start' });
  const sends = () => asked('PUT', '/livestartpushtoken').length;
  await startApp();
  backend.switches.set({
    on: 'PUT */livestartpushtoken',
    refuse: { statusCode: 400, message: 'No' },
    times: 1,
  });
  // The three reports queue up. The first is refused and stores nothing, the second is sent and
  // stored, and the third finds the same user and token in the storage: two requests.
  await Promise.all([report(), report(), report()]);
  expect(sends()).toBe(2);

  const { signIn } = await startApp({ getPushToStartToken: async () => 'start' });
  await report();
  expect(sends()).toBe(0);
  // What is stored names mara, so the same token counts as new for ines. The reaction to the
  // change of user sends it, and as nothing here can await that, the test polls.
  signIn(seeded.users.ines);
  await until(() => sends() === 1);
  await report();
  expect(sends()).toBe(1);
});

test('the widget follows the teams, not their order, and forgets who has signed out', async () => {
  const setHomeWidgetFollowedTeams = jest.fn().mockResolvedValue(undefined);
  const setHomeWidgetUserId = jest.fn().mockResolvedValue(undefined);
  const { AuthStore } = await startApp({ setHomeWidgetFollowedTeams, setHomeWidgetUserId });
  const sport = SportTypes.NBA;
  const follow = (...ids: (number | string)[]) =>
    AuthStore.SetInfo({
      following: ids.map((entityId) => ({ type: FollowTypes.Team, entityId, sport }) as FollowRecord),
    });

  // Drops the calls made at the start and at the sign-in. The calls of the other mock are kept,
  // because the last check wants them from the beginning.
  setHomeWidgetFollowedTeams.mockClear();
  // 'all-stars' becomes NaN as a number and is left out, so teams 1 and 2 remain. The next call
  // has the same sorted key and causes no update; signing out then empties the list.
  follow(1, '2', 'all-stars');
  follow(2, 1);
  AuthStore.LogOut();
  expect(setHomeWidgetFollowedTeams.mock.calls.map(([teams]) => teams)).toEqual([
    [1, 2].map((teamId) => ({ teamId, sport })),
    [],
  ]);
  // Nothing is written until the accounts are read. Then come nobody, mara and, after the
  // sign-out, nobody again.
  expect(setHomeWidgetUserId.mock.calls.flat()).toEqual(['', seeded.users.mara, '']);
});
