/*
 * Runs chooseExample on fake timers against answers that differ in timing and content. Each row
 * names the expected example and the millisecond at which it must arrive.
 */
import { delay } from 'es-toolkit';
import { Api } from '@/api/Api';
import type { OnboardingInfo } from '@/api/records/users';
import { chooseExample } from './chooseExample';

const fallback = { play: { id: 1 }, gameId: 1 } as OnboardingInfo;
const favorite = { play: { id: 2 }, gameId: 2 } as OnboardingInfo;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// An empty answer yields the fallback as soon as it arrives, at 10 ms, but a failure yields it
// only when the 3000 ms are up.
test.each([
  ['in time', () => delay(2000).then(() => favorite), favorite, 2000],
  ['late', () => delay(4000).then(() => favorite), fallback, 3000],
  ['empty', () => delay(10).then(() => ({}) as OnboardingInfo), fallback, 10],
  ['a failure', () => Promise.reject(new Error()), fallback, 3000],
])('the answer is %s', async (_, answer, example, afterMs) => {
  jest.spyOn(Api.User, 'GetUserFavoriteTopPlay').mockImplementation(answer);
  const chosen = jest.fn();
  void chooseExample(fallback).then(chosen);
  await jest.advanceTimersByTimeAsync(afterMs - 1);
  expect(chosen).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(chosen).toHaveBeenCalledWith(example);
});
