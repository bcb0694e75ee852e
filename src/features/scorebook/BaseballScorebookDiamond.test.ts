/*
 * Checks the colour of all four legs for an out, for runners who advance later, and for one who
 * starts on a base.
 */
import { colorForLeg } from './BaseballScorebookDiamond';
import { Paper } from './paper';

const { ink, pencil } = Paper;

// Each row gives a name, the runner's bases and the colours expected for legs 1 to 4.
test.each([
  ['an out', {}, [null, null, null, null]],
  ['a single that scores later', { reachedBase: 1, maxBase: 4 }, [ink, pencil, pencil, pencil]],
  ['a double without a furthest base', { reachedBase: 2 }, [ink, ink, null, null]],
  ['a runner put on second', { startBase: 2, maxBase: 3 }, [null, null, ink, null]],
])('the legs of %s', (_, way, colors) => {
  expect([1, 2, 3, 4].map((leg) => colorForLeg(leg, way))).toEqual(colors);
});
