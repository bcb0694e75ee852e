/*
 * Checks that readSecret gives up by its own timer when IndexedDB stays silent.
 */
import { readSecret } from './secrets.web';

test('an IndexedDB that never answers is not waited for for ever', async () => {
  jest.useFakeTimers();
  Object.assign(globalThis, { indexedDB: { open: () => ({}) } });
  // With nothing stored, readSecret would answer null without opening IndexedDB.
  localStorage.setItem('accounts', 'encrypted');
  const failure = expect(readSecret('accounts')).rejects.toThrow('does not answer');
  await jest.runAllTimersAsync();
  await failure;
});
