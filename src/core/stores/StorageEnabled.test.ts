/*
 * Wraps a small accounts store with five persisted fields and checks how loading, assigning and
 * writing work together. Secrets end in the mocked `readSecret` and `writeSecret`, while the other
 * fields end in `localStorage`, where the tests prepare and inspect them. Loading begins in the
 * constructor, so stored values and mocks have to be in place before a store is created. A test
 * then waits for `Initialized`, or uses `settle` where loading cannot end or a write is under way.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { action, observable, observableStruct, when } from 'mobx';
import * as secrets from '@/platform/device/secrets';
import { Storage } from './Storage';
import { StorageEnabled, type StorageMembers } from './StorageEnabled';

jest.mock('@/platform/device/secrets');
const readSecret = jest.mocked(secrets.readSecret);
const writeSecret = jest.mocked(secrets.writeSecret);

interface Account {
  info: { id: string };
  token: string;
}

const account = (id: string, token = `token of ${id}`): Account => ({ info: { id }, token });

// The usual form of a persisted store: its class, the interface for what the wrapper adds, and the fields.
class AccountsStoreClass {
  /**
   * Compared by content: an equal list leaves the old array in place, so the wrapper's setter sees
   * no change and writes nothing.
   */
  @observableStruct accessor accounts: Account[] = [];
  @observable accessor hasHapticFeedback = true;
  /**
   * Differs from the `defaultValue` null below, which lets a test tell the class's own initial
   * value from the one set by loading.
   */
  @observable accessor sport: string | null = 'NBA';
  @observable accessor hiddenSports: string[] = [];
  @observable accessor stadiumKeys: Record<string, string> = {};
  activeToken: string | undefined;

  /**
   * Replaces the list, because the wrapper notices assignments and not changes in place. Signing
   * in bob on [ann, bob] gives [bob, ann], with the new bob.
   */
  @action Login(signedIn: Account) {
    this.accounts = [signedIn, ...this.accounts.filter(({ info }) => info.id !== signedIn.info.id)];
  }

  /** What the wrapper adds is there for the class's own methods too. */
  WaitUntilLoaded() {
    // Without an effect `when` returns a promise. `Initialized` turns true last, after
    // `handleInitialValue`, so whoever waited finds `activeToken` filled too.
    return when(() => this.Initialized);
  }
}
interface AccountsStoreClass extends StorageMembers {}

const StoredAccountsStore = StorageEnabled<AccountsStoreClass>([
  {
    key: 'accounts',
    defaultValue: [],
    secret: {
      read: () => Storage.GetSecret('accounts'),
      write: (accounts) => Storage.SetSecret('accounts', accounts),
    },
    // What was assigned wins by id and stays in front; storage only adds the ids that are lacking.
    // Having this function also holds back writing until loading has ended.
    joinValues: (assigned, stored) => [
      ...assigned,
      ...stored.filter(({ info }) => !assigned.some((each) => each.info.id === info.id)),
    ],
    handleInitialValue: (accounts, store) => {
      store.activeToken = accounts[0]?.token;
    },
  },
  { key: 'hasHapticFeedback', defaultValue: true },
  { key: 'sport', defaultValue: null, isValid: (sport) => typeof sport === 'string' },
  { key: 'hiddenSports', defaultValue: [] },
  { key: 'stadiumKeys', defaultValue: {}, clearAfterMs: 1000 },
])(AccountsStoreClass);

/**
 * A missing key and a stored null both come out as null here; a test that must tell them apart
 * reads the text itself.
 */
const stored = (key: string) => JSON.parse(localStorage.getItem(key) ?? 'null');

function setVisibility(value: DocumentVisibilityState) {
  // An own property hides the one that the document inherits, and `configurable` lets the next
  // call define it again.
  Object.defineProperty(document, 'visibilityState', { value, configurable: true });
  document.dispatchEvent(new Event('visibilitychange'));
}

/** Lets everything that needs no timer run to its end. */
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  localStorage.clear();
  readSecret.mockReset().mockResolvedValue(null);
  writeSecret.mockReset().mockResolvedValue();
  setVisibility('visible');
});

test('loads stored values, and defaults where nothing usable is stored', async () => {
  localStorage.setItem('hasHapticFeedback', 'false');
  localStorage.setItem('hiddenSports', '{broken');
  localStorage.setItem('stadiumKeys', '{"park":"old"}');
  // Written 2000 ms ago with a limit of 1000 ms, so the stored "park" is dropped and the default
  // {} is used.
  localStorage.setItem('stadiumKeys.writtenAt', String(Date.now() - 2000));
  readSecret.mockResolvedValue(JSON.stringify([account('ann')]));

  const store = new StoredAccountsStore();
  // Loading ends in a promise callback, which cannot run before the first `await`: until then the
  // class's own values show.
  expect(store).toMatchObject({ Initialized: false, sport: 'NBA', hasHapticFeedback: true });
  await store.WaitUntilLoaded();

  expect(store).toMatchObject({ sport: null, hasHapticFeedback: false, hiddenSports: [], stadiumKeys: {} });
  expect(store.activeToken).toBe('token of ann');
});

// A number and an object are not a list, and a string is not a boolean. The default null of
// `sport` says nothing about a kind, so there `isValid` does the refusing.
test.each([
  ['hiddenSports', '7', []],
  ['hiddenSports', '{}', []],
  ['hasHapticFeedback', '"no"', true],
  ['sport', '["NBA"]', null],
] as const)('%s stored as %s counts as absent', async (key, text, expected) => {
  localStorage.setItem(key, text);
  const store = new StoredAccountsStore();
  await store.WaitUntilLoaded();
  expect(store[key]).toEqual(expected);
});

test('a value assigned before loading has ended wins over the stored one', async () => {
  localStorage.setItem('sport', '"MLB"');
  localStorage.setItem('hasHapticFeedback', 'false');

  const store = new StoredAccountsStore();
  store.sport = 'NFL';
  store.hasHapticFeedback = true; // The value it has anyway is a choice too.
  await store.WaitUntilLoaded();

  expect(store).toMatchObject({ sport: 'NFL', hasHapticFeedback: true });
  // Neither field has `joinValues`, so both were written on assignment, without waiting for
  // loading.
  expect([stored('sport'), stored('hasHapticFeedback')]).toEqual(['NFL', true]);
});

test('accounts that cannot be read yet survive a sign-in and come back when the app becomes active', async () => {
  // Out of sight a failed read is passed on and tried again at the next focus. In an active app it
  // would count as nothing stored, and loading would end.
  setVisibility('hidden');
  readSecret.mockRejectedValue(new Error('locked'));
  const store = new StoredAccountsStore();
  store.Login(account('ann', 'new token'));
  await settle();
  expect(store.Initialized).toBe(false);
  // Writing now would replace the stored list, and bob would be lost.
  expect(writeSecret).not.toHaveBeenCalled();

  // Has to come before the app turns visible, since that event starts the second read.
  readSecret.mockResolvedValue(JSON.stringify([account('bob'), account('ann', 'old token')]));
  setVisibility('visible');
  await store.WaitUntilLoaded();

  expect(store.accounts).toEqual([account('ann', 'new token'), account('bob')]);
  expect(store.activeToken).toBe('new token');
  await settle();
  expect(writeSecret).toHaveBeenCalledWith('accounts', JSON.stringify(store.accounts));
  expect(localStorage.getItem('accounts')).toBeNull();
});

test('the last value assigned is the one left in storage', async () => {
  let kept = '';
  // The first write takes 30 ms and the second none: if they ran side by side, the older list
  // would be kept last.
  const delays = [30, 0];
  writeSecret.mockImplementation(async (_key, json) => {
    await new Promise((resolve) => setTimeout(resolve, delays.shift()));
    kept = json;
  });
  const store = new StoredAccountsStore();
  await store.WaitUntilLoaded();

  store.Login(account('ann'));
  // Lets the write of ann begin, so that the next two find one under way.
  await settle();
  store.Login(account('cem')); // Waits, and is never written: a newer one comes.
  store.Login(account('bob'));
  store.accounts = [...store.accounts]; // Equal in content: nothing to write.
  await Storage.GetSecret('accounts'); // Waits behind all writes.

  // The list with cem was never written by itself, but the next one contains him.
  expect(JSON.parse(kept)).toEqual([account('bob'), account('cem'), account('ann')]);
  expect(writeSecret).toHaveBeenCalledTimes(2);
});

test('an undefined value is stored as null, and a failing storage disturbs nobody', async () => {
  const store = new StoredAccountsStore();
  await store.WaitUntilLoaded();
  store.sport = undefined as unknown as null;
  // Read as text, because `getItem` returns null for a missing key, which would look the same
  // after parsing.
  expect(localStorage.getItem('sport')).toBe('null');

  const setItem = jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('full'));
  store.sport = 'NFL';
  // Gives the rejected write time to come out before the test ends.
  await settle();
  expect(store.sport).toBe('NFL');
  setItem.mockRestore();
});

test('the newest value of a secret does not overtake what was written before it', async () => {
  const written: string[] = [];
  writeSecret.mockImplementation(async (key) => void written.push(key));
  // All three are asked for at once. The first "list" gives way to the third call, which keeps its
  // own place behind "record"; the replaced call's promise still resolves, or the next line would
  // hang.
  const writes = ['list', 'record', 'list'].map((key, index) => Storage.SetSecret(key, index));
  await Promise.all(writes);
  expect(written).toEqual(['record', 'list']);
});
