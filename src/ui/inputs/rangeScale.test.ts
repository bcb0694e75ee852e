/*
 * Checks that a slider's scale turns places into values and back, and steps by key, for plain
 * increments, ladders and ranges without a span.
 */
import { type RangeBounds, rangeScale } from './rangeScale';

const ladder = (...rungs: [number, number][]) => rungs.map(([value, increment]) => ({ value, increment }));
/**
 * Climbs 50, 60 and so on to 100, then 200 to 1200: 17 values, so neighbours lie 1/16 apart.
 */
const bids = { min: 50, max: 1200, incrementRanges: ladder([100, 10], [1000, 100]) };

test.each<[string, RangeBounds, number, number]>([
  ['the nearest multiple of the step', { min: 0, max: 120, increment: 5 }, 0.41, 50],
  ['steps of 10 unless said', { min: 0, max: 100, increment: 0 }, 0.25, 30],
  ['no more than the most', { min: 5, max: 95 }, 1, 95],
  ['no less than the least', { min: 4, max: 95 }, 0, 4],
  ['the most where there is no span', { min: 20, max: 20 }, 0.5, 20],
  ['the most where it lies below the least', { min: 20, max: 10 }, 0, 10],
  ['the small steps of a ladder', bids, 5 / 16, 100],
  ['its large steps', bids, 6 / 16, 200],
  ['its last step beyond its end', bids, 1, 1200],
  ['the start of a ladder that does not rise', { ...bids, incrementRanges: ladder([100, 0]) }, 1, 50],
  ['the first steps towards an end out of reach', { ...bids, max: 1e21 }, 0, 50],
  ['the turn of a ladder that falls', { ...bids, incrementRanges: ladder([70, 10], [900, -5]) }, 1, 70],
])('a touch gives %s', (_, bounds, place, value) => {
  expect(rangeScale(bounds).valueAt(place)).toBe(value);
});

// 150 is as near to 100 as to 200; the lower, at index 5, wins the tie.
test.each<[RangeBounds, number, number]>([
  [{ min: 20, max: 120 }, 45, 0.25],
  [{ min: 20, max: 120 }, 500, 1],
  [{ min: 20, max: 20 }, 20, 0],
  [bids, 150, 5 / 16],
])('in %j the knob for %d stands at %d', (bounds, value, place) => {
  expect(rangeScale(bounds).placeOf(value)).toBe(place);
});

test('keys step to the next multiple, and reach ends that are none', () => {
  const { step } = rangeScale({ min: 5, max: 95 });
  // From 95 down, 9.5 is rounded up to 10 before the step, so 90 comes next and not 80.
  expect([step(5, 1), step(10, -1), step(90, 1), step(95, -1), step(95, 1)]).toEqual([10, 5, 95, 90, 95]);
});
