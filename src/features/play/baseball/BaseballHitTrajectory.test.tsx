/*
 * Checks that the ball ends at its landing point on both paths of the flight, the arc above 20
 * degrees and the straight line below.
 */
import { render, screen } from '@testing-library/react';
import { BaseballHitTrajectory } from './BaseballHitTrajectory';

// In tests the library's animations end at once; these must take their time.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock.js', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js'),
);
jest.useFakeTimers();

test.each([
  ['a fly ball in a stadium', '<svg/>', 35],
  ['a ground ball on the plain field', null, 5],
])('%s comes down at its place, though its speed is not known', (_, svgData, angle) => {
  render(<BaseballHitTrajectory hitData={{ x: 50, y: 100, angle }} svgData={svgData} />);
  // One second of delay and two of flight at the default speed make 3000 ms, so the ball has
  // landed.
  jest.advanceTimersByTime(3200);
  const { top, transform } = screen.getByTestId('battedBall').style;
  const [dx, dy] = transform.match(/-?[\d.]+/g)?.map(Number) ?? [];
  expect(dx).toBeCloseTo(-73.6);
  // Adding half the ball's size turns its top into its centre. The result is 96 in both cases
  // although home plate lies elsewhere, since `dy` is counted from there.
  expect(Number.parseFloat(top) + 7 + dy).toBeCloseTo(96);
});
