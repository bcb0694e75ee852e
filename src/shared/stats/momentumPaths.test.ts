import { momentumPaths } from './momentumPaths';

const heightsIn = (path: string) => [...path.matchAll(/[\d.]+,([\d.]+)/g)].map(([, y]) => Number(y));

test('the away team has the upper half and the home team the lower, while the line crosses both', () => {
  const swings = [-1, 1, -1, 1].map((y, index) => ({ x: index / 3, y }));
  const { away, home, line } = momentumPaths(swings, 300, 60);
  const span = (path: string) => [Math.min(...heightsIn(path)), Math.max(...heightsIn(path))];
  expect([span(away), span(home)]).toEqual([
    [0, 30],
    [30, 60],
  ]);
  expect(line).toMatch(/^M0,0.*C.*300,60$/);
});
