/*
 * Runs PlayReplay on fake timers against a box of 100 by 100, in which field coordinates turn
 * directly into pixels: a player's y becomes the distance from the left, and x the distance from
 * the top. With no frame time in the telemetry, each frame takes the default 500 ms.
 */
import type { PlayerSample, TelemetryFrame } from '@/api/records/footballPlays';
import { PlayReplay, type Stage } from './PlayReplay';

// In tests the library's animations end at once; these must take their time.
jest.mock('react-native-web/dist/vendor/react-native/Animated/AnimatedMock.js', () =>
  jest.requireActual('react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js'),
);

const frame = (players: Record<number, PlayerSample>, hasBall = true): TelemetryFrame => ({
  teamTelemetries: { 1: players },
  objectTelemetries: hasBall ? { ball: { x: 50, y: 50 } } : {},
});

/** A yard is a pixel. */
const stageOf = (...frames: TelemetryFrame[]): Stage => ({
  telemetry: { frames, playerParticipationMap: { 7: { isRoutePathPlayer: true } } },
  view: { minX: 0, maxX: 100, minY: 0, maxY: 100, shouldFlip: false },
  width: 100,
  height: 100,
});

/**
 * Covers the special cases in turn: a newcomer and a vanished ball, a frame with nobody in it, and
 * a player beyond the window when the ball is back.
 */
const run = stageOf(
  frame({ 7: { x: 80, y: 20 } }),
  frame({ 7: { x: 60, y: 20, speed: 12 }, 8: { x: 30, y: 30 } }, false),
  frame({}, false),
  frame({ 7: { x: -5, y: 40, speed: 19.5 } }),
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a replay goes through its frames, also one in which nobody moves, and leaves route and speed', () => {
  const replay = new PlayReplay();
  replay.startAnimation(run);
  jest.advanceTimersByTime(250);
  // Halfway through the first move: from 80 to 60 at share 0.5 gives 70.
  expect(replay.playerPaths.get('7')?.at(-1)).toEqual({ x: 20, y: 70 });
  expect(replay.BallAnimatedPosition).toBeNull();

  // Three moves of 500 ms are over by now. The last point is 10, not -5, as a marker of 20 keeps
  // its middle 10 from the edge.
  jest.advanceTimersByTime(2000);
  expect(replay).toMatchObject({ isAnimating: false, currentSpeed: 19.5 });
  expect([...replay.AnimatedPositions.keys()]).toEqual(['7', '8']);
  expect(replay.BallAnimatedPosition).not.toBeNull();
  expect(replay.playerPaths.get('7')).toEqual([
    { x: 20, y: 80 },
    { x: 20, y: 60 },
    { x: 40, y: 10 },
  ]);
});

// 250 ms falls into a move, 750 ms into the pause of the empty frame, so both kinds of waiting are
// stopped.
test.each([250, 750])('nothing runs on when it is started again and stopped after %i ms', (ms) => {
  const replay = new PlayReplay();
  for (const _ of ['first', 'again']) {
    replay.startAnimation(run);
    jest.advanceTimersByTime(ms);
  }
  replay.stopAnimation();
  const route = replay.playerPaths.get('7');
  jest.advanceTimersByTime(100);
  expect(jest.getTimerCount()).toBe(0);
  expect(replay.playerPaths.get('7')).toBe(route);
  expect(route).toHaveLength(2);
});

test('without a player in the first frame it is over at once', () => {
  const replay = new PlayReplay();
  replay.startAnimation(stageOf(frame({ 7: {} }), frame({ 7: { x: 1, y: 1 } })));
  expect(replay.isAnimating).toBe(false);
});
