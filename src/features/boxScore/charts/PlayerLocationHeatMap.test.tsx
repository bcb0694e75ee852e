/*
 * Checks the heat map by its drawn paths: where the densest region lies for either side, its
 * colour, and that unusable points leave no path.
 */
import { render } from '@testing-library/react';
import { meanBy } from 'es-toolkit';
import { PlayerLocationHeatMap } from './PlayerLocationHeatMap';

const size = { width: 300, height: 200 };

// On 300 by 200 the point (20, 30) lies for home at 20% of 300 = 60 and 70% of 200 = 140, and for
// away at 80% = 240 and 30% = 60.
test.each([
  ['home', true, [60, 140]],
  ['away', false, [240, 60]],
])('a point of the %s side is hottest at its turned place', (_, isHome, [x, y]) => {
  const { container } = render(
    <PlayerLocationHeatMap {...size} isHome={isHome} playCoordinates={[[20, 30]]} />,
  );
  // Regions are drawn widest first, so the last path is the densest; its corners surround the
  // point and average close to it. Its share of the top level is 1, which gives the last warm
  // colour unblended.
  const hottest = container.querySelector('path:last-of-type');
  const corners = [...String(hottest?.getAttribute('d')).matchAll(/([\d.]+),([\d.]+)/g)];
  expect(Math.abs(meanBy(corners, (corner) => Number(corner[1])) - x)).toBeLessThan(2);
  expect(Math.abs(meanBy(corners, (corner) => Number(corner[2])) - y)).toBeLessThan(2);
  expect(hottest?.getAttribute('fill')).toBe('rgb(179, 179, 0)');
});

test('points without a place draw nothing', () => {
  const { container } = render(<PlayerLocationHeatMap {...size} playCoordinates={[[Number.NaN, 900]]} />);
  expect(container.querySelector('path')).toBeNull();
});
