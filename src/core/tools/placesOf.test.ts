/*
 * Checks the cap and odd counts: 1e21 fills all three places, NaN none.
 */
import { placesOf } from './placesOf';

test.each([
  [2, [0, 1]],
  ['2', [0, 1]],
  [1e21, [0, 1, 2]],
  [Number.NaN, []],
  [-3, []],
  [null, []],
])('%p of the server are drawn as %p, with room for three', (count, places) => {
  expect(placesOf(count, 3)).toEqual(places);
});
