/*
 * Replaces the animation sequence with a stub, so that each test decides when and how the tear
 * ends, while fake timers drive the safety timeout.
 */
import { act, render } from '@testing-library/react';
import { Animated } from 'react-native';
import type { PackPurchaseInfo } from '@/api/records/cards';
import { PackOpeningAnimation } from './PackOpeningAnimation';

jest.useFakeTimers();

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function tear() {
  const start = jest.fn();
  jest.spyOn(Animated, 'sequence').mockReturnValue({ start, stop() {}, reset() {} });
  const onFinish = jest.fn();
  const { unmount } = render(<PackOpeningAnimation pack={{} as PackPurchaseInfo} onFinish={onFinish} />);
  // Calls the callback that the component handed to start. With true the end is reported at once
  // and the timer must add no second call; with false only the timer reports it.
  return { onFinish, unmount, end: (finished: boolean) => start.mock.lastCall[0]({ finished }) };
}

it.each([
  ['runs to its end', true, 1],
  ['is interrupted', false, 0],
])('a tear that %s leads to the cards once, within five seconds', (_case, finished, callsAtOnce) => {
  const { onFinish, end } = tear();
  end(finished);
  expect(onFinish).toHaveBeenCalledTimes(callsAtOnce);
  wait(5000);
  expect(onFinish).toHaveBeenCalledTimes(1);
});

it('tells of nothing once it has gone', () => {
  const { onFinish, unmount } = tear();
  unmount();
  wait(5000);
  expect(onFinish).not.toHaveBeenCalled();
});
