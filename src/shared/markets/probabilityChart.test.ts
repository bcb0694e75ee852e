import { probabilityChart } from './probabilityChart';

const historyOf = (chances: number[]) => chances.map((pA, t) => ({ t, pA }));

test.each([
  // Chances of side A; whether it is drawn; how far down the line starts and ends.
  [[0.62, 0.62], true, 20, 20],
  [[1, 1], true, 0, 0],
  [[0.2, 0.8], true, 37.143, 2.857],
  [[0.8, 0.2], false, 37.143, 2.857],
  [[0.5, 0.5], true, 20, 20],
])('the line of %j', (chances, isSideA, from, to) => {
  expect(probabilityChart(historyOf(chances), 100)).toMatchObject({
    isSideA,
    linePath: `M0,${from}L100,${to}`,
  });
});

test('a history without a time span has no chart', () => {
  const [point] = historyOf([0.5]);
  expect([[], [point], [point, point]].map((history) => probabilityChart(history, 100))).toEqual([
    null,
    null,
    null,
  ]);
});
