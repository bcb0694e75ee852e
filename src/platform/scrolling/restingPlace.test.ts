/*
 * Pins down where `restingPlace` lets a view come to rest: unsnapped, on a wheel of rows, by pages
 * and at given offsets.
 */
import type { ScrollViewProps } from 'react-native';
import { restingPlace } from './restingPlace';

const wheel: ScrollViewProps = { snapToInterval: 44, decelerationRate: 'fast' };

// For "a hard fling passes rows", velocity 2 at the fast rate reaches 2 / (1 - 0.99) = 200, so it
// aims at 300, and 308 is the nearest multiple of 44.
test.each<[string, ScrollViewProps, number, number, number]>([
  ['a plain view stays where it is put down', {}, 130, 0.02, 130],
  ['a plain view coasts', {}, 130, 1, 630],
  ['a wheel goes to the nearest row', wheel, 100, 0, 88],
  ['a slow fling does not fall back', wheel, 90, 0.1, 132],
  ['a hard fling passes rows', wheel, 100, 2, 308],
  ['an end between two stops is a stop', wheel, 980, 5, 1000],
  ['a hard fling turns one page', { pagingEnabled: true }, 310, 9, 600],
  ['a fling back returns to the page', { pagingEnabled: true }, 590, -1, 300],
  ['given offsets are the stops', { snapToOffsets: [70, 500] }, 200, 0, 70],
])('%s', (_, props, offset, velocity, rest) => {
  expect(restingPlace(props, { offset, velocity, size: 300, end: 1000 })).toBeCloseTo(rest);
});
