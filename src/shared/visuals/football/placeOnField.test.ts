import { placeOnField } from './placeOnField';

test.each([
  ['a gain', 75, 10, [90, 120]],
  ['a loss', 75, -5, [75, 90]],
  ['a run through the end zone', 20, 30, [255, 315]],
  ['a play without yards', 75, undefined, [90, 90]],
])('%s has its place on the strip', (_, yardsToEndzone, totalYardsGained, span) => {
  const { left, width } = placeOnField({ yardsToEndzone, totalYardsGained }, 330);
  expect([left, left + width]).toEqual(span);
});
