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

test.each<[string, string | null, object, boolean]>([
  ['the same account', 'mara', { success: true }, true],
  ['the same account', 'mara', { success: false }, false],
  ['an account that has left', 'theo', { success: true }, false],
  ['an account that has left', null, { success: false }, false],
])('for %s (%s) and %p, the answer is handed on: %p', async (...[, next, outcome, isHandedOn]) => {
  Object.assign(AuthStore, { UserId: 'mara' });
  const shown = { end: jest.fn() };
  const answer = send(Promise.resolve(outcome), { shown });
  Object.assign(AuthStore, { UserId: next });
  expect(Boolean(await answer)).toBe(isHandedOn);
  // Also for who has left: it is that account's record.
  expect(shown.end.mock.calls).toEqual([[(outcome as { success: boolean }).success]]);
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
