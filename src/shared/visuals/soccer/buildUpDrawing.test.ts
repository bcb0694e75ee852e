/*
 * Runs one move of a pass, a run and a shot through `buildUpDrawing` for both sides, and checks
 * the lines and the numbers on the dots.
 */
import { buildUpDrawing } from './buildUpDrawing';

const move = [
  { playerId: 1, x: 60, y: 20, metadata: { isPass: true, showNext: true, endX: 70, endY: 30 } },
  { playerId: 2, x: 80, y: 40, metadata: { showRun: true } },
  { playerId: 2, x: 90, y: 45, metadata: { isShot: true, endY: 48 } },
];

test.each([
  ['home', true, ['pass 60,80 70,70', 'run 70,70 80,60', 'shot 100,52 90,55']],
  ['away', false, ['pass 40,20 30,30', 'run 30,30 20,40', 'shot 0,48 10,45']],
])('the %s side attacks its own way, and a player keeps a number', (_, isHome, drawn) => {
  const { lines, dots } = buildUpDrawing(move, isHome);
  expect(lines.map(({ kind, from, to }) => `${kind} ${from.x},${from.y} ${to.x},${to.y}`)).toEqual(drawn);
  // The pass adds a second dot for its receiver, numbered 1 + 1 = 2. Player 2 then has two touches
  // in a row, which do not raise the count.
  expect(dots.map(({ number }) => number)).toEqual([1, 2, 2, 2]);
});
