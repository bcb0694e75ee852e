/*
 * Checks how a poll's counts, cards and lock follow picks, the clock and a delayed game. Timers
 * are fake, so time moves when a test writes `TimeStore.nowSeconds`. The last test fills the
 * shared GameStore and SlowmodeStore, and what it puts there outlives it.
 */
import dayjs from 'dayjs';
import { runInAction } from 'mobx';
import type { PollRecord } from '@/api/records/polls';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { GameStore } from '@/models/sports/GameStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { PollModel } from './PollModel';

jest.useFakeTimers();
/**
 * A function, so that each poll starts from its own array with the counts 3 and 0.
 */
const options = () => [
  { id: 1, label: 'A', count: 3 },
  { id: 2, label: 'B', count: 0 },
];
const createPoll = (fields: Partial<PollRecord> = {}) =>
  new PollModel({ id: 12, options: options(), ...fields });
const pick = (pollOptionId: number | null) => (pollOptionId === null ? null : { pollOptionId });

// The columns are the previous pick, the next pick, the increment and the counts expected for
// options 1 and 2. From 1 to 2, option 2 goes 0 + 1 = 1 and option 1 goes 3 - 1 = 2. Picking 1
// again gives 3 + 1 - 1 = 3, and a count stops at 0 instead of reaching -1.
test.each<[string, number | null, number | null, number, number[]]>([
  ['the first pick', null, 2, 1, [3, 1]],
  ['another pick', 1, 2, 1, [2, 1]],
  ['the same pick', 1, 1, 1, [3, 0]],
  ['a pick taken back', 1, null, -1, [2, 0]],
  ['a pick taken back that was never counted', 2, null, -1, [3, 0]],
  ['an unknown option', null, 9, 1, [3, 0]],
])('counts %s', (_, previous, next, increment, counts) => {
  const poll = createPoll();
  poll.onResponse({ response: pick(next), previousResponse: pick(previous), increment });
  expect(poll.options.map(({ count }) => count)).toEqual(counts);
  expect(poll).toMatchObject({ response: pick(next), total: counts[0] + counts[1] });
});

it('puts cards on a pick and takes them off', () => {
  const poll = createPoll();
  const ids = () => poll.appliedPassInfos?.map(({ pollId, userPassId }) => `${pollId}:${userPassId}`);
  poll.onPassesApply({ userPassIds: [4, 9] });
  expect(ids()).toEqual(['12:4', '12:9']);
  poll.onPassesApply({ userPassIds: [4], isClear: true });
  expect(ids()).toEqual(['12:9']);
  // An update leaves the cards as they are, because it drops `appliedPassInfos` from its source.
  poll.update({ options: options() });
  expect(ids()).toEqual(['12:9']);
  // An empty list together with `isClear` means all cards, not none.
  poll.onPassesApply({ userPassIds: [], isClear: true });
  expect(ids()).toEqual([]);
});

it('locks when its time has passed', () => {
  // The lock needs a time strictly later than `locksAt`, so at that very second the poll is still
  // open.
  const locksAt = TimeStore.NowSeconds.toISOString();
  const isLocked = () => [createPoll({ locksAt }), createPoll()].map((poll) => poll.isLocked);
  expect(isLocked()).toEqual([false, false]);
  runInAction(() => {
    TimeStore.nowSeconds = dayjs(locksAt).add(1, 'second');
  });
  expect(isLocked()).toEqual([true, false]);
});

it('closes for who sees a game late when slow mode has come to that', () => {
  const sport = SportTypes.NBA;
  const secondsAgo = (seconds: number) => TimeStore.NowSeconds.subtract(seconds, 'second').toISOString();
  // With a delay of 30 s, a lock 10 s ago lies after the shown instant and is kept back, along
  // with the results. One 31 s ago has been seen.
  GameStore.AddGames({ games: [{ id: 1, sport, status: GameStatuses.InProgress }] });
  SlowmodeStore.SetSlowmode({ day: 'today', gameId: 1, sport, seconds: 30 });
  const seen = (ago: number) => {
    const { isLocked, canViewResults } = createPoll({
      sport,
      locksAt: secondsAgo(ago),
      canViewResults: true,
    });
    return [isLocked, canViewResults];
  };
  expect([10, 31].map(seen)).toEqual([
    [false, false],
    [true, true],
  ]);
});
