import { Api } from '@/api/Api';
import { RequestError } from '@/api/RequestError';
import { DefaultErrorMessage } from '@/core/stores/ToastStore';
import { UserNameCheck } from './UserNameCheck';

jest.useFakeTimers();

let asked: { userName: string; resolve(answer: { available: boolean }): void; reject(error: Error): void }[];
let check: UserNameCheck;

const pause = () => jest.advanceTimersByTimeAsync(500);

beforeEach(() => {
  asked = [];
  check = new UserNameCheck({});
  jest
    .spyOn(Api.User, 'GetUserNameAvailability')
    .mockImplementation(
      ({ userName }) => new Promise((resolve, reject) => asked.push({ userName, resolve, reject })),
    );
});

afterEach(() => check.stop());

test('only the name at which the typing paused is asked for, and only the answer for the present one counts', async () => {
  for (const burst of [['m', ''], ['ma', 'mar'], ['mara']]) {
    for (const userName of burst) check.start(userName);
    await pause();
  }
  expect(asked.map(({ userName }) => userName)).toEqual(['mar', 'mara']);

  asked[0].resolve({ available: true });
  await pause();
  expect([check.isLoading, check.available, check.errorMessage]).toEqual([true, false, null]);
  asked[1].resolve({ available: false });
  await pause();
  expect([check.isLoading, check.errorMessage]).toEqual([false, 'Username is not available']);
});

test.each([
  [{ available: true }, null, false],
  [new RequestError(400, 'Too long'), 'Too long', false],
  [new RequestError(500), DefaultErrorMessage, true],
])('%p reads as %p, until the name changes', async (outcome, message, hasFailed) => {
  check.start('mara');
  await pause();
  if (outcome instanceof Error) asked[0].reject(outcome);
  else asked[0].resolve(outcome);
  await pause();
  expect(check).toMatchObject({ available: !message, errorMessage: message, hasFailed });

  check.start('mara🔥');
  expect(check).toMatchObject({ available: false, errorMessage: null, hasFailed: false });
});
