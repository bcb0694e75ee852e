import { RequestError } from '@/api/RequestError';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ToastStore } from '@/core/stores/ToastStore';
import { oneAtATime } from './oneAtATime';
import { send } from './send';

jest.mock('@/core/accounts/AuthStore', () => ({ AuthStore: { UserId: null, VerifyLoggedIn: jest.fn() } }));

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  for (const { id } of ToastStore.toasts) ToastStore.Remove(id);
});

test.each<[object | boolean, boolean, string?]>([
  [true, true],
  [false, false, 'Not joined'],
  [{ success: true }, true],
  [{ group: { id: 1 } }, true],
  [{ success: false, message: 'The group is full' }, false, 'The group is full'],
  [{ success: false }, false, 'Not joined'],
  [new RequestError(403, 'Members only'), false, 'Members only'],
  [new TypeError('Failed to fetch'), false, 'Not joined'],
])('after %p, it went through: %p', async (...[outcome, wentThrough, toast]) => {
  const request = outcome instanceof Error ? Promise.reject(outcome) : Promise.resolve(outcome);
  expect(await send(request, { failure: 'Not joined' })).toBe(wentThrough ? outcome : null);
  expect(ToastStore.toasts[0]?.message).toBe(toast);
});

test('a guest whom the server refuses is asked to sign in', async () => {
  Object.assign(AuthStore, { UserId: null });
  expect(await send(Promise.reject(new RequestError(401, 'Please log in first.')))).toBeNull();
  expect(AuthStore.VerifyLoggedIn).toHaveBeenCalledTimes(1);
  expect(ToastStore.toasts).toEqual([]);
});

test.each<[string, string | null, { success: boolean } | Error, string[]]>([
  ['the same account', 'mara', { success: true }, ['answer']],
  ['the same account', 'mara', { success: false }, ['refusal']],
  ['the same account', 'mara', new TypeError('Failed to fetch'), []],
  ['an account that has left', 'theo', { success: true }, []],
  ['an account that has left', 'theo', { success: false }, []],
  ['an account that has left', null, new TypeError('Failed to fetch'), []],
])('for %s (%s) and %p, this is handed on: %p', async (...[, next, outcome, handedOn]) => {
  Object.assign(AuthStore, { UserId: 'mara' });
  const [shown, onRefused] = [{ end: jest.fn() }, jest.fn()];
  const request = outcome instanceof Error ? Promise.reject(outcome) : Promise.resolve(outcome);
  const answer = send(request, { shown, onRefused });
  Object.assign(AuthStore, { UserId: next });
  const heard = [(await answer) && 'answer', onRefused.mock.calls.length > 0 && 'refusal'];
  expect(heard.filter(Boolean)).toEqual(handedOn);
  // Also for who has left: it is that account's record.
  expect(shown.end.mock.calls).toEqual([['success' in outcome && outcome.success]]);
});

test('work with two triggers runs once at a time, and again after a failure', async () => {
  const work = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(undefined);
  const submit = oneAtATime(work);
  const first = submit();
  submit();
  expect([work.mock.calls.length, submit.IsBusy]).toEqual([1, true]);
  await expect(first).rejects.toThrow('offline');
  await submit();
  expect([work.mock.calls.length, submit.IsBusy]).toEqual([2, false]);
});
