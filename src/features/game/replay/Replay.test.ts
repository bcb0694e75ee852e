/*
 * Runs replays on a fake clock and checks which plays are shown at which moment. One list of six
 * plays, newest first, serves all the tests and holds the edge cases of what is worth a step.
 */
import { autorun } from 'mobx';
import { SportTypes } from '@/constants/SharedConstants';
import { aPlay, secondsAgo, sport } from '@/features/game/testing';
import { PlayModel } from '@/models/sports/PlayModel';
import { Replay, type ReplayOptions } from './Replay';

jest.useFakeTimers();

/**
 * Play 5 is out of the feed and its 6.9 is short of 7, so it gets no step. Play 4 gets one, as -7
 * counts by its size.
 */
const plays = [
  aPlay(6),
  aPlay(5, { visibleInGameFeed: false, value: 6.9 }),
  aPlay(4, { visibleInGameFeed: false, value: -7 }),
  aPlay(3, { type: 'Period' }),
  aPlay(2),
  aPlay(1),
].map((record) => new PlayModel(record));

function started(options: Partial<ReplayOptions>, slowmodeTimestamp?: string) {
  const replay = new Replay({ plays }, { sport, numPlays: 3, ...options });
  replay.Start(slowmodeTimestamp);
  return replay;
}

// In the first case the steps are 2, 3, 4 and 6. Play 2 opens and the period play 3 follows, each
// held for 1000 ms, then play 4 for 3600, which makes 5600 in all. Play 5 comes along with 6.
test.each<[Partial<ReplayOptions>, string]>([
  [{}, '0: 21, 1000: 321, 2000: 4321, 5600: 654321'],
  [{ sport: SportTypes.MLB }, '0: 21, 1000: 321, 2000: 4321, 7000: 654321'],
  [{ numPlays: 9, playDelayMs: 50 }, '0: , 1000: 1, 1050: 21, 1100: 321, 1150: 4321, 1200: 654321'],
  [{ numPlays: 1, ignoredPlayIds: [4, 1] }, '0: 32, 1000: 6532'],
  [{ ignoredPlayIds: [6, 4, 3, 2, 1] }, '0: 5'],
])('with %j the plays shown by time are %s', (options, expected) => {
  const replay = started(options);
  const start = Date.now();
  const shown: string[] = [];
  autorun(() => shown.push(`${Date.now() - start}: ${replay.plays.map(({ id }) => id).join('')}`));
  jest.advanceTimersByTime(60_000);
  expect(shown.join(', ')).toBe(expected);
});

// Resuming starts the wait afresh: the full second passes before play 3.
test('paused, it takes no further step', () => {
  const replay = started({});
  replay.Pause();
  jest.advanceTimersByTime(60_000);
  expect(replay.play?.id).toBe(2);
  replay.Resume();
  jest.advanceTimersByTime(1000);
  expect(replay.play?.id).toBe(3);
});

test('in slow mode it keeps to what may be shown', () => {
  const replay = started({}, secondsAgo(30));
  jest.advanceTimersByTime(60_000);
  expect(replay.plays[0].id).toBe(6);
});

// Play 2 moves to the front of the source. Cutting that list at play 2 would show all six, but the
// replay cuts the one it took at the start.
test('a play that is corrected meanwhile brings no later one along', () => {
  const source = { plays };
  const replay = new Replay(source, { sport, numPlays: 3 });
  replay.Start();
  source.plays = [plays[4], ...plays.toSpliced(4, 1)];
  expect(replay.plays.map(({ id }) => id)).toEqual([2, 1]);
});
