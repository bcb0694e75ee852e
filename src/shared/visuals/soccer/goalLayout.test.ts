/*
 * Checks where `goalLayout` puts the goal and one ball in a view 300 wide, with and without
 * zooming out.
 */
import { goalLayout } from './goalLayout';

test.each([
  ['on target', { shotY: 50, shotZ: 19 }, [0, 0, 300], [150, 55]],
  ['wide', { shotY: 60, shotZ: 10 }, [121, 19, 172], [40, 62]],
])('the goal and the ball of a shot %s', (_, shot, goal, ball) => {
  const { frame, balls } = goalLayout(300, [shot]);
  expect([frame.left, frame.top, frame.width].map(Math.round)).toEqual(goal);
  expect([balls[0].left, balls[0].top].map(Math.round)).toEqual(ball);
});
