/*
 * Checks the chart helpers by the numbers they return, and the progress bar and the area fill by
 * the DOM they render.
 */
import { render, screen } from '@testing-library/react';
import Svg from 'react-native-svg';
import { getLinearScale, placeBar } from './barGeometry';
import { ChartAreaFill } from './ChartAreaFill';
import { GetNearestPoint } from './ChartScrubber';
import { ProgressBar } from './ProgressBar';

// Each bar as its top, its length and the length of its stem.
test.each([
  [
    'stand on the bottom',
    [5, 10],
    [
      [50, 50, 0],
      [0, 100, 0],
    ],
  ],
  [
    'hang from the top',
    [-5, -10],
    [
      [0, 50, 47],
      [0, 100, 0],
    ],
  ],
  [
    'meet at the zero line',
    [30, -10],
    [
      [0, 75, 22],
      [75, 25, 0],
    ],
  ],
  ['lie half way up when all are zero', [0], [[50, 0, 47]]],
])('bars %s', (_name, values, expected) => {
  // All values of a case share one scale, and so one zero line: 30 and -10 span 40, which puts 75
  // of the 100 pixels above it and 25 below.
  const placed = values.map((value) => placeBar(value, 100, getLinearScale(values, 100)));
  expect(placed.map(({ bar, stem }) => [bar.top, bar.height, stem.height])).toEqual(expected);
});

// Fractions are cut off, not rounded. In floating point 0.29 * 100 falls just short of 29, so
// cutting that product would give 28. A total of 0 must not end up as NaN.
test.each([
  [12.9, 100, 12],
  [29, 100, 29],
  [-5, 100, 0],
  [150, 100, 100],
  [3, 0, 0],
])('a progress of %d in %d fills %d percent', (fillValue, total, percent) => {
  render(<ProgressBar fillValue={fillValue} total={total} />);
  expect(screen.getByRole('progressbar').firstChild).toHaveProperty('style.width', `${percent}%`);
});

test('the nearest point is found in any order, and the earlier wins a tie', () => {
  const points = [{ x: 90 }, { x: 30 }, { x: 10 }];
  // 20 lies 10 away from both 30 and 10, and the point at index 1 wins over the one at index 2.
  expect([0, 20, 70].map((x) => GetNearestPoint(points, x)?.index)).toEqual([2, 1, 0]);
  expect(GetNearestPoint([], 0)).toBeNull();
});

test('two charts on one page keep their own colours', () => {
  const { container } = render(
    ['red', 'blue'].map((color) => (
      <Svg key={color}>
        <ChartAreaFill gradientId="away" color={color} areaPath="M0,0H9V9Z" />
      </Svg>
    )),
  );
  // Both charts pass the same `gradientId`. `getElementById` finds the first element with an id,
  // so if the two shared one in the page, both paths would lead to red.
  const colours = [...container.querySelectorAll('path')].map((path) => {
    const gradient = document.getElementById(path.getAttribute('fill')?.slice('url(#'.length, -1) ?? '');
    return gradient?.firstElementChild?.getAttribute('stop-color');
  });
  expect(colours).toEqual(['red', 'blue']);
});
