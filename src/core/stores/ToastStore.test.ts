/*
 * Checks which text the user reads after a failure, and that at most one toast exists at a time.
 * The tests share one store, whose ids go on counting, so they compare ids with each other or
 * accept any number.
 */
import { RequestError } from '@/api/RequestError';
import { ToastStore } from './ToastStore';

const Default = 'There was an issue. Please check your connection or try again later.';
const refusal = (statusCode: number, message: string) => Object.assign(new Error(message), { statusCode });

beforeAll(() => {
  jest.spyOn(console, 'log').mockImplementation();
});

// The server's text is shown for 429 but not for 500. Where it is not usable, the caller's
// `message` comes next, and an empty one falls through to the default.
test.each([
  ['nothing known', undefined, Default],
  [
    'a refusal with a text for the user',
    { error: refusal(429, 'Slow down'), message: 'Not sent' },
    'Slow down',
  ],
  ['a refusal without a text', { error: refusal(400, ''), message: 'Not followed' }, 'Not followed'],
  [
    'a fault of the server',
    { error: refusal(500, 'null is not an object'), message: 'Not sent' },
    'Not sent',
  ],
  ['an empty text', { message: '' }, Default],
  ['a lost connection', { error: new TypeError('Failed to fetch') }, Default],
  ['a thing that is gone', { error: new RequestError(404, 'no such card') }, 'Content not found'],
])('after %s the user reads a fitting text', (_cause, failure, message) => {
  ToastStore.Error(failure);
  expect(ToastStore.toasts).toEqual([{ id: expect.any(Number), message, icon: 'close', delay: 4000 }]);
});

test('a new toast replaces the old one, whose late close leaves it alone', () => {
  ToastStore.Info({ message: 'first' });
  const [first] = ToastStore.toasts;
  // A delay of 0 counts as none given and becomes the default of 3000.
  ToastStore.Add({ message: 'second', delay: 0, path: '/game/1' });
  // Neither this nor the empty text makes a toast or uses up an id, so the second toast still has
  // `first.id + 1`.
  ToastStore.Success({ message: undefined });
  ToastStore.Info({ message: '' });
  ToastStore.Remove(first.id);
  expect(ToastStore.toasts).toEqual([{ id: first.id + 1, message: 'second', delay: 3000, path: '/game/1' }]);

  ToastStore.Remove(first.id + 1);
  expect(ToastStore.toasts).toEqual([]);
});
