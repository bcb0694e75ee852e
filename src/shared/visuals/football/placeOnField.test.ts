/*
 * Checks where a play's bar lies on the measured strip and within a drive, edge cases included.
 */
import { placeInDrive, placeOnField } from './placeOnField';

// At 330 a marker is 30 wide and a yard 3, from a goal line at 15. With 20 yards left, a gain of
// 30 is cut to 20 and ends at 315.
test.each([
  ['a gain', 75, 10, [90, 120]],
  ['a loss', 75, -5, [75, 90]],
  ['a run through the end zone', 20, 30, [255, 315]],
  ['a play without yards', 75, undefined, [90, 90]],
])('%s has its place on the strip', (_, yardsToEndzone, totalYardsGained, span) => {
  const { left, width } = placeOnField({ yardsToEndzone, totalYardsGained }, 330);
  expect([left, left + width]).toEqual(span);
});

// A yard is 3 here as well. No gain keeps a width of 4, and a start behind the goal line is held
// at 0.
test.each([
  ['a gain', 75, 12, { left: 75, width: 36 }],
  ['a loss', 75, -5, { left: 60, width: 15 }],
  ['no gain', 40, 0, { left: 180, width: 4 }],
  ['a loss into the own end zone', 98, -6, { left: 0, width: 18 }],
])('%s has its bar in the drive', (_, yardsToEndzone, distance, bar) => {
  expect(placeInDrive({ id: 1, yardsToEndzone, distance }, 300)).toEqual(bar);
});
