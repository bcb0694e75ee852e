import { act, render } from '@testing-library/react';
import { WindowStore } from '@/core/stores/WindowStore';
import { Shine } from './Shine';

// In tests animations end at once, and loops never start. This one is to run.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock.js', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js'),
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('sweeps every five seconds after a pause, and stops with the tile', () => {
  const { container, unmount } = render(<Shine />);
  const band = container.firstElementChild as HTMLElement;
  const placeAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return Number(/translateX\((.+)px\)/.exec(band.style.transform)?.[1]);
  };
  const end = WindowStore.Width / 2;
  expect(placeAfter(1700)).toBe(-80);
  expect(placeAfter(3200)).toBeCloseTo(end, 0);
  // The second pause, and then the second sweep.
  expect(placeAfter(1800)).toBeCloseTo(end, 0);
  expect(placeAfter(200)).toBeLessThan(end / 2 - 40);
  expect(placeAfter(3000)).toBeCloseTo(end, 0);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});
