/*
 * Pins the tick labels, the scales, the slot under a finger and the tooltip's corner that the
 * chart draws from.
 */
import { barLineGeometry, slotAt, tooltipPlace } from './barLineGeometry';

const series = (...values: number[]) => values.map((value) => ({ value }));

// An empty or all-zero series takes 1 as its top, and the half of that, 0.5, rounds up to 1.
test.each([
  [[], ['1', '1', '0'], ['1', '1', '0']],
  [
    [0, 0],
    ['1', '1', '0'],
    ['1', '1', '0'],
  ],
  [
    [1, 3],
    ['3', '2', '0'],
    ['3', '2', '0'],
  ],
  [[2500], ['3K', '1K', '0'], ['2.5K', '1.2K', '0']],
])('the values %j are read as %j for bars and %j for the line', (values, right, left) => {
  const { rightTicks, leftTicks } = barLineGeometry(series(...values), series(...values), 300, 115);
  expect([rightTicks, leftTicks].map((ticks) => ticks.map(({ label }) => label))).toEqual([right, left]);
});

/**
 * Six slots of 50 pixels, shared by the tests below. The highest value of each series, 40 and
 * 9000, lands at 115 - 115 / 1.15 = 15.
 */
const chart = barLineGeometry(series(40, 0, 20, 0, 0, 0), series(0, 0, 0, 9000, 0, 0), 300, 115);

test('each series fills the plot on its own scale', () => {
  expect(chart.barTops[0]).toBeCloseTo(15);
  expect(chart.linePoints[3].y).toBeCloseTo(15);
});

test('a finger beyond an edge keeps the slot at that edge', () => {
  expect([-20, 120, 300, 400].map((x) => slotAt(chart, x))).toEqual([0, 2, 5, 5]);
  expect(slotAt(barLineGeometry([], [], 300, 115), 10)).toBeNull();
});

test('a tooltip stays inside the plot, and a slot beyond the data has none', () => {
  // Slot 0 has its point at 25, and 25 - 34 is raised to 0; slot 5 at 275 would give 241 and is
  // held at 228.
  expect([0, 5, 6].map((slot) => tooltipPlace(chart, slot))).toEqual([
    { left: 0, top: 2 },
    { left: 228, top: 59 },
    null,
  ]);
});
