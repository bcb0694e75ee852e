/*
 * Pins down the arithmetic of a pitch's flight and spin, mainly at its limits and for missing
 * values. A speed of null counts as 0 and gets the longest flight, while undefined counts as 85
 * mph.
 */
import { flightDuration, SpinDirectionToAxisIndex, spinFrames } from './pitchFlight';

test.each([
  [60, 800],
  [95, 443],
  [110, 300],
  [null, 800],
  [undefined, 586],
])('at %s mph a pitch flies for %i ms', (speed, duration) => {
  expect(flightDuration(speed)).toBe(duration);
});

test('a spin takes the nearest axis, across the full turn too', () => {
  expect([344, 345, -30, 16].map(SpinDirectionToAxisIndex)).toEqual([11, 0, 11, 1]);
});

test('the frames of a spin hold still, and go on at the start of the row', () => {
  // Two frames, starting from column 15: the second wraps round to column 0.
  const { inputRange, outputRange } = spinFrames(250, 340);
  expect(outputRange).toEqual([-960, -960, 0, 0]);
  expect(inputRange[1]).toBeCloseTo(inputRange[2], 5);
  expect(spinFrames(null, 0).outputRange).toEqual([0, 0]);
});
