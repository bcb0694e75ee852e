import { RequestError } from '@/api/RequestError';
import { ToastStore } from '@/core/stores/ToastStore';
import { oneAtATime } from './oneAtATime';
import { send } from './send';

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  for (const { id } of ToastStore.toasts) ToastStore.Remove(id);
});

test.each<[object, boolean, string?]>([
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
