/** @jest-environment node */
import type { DevSwitch } from '../../../backend/dev/DevSwitches';
import { testBackend } from '../../../backend/testBackend';
import { until } from '../../../backend/testing';

/** What stays on the device when the app ends. */
const mockSecrets = new Map<string, string>();
/**
 * Kept apart from the secrets, so that a test can look for tokens that have strayed into plain
 * storage.
 */
const plainStorage = new Map<string, string>();

/**
 * A mock function, so that tests can count the writes or let one fail. A write that is made to
 * reject leaves `mockSecrets` as it was.
 */
const mockWriteSecret = jest.fn(async (key: string, text: string) => void mockSecrets.set(key, text));

jest.mock('@/platform/device/secrets', () => ({
  readSecret: async (key: string) => mockSecrets.get(key) ?? null,
  writeSecret: mockWriteSecret,
}));

/** The modal in which a user signs in or up; here it closes at once. */
const mockCreateAccount = jest.fn();

// `LeadToAppStore` is absent and so counts as false, which lets `CheckInitialVisit` go on to its
// modal.
jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: { LeaveAccount() {}, Modals: { CreateAccount: mockCreateAccount } },
}));

// The node environment has neither a `window` nor a browser's storage, so both are put in place
// before `startApp` loads the app's modules.
Object.assign(globalThis, {
  window: globalThis,
  localStorage: {
    getItem: (key: string) => plainStorage.get(key) ?? null,
    setItem: (key: string, text: string) => plainStorage.set(key, text),
  },
});

const backend = testBackend();

beforeAll(() => {
  process.env.EXPO_PUBLIC_API_ENDPOINT = backend.apiUrl;
  process.env.EXPO_PUBLIC_MEDIA_SERVICE_ENDPOINT = backend.mediaUrl;
});

beforeEach(() => {
  mockSecrets.clear();
  plainStorage.clear();
  backend.switches.reset();
  backend.requests.clear();
});

/** The app as it is after a start: every module anew, with what the device has kept. */
function startApp() {
  // The two maps above belong to the test file and outlive this reset; the stores, the auth of
  // requests and the queues of writes do not.
  jest.resetModules();
  // Comes from the same fresh registry as the stores, so that the tests observe them with the MobX
  // that the stores themselves use.
  const { autorun, when } = jest.requireActual<typeof import('mobx')>('mobx');
  const { Api } = jest.requireActual<typeof import('@/api/Api')>('@/api/Api');
  const { MediaServiceApi } =
    jest.requireActual<typeof import('@/api/MediaServiceApi')>('@/api/MediaServiceApi');
  const { AuthStore } = jest.requireActual<typeof import('./AuthStore')>('./AuthStore');
  const { Storage } = jest.requireActual<typeof import('@/core/stores/Storage')>('@/core/stores/Storage');
  const { ToastStore } =
    jest.requireActual<typeof import('@/core/stores/ToastStore')>('@/core/stores/ToastStore');

  return {
    Api,
    AuthStore,
    ToastStore,
    loaded: when(() => AuthStore.Initialized),
    /** Secrets are read in turn, after those that are still to be written. */
    written: () => Storage.GetSecret('accounts'),
    /** Who is active for the app's views, for requests and for uploads, each time the views are told. */
    watch() {
      const seen: (string | null)[][] = [];
      // Runs once immediately, then after each action that changes what it has read. `Login` sets
      // the auth and the account in one action, so the three ids of a row should agree.
      autorun(() => {
        const { UserId } = AuthStore;
        seen.push([UserId, Api.UserId, MediaServiceApi.UserId]);
        // Made inside the reaction on purpose: the token that comes along shows as whom a view
        // would ask at that very moment. `senders` reads it back from the backend.
        if (UserId) Api.User.GetProfileSkins({ userId: UserId }).catch(() => {});
      });
      return seen;
    },
    /** Signs in as the sign-in screen does. */
    async signIn(
      login: string,
      { password = `${login}-plays`, tfaAuthCode = undefined as string | undefined } = {},
    ) {
      const answer = await Api.User.Login({ login, password, tfaAuthCode });
      // A refused sign-in returns here, before the store is touched; a request that fails rejects
      // instead.
      if (!answer.success) return answer;
      const { user, token, deviceId } = answer;
      AuthStore.Login({ info: user, authInfo: { userId: user.id, token, deviceId } });
      return answer;
    },
    userNames: () => AuthStore.accounts.map(({ info }) => info.userName),
    toast: () => ToastStore.toasts[0]?.message,
  };
}

const idOf = (userName: string) => backend.world.accounts.find(userName)?.user.id as string;

/** Who made the requests of this path, by the tokens that came along. */
async function senders(path: string, count: number) {
  const requests = () => backend.requests.all.filter((request) => request.path === path);
  // Waits for at least `count` requests but returns all that have come, so a surplus one that is
  // already there makes the comparison fail.
  await until(() => requests().length >= count);
  return requests().map(({ userId }) => userId && backend.world.accounts.get(userId)?.user.userName);
}

test('requests go out as the account that is active, and only secure storage holds tokens', async () => {
  const app = startApp();
  await app.loaded;
  const { SwitchAccount, LogOut, SetHasHapticFeedback } = app.AuthStore;
  const seen = app.watch();
  // One after the other, since each sign-in goes to the front: mara, ines, admin ends as admin,
  // ines, mara.
  for (const name of ['mara', 'ines', 'admin']) await app.signIn(name);
  expect(app.userNames()).toEqual(['admin', 'ines', 'mara']);
  await SwitchAccount({ userId: idOf('mara') });
  expect([app.userNames(), app.toast()]).toEqual([['mara', 'admin', 'ines'], 'Switched to mara']);
  // Mara was first, so admin, who was active before her, moves up and is activated as in a switch,
  // with the same toast.
  LogOut();
  expect([app.userNames(), app.toast()]).toEqual([['admin', 'ines'], 'Switched to admin']);
  SetHasHapticFeedback(false);
  // The switch brings a new record of the user, which is the last thing written.
  await until(() => Boolean(app.AuthStore.Info?.connectionInfo));
  // Each user's record has a key of its own. The restart below reads it, so the newest one has to
  // be written by then.
  await until(() => mockSecrets.get(`accounts.${idOf('admin')}`) === JSON.stringify(app.AuthStore.Info));

  const tokens = app.AuthStore.accounts.map(({ authInfo }) => authInfo.token);
  const restarted = startApp();
  // Watching starts before the accounts are loaded, which is why the first row after the restart
  // is null.
  const seenAfterRestart = restarted.watch();
  await restarted.loaded;
  expect(restarted.userNames()).toEqual(['admin', 'ines']);
  expect(restarted.AuthStore.HasHapticFeedback).toBe(false);
  for (const token of tokens) {
    expect(mockSecrets.get('accounts')).toContain(token);
    expect(JSON.stringify([...plainStorage])).not.toContain(token);
  }
  // The first call makes ines active, the second leaves nobody.
  restarted.AuthStore.LogOut();
  restarted.AuthStore.LogOut();

  // Three sign-ins, the switch to mara, and admin again after mara's sign-out. With the null at
  // the start that makes six rows.
  const active = ['mara', 'ines', 'admin', 'mara', 'admin'].map(idOf);
  expect(seen).toEqual([null, ...active].map((id) => [id, id, id]));
  expect(seenAfterRestart).toEqual([null, idOf('admin'), idOf('ines'), null].map((id) => [id, id, id]));
  // Sorted because only the senders matter. Each request must carry the token of the account that
  // leaves, so `LogOut` makes it before it changes the accounts.
  expect((await senders('/logout', 3)).sort()).toEqual(['admin', 'ines', 'mara']);
  // Counts both runs. Admin was active twice before the restart and once after it, ines once in
  // each, and mara twice in the first.
  for (const [name, count] of Object.entries({ mara: 2, ines: 2, admin: 3 })) {
    expect(await senders(`/user/${idOf(name)}/skins`, count)).toEqual(Array(count).fill(name));
  }
  expect(mockSecrets.get('accounts')).toBe('[]');
});

test('an answer that comes late changes neither who is active nor who is signed in', async () => {
  const { AuthStore, Api, ...app } = startApp();
  await app.signIn('mara');
  await app.signIn('ines');
  // Changed on the server only, so the number 4000 in the app proves that the late answer has been
  // taken in.
  Object.assign(backend.world.accounts.find('ines')?.user ?? {}, { karma: 4000 });

  // Not awaited: the request leaves as ines, and the switch to mara begins before its answer is
  // there.
  const late = AuthStore.GetMe();
  const switching = AuthStore.SwitchAccount({ userId: idOf('mara') });
  await Promise.all([late, switching]);
  expect(app.userNames()).toEqual(['mara', 'ines']);
  // Ines has her new record but stays second, because a record is replaced in its place and not
  // moved to the front.
  expect(AuthStore.accounts[1]?.info.karma).toBe(4000);
  expect(Api.UserId).toBe(idOf('mara'));

  // The sign-out never reaches the server, yet the device must forget mara. The answer to her
  // `GetMe` then finds no account with her id and changes nothing.
  backend.switches.set({ on: 'PUT /logout', drop: 'request' });
  const later = AuthStore.GetMe();
  AuthStore.LogOut();
  await later;
  expect(app.userNames()).toEqual(['ines']);
});

// Each row gives a name, what the backend does wrong, the login and the password. An undefined
// password falls back to the correct default, so for theo it is the code that is wrong.
test.each<[string, Omit<DevSwitch, 'on'>, string, string | undefined]>([
  ['offline', { drop: 'request' }, 'ines', undefined],
  ['lost reply', { drop: 'reply' }, 'ines', undefined],
  ['wrong password', {}, 'ines', 'guess'],
  ['wrong code', {}, 'theo', undefined],
])('a sign-in that fails leaves the accounts as they are: %s', async (_, misbehaviour, login, password) => {
  const app = startApp();
  await app.signIn('mara');
  const before = app.AuthStore.accounts;
  jest.spyOn(console, 'log').mockImplementation();
  backend.switches.set({ on: 'POST /login', ...misbehaviour });

  // A sign-in can fail by rejecting or by an answer without success. Both are brought to an object
  // with a `message`, which for a rejection is the text that the toast shows.
  const outcome = await app.signIn(login, { password, tfaAuthCode: '00000' }).catch((error) => {
    app.ToastStore.Error({ error });
    return { message: app.toast() };
  });

  // The user has to get a whole sentence: a capital letter, at least twenty more characters and a
  // full stop.
  expect(outcome.message).toMatch(/^[A-Z].{20,}\.$/);
  // Compares identity, not content: the list must not even have been assigned anew.
  expect(app.AuthStore.accounts).toBe(before);
  expect(await app.Api.User.GetMe()).toMatchObject({ user: { userName: 'mara' } });
});

test('a tapped notification that starts the app reaches its account', async () => {
  const before = startApp();
  await before.signIn('ines');
  await before.signIn('mara');
  // The next start reads only what has been written, so the pending writes must be finished first.
  await before.written();

  const { AuthStore, ...app } = startApp();
  // Called without waiting for `loaded`, as a notification would; `SwitchAccount` itself waits
  // until the accounts are read.
  await AuthStore.SwitchAccount({ userId: idOf('ines') });
  expect(app.userNames()).toEqual(['ines', 'mara']);
  expect(await AuthStore.SwitchAccount({ userId: 'somebody' })).toBe(false);
  expect(app.toast()).toBe('Account not found, please log in');
});

test('accounts as an earlier version stored them are still there, also after a change', async () => {
  const before = startApp();
  for (const name of ['ines', 'mara']) await before.signIn(name);
  await before.written();
  const { accounts } = before.AuthStore;
  mockSecrets.clear();
  // The older form keeps records and tokens together under one key. Clearing first makes sure that
  // no separate records help the reading.
  mockSecrets.set('accounts', JSON.stringify(accounts));

  const updated = startApp();
  await updated.loaded;
  expect(updated.AuthStore.accounts).toEqual(accounts);
  // Changes only the active account, mara, and thereby causes a write. The next start must still
  // find ines, whose record was not touched.
  updated.AuthStore.SetInfo({ karma: 7 });
  await updated.written();

  const restarted = startApp();
  await restarted.loaded;
  expect(restarted.AuthStore.accounts).toEqual(updated.AuthStore.accounts);
});

test('a new balance writes the record of its account, and of several only the newest', async () => {
  const app = startApp();
  await app.loaded;
  for (const name of ['ines', 'admin', 'mara']) await app.signIn(name);
  // The writes of the sign-ins must be over before the mock is cleared, or they would be counted
  // below.
  await app.written();
  mockWriteSecret.mockClear();
  // The three changes follow each other without a pause, so the first two are out of date before
  // they are written. One write remains, of mara's record with the balance 3; the list of sign-ins
  // is not written again.
  for (const virtualCurrencyBalance of [1, 2, 3]) app.AuthStore.SetInfo({ virtualCurrencyBalance });
  await app.written();
  expect(mockWriteSecret.mock.calls).toEqual([
    [`accounts.${idOf('mara')}`, expect.stringContaining('"virtualCurrencyBalance":3')],
  ]);
});

test('who signs out leaves no record behind, even if the phone could not write for a while', async () => {
  const app = startApp();
  await app.loaded;
  for (const name of ['ines', 'mara']) await app.signIn(name);
  await app.written();
  // Only the next write fails, which is that of the changed karma. The sign-out must still
  // overwrite the record that was stored earlier.
  mockWriteSecret.mockRejectedValueOnce(new Error('locked'));
  app.AuthStore.SetInfo({ karma: 7 });
  await app.written();
  app.AuthStore.LogOut();
  await app.written();
  expect(mockSecrets.get(`accounts.${idOf('mara')}`)).toBe('null');
});

/**
 * Edits a stored text in place, as damage on the device would; a missing key counts as an empty
 * text.
 */
const change = (key: string, edit: (text: string) => string) =>
  mockSecrets.set(key, edit(mockSecrets.get(key) ?? ''));

// Ines signs in last and so stands first in the list. The patterns replace only their first match,
// which makes the damage hers and leaves mara's entry whole.
test.each<[string, (recordKey: string) => unknown]>([
  ['lacks its record', (key) => mockSecrets.delete(key)],
  ['has a broken record', (key) => change(key, (text) => text.slice(9))],
  ["has another user's record", (key) => mockSecrets.set(key, '{"id":"1"}')],
  ['has no token', () => change('accounts', (text) => text.replace(/"token":"[^"]+"/, '"token":null'))],
  ['is null', () => change('accounts', (text) => text.replace(/{[^}]+}/, 'null'))],
  [
    'is damaged as an earlier version stored it',
    () => {
      const info = { id: idOf('mara'), userName: 'mara' };
      const authInfo = { userId: info.id, token: 'token', deviceId: 'device' };
      // Replaces the whole list by one in the older form, where the first entry has lost its
      // record and mara's is complete.
      mockSecrets.set(
        'accounts',
        JSON.stringify([
          { info: null, authInfo },
          { info, authInfo },
        ]),
      );
    },
  ],
])('an account that %s costs no other its sign-in', async (_, damage) => {
  const before = startApp();
  await before.loaded;
  for (const name of ['mara', 'ines']) await before.signIn(name);
  await before.written();
  // Done between the last write and the next start, so that nothing the first app still had to
  // write can repair it.
  damage(`accounts.${idOf('ines')}`);

  const app = startApp();
  await app.loaded;
  expect(app.userNames()).toEqual(['mara']);
  // The damaged entry must not stand in the way of a new sign-in, nor come back as a second
  // account of ines.
  await app.signIn('ines');
  expect(app.userNames()).toEqual(['ines', 'mara']);
});

test('an account without its own complete token is refused before anything changes', async () => {
  const { AuthStore, Api, ...app } = startApp();
  await app.signIn('mara');
  const { info, authInfo } = AuthStore.accounts[0] as (typeof AuthStore.accounts)[number];

  // Each entry spoils one field of mara's valid auth and names the error expected. In the first,
  // the auth is for ines while the record is still mara's.
  for (const [message, wrong] of Object.entries({
    'valid info and authInfo pair is required': { userId: idOf('ines') },
    'valid token is required': { token: '' },
    'valid deviceId is required': { deviceId: undefined as unknown as string },
  })) {
    expect(() => AuthStore.Login({ info, authInfo: { ...authInfo, ...wrong } })).toThrow(message);
    // `Login` checks everything before it sets the auth of requests or the accounts, so after the
    // throw both still name mara.
    expect([AuthStore.UserId, Api.UserId]).toEqual([info.id, info.id]);
  }
});

test('a signed-out user is greeted at the start, and asked to sign in by what needs an account', async () => {
  const { AuthStore, ...app } = startApp();
  await AuthStore.CheckInitialVisit();
  expect(mockCreateAccount).toHaveBeenCalledWith(
    { header: 'Kivo Sports', showIcon: true, isFirstLaunch: true },
    { type: 'sheet', isGestureDisabled: true },
  );

  // The mocked modal closes without a sign-in, so nobody is there when `LoggedIn` is read again.
  expect(await AuthStore.VerifyLoggedIn()).toBe(false);
  // From here the modal signs mara in before it closes, and `VerifyLoggedIn` waits for that before
  // it answers.
  mockCreateAccount.mockImplementation(() => app.signIn('mara'));
  expect(await AuthStore.VerifyLoggedIn()).toBe(true);

  // Clears the recorded calls but keeps the implementation. With mara signed in, neither method
  // may open the modal.
  mockCreateAccount.mockClear();
  expect(await AuthStore.VerifyLoggedIn()).toBe(true);
  await AuthStore.CheckInitialVisit();
  expect(mockCreateAccount).not.toHaveBeenCalled();
});
