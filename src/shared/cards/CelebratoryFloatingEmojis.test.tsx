/*
 * Runs the burst on fake timers and checks how many emojis are out at a given moment, when
 * completion is reported, and that an unmounted burst stays silent.
 */
import { act, render, screen } from '@testing-library/react';
import { ScreenContext } from '@/ui/ScreenContext';
import { CelebratoryFloatingEmojis } from './CelebratoryFloatingEmojis';

// Animations end at once in tests: these floaters stay, to be counted.
jest.mock('@/shared/emojis/FunFloater', () => ({ FunFloater: () => <i /> }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

// Five emojis start at 0, 500, 1000, 1500 and 2000 ms. The step with none left runs at 2500 and
// waits 3000 more, so the end falls at 5500, which is 1000 + 4499 + 1.
test('a burst floats one emoji each half second, and ends when the last has faded', () => {
  const onComplete = jest.fn();
  render(
    <ScreenContext value={{ isFocused: { get: () => true }, isTopLevel: true, containerWidthStyle: {} }}>
      <CelebratoryFloatingEmojis count={5} onComplete={onComplete} />
    </ScreenContext>,
  );
  pass(1000);
  expect(screen.getByTestId('floating-emojis').children).toHaveLength(3);
  pass(4499);
  expect(onComplete).not.toHaveBeenCalled();
  pass(1);
  expect(onComplete).toHaveBeenCalledTimes(1);
});

test('a burst that was removed tells nobody', () => {
  const onComplete = jest.fn();
  render(<CelebratoryFloatingEmojis onComplete={onComplete} />).unmount();
  // Longer than a whole default burst, which takes 10 times 500 plus 3000, or 8000 ms.
  pass(10_000);
  expect(onComplete).not.toHaveBeenCalled();
});
