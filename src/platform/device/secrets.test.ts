/*
 * Runs the phones' secret storage against a map that stands in for SecureStore. Writes and
 * deletions use up a budget of steps, and once it is spent each further one fails, as if the app
 * had died there. The tests share the map and the budget, which are reset before each of them.
 */
import * as SecureStore from 'expo-secure-store';

jest.mock('expo-secure-store');

// The phones' module: without its ending the name stands for the browser's.
const { readSecret, writeSecret } = jest.requireActual<typeof import('./secrets')>('./secrets.ts');

const items = new Map<string, string>();
let stepsLeft = Number.POSITIVE_INFINITY;

/** Secure storage as phones have it: small items, and the app may die between any two steps. */
function step() {
  stepsLeft -= 1;
  if (stepsLeft < 0) throw new Error('the app has ended');
}

beforeEach(() => {
  // The app has run before.
  localStorage.setItem('sport', '"nba"');
  items.clear();
  stepsLeft = Number.POSITIVE_INFINITY;
  // Reading costs no step, so what a broken write left can still be read.
  jest.mocked(SecureStore.getItemAsync).mockImplementation(async (key) => items.get(key) ?? null);
  jest.mocked(SecureStore.setItemAsync).mockImplementation(async (key, value) => {
    step();
    if (Buffer.byteLength(value) > 2048) throw new Error('too long');
    items.set(key, value);
  });
  jest.mocked(SecureStore.deleteItemAsync).mockImplementation(async (key) => {
    step();
    items.delete(key);
  });
});

/**
 * Each ü is escaped to six ASCII characters: length 900 gives about 5,460 characters and three
 * pieces, 1500 gives five and 2000 six.
 */
const accounts = (token: string, length: number) =>
  JSON.stringify([{ token, name: 'Zoë 🏀', follows: 'ü'.repeat(length) }]);

test('an app that ends while it writes finds the old or the new accounts whole', async () => {
  const before = accounts('old', 900);
  const after = accounts('new', 1500);
  const found: unknown[] = [];

  // Allows one step more each round until the write gets through. It takes nine: five new pieces,
  // the head, three old pieces deleted. With five the old accounts are still found, with six the
  // new.
  for (let steps = 0; found.at(-1) !== 'complete'; steps += 1) {
    items.clear();
    stepsLeft = Number.POSITIVE_INFINITY;
    await writeSecret('accounts', accounts('older', 2000));
    await writeSecret('accounts', before);
    stepsLeft = steps;
    const hasEnded = await writeSecret('accounts', after).then(
      () => false,
      () => true,
    );
    const value = JSON.parse((await readSecret('accounts')) ?? 'null');
    expect([JSON.parse(before), JSON.parse(after)]).toContainEqual(value);
    found.push(value[0].token);
    if (!hasEnded) found.push('complete');
  }

  expect(new Set(found)).toEqual(new Set(['old', 'new', 'complete']));

  // Six items are expected, the head and five pieces. The six-piece "older" value lay on the same
  // side, so a forgotten sixth piece would show here.
  const left = items.size;
  items.clear();
  stepsLeft = Number.POSITIVE_INFINITY;
  await writeSecret('accounts', after);
  expect(left).toBe(items.size); // Nothing of the old accounts stays behind.
});

test('a fresh install does not find the accounts of an earlier one, which iOS has kept', async () => {
  await writeSecret('accounts', accounts('earlier', 900));
  expect(await readSecret('accounts')).toContain('earlier');

  // With no other key left, the next read takes this for a first start and overwrites the secret.
  localStorage.clear();
  expect(JSON.parse((await readSecret('accounts')) ?? 'null')).toBeNull();
  expect([...items.values()].join()).not.toContain('earlier');

  await writeSecret('accounts', accounts('new', 900));
  expect(await readSecret('accounts')).toContain('new');
});

test('tells accounts that cannot be read now from none', async () => {
  expect(await readSecret('accounts')).toBeNull();
  jest.mocked(SecureStore.getItemAsync).mockRejectedValue(new Error('locked'));
  await expect(readSecret('accounts')).rejects.toThrow('locked');
});
