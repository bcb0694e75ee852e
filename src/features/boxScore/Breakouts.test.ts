/*
 * Checks how Breakouts moves between the whole game and single periods: by choice, after a failed
 * or late answer, on a refresh and after a gap. Each test gets its own instance and its own mocked
 * request from `create`, and compares the main choice together with its stat values.
 */
import type { PeriodStats } from '@/api/records/boxScores';
import { ToastStore } from '@/core/stores/ToastStore';
import { Breakouts } from './Breakouts';

const line = (value: number) => [{ type: 'pts', label: 'PTS', value }];
/**
 * One period is a number and the other a string, so choosing 2 or '1' finds its period only if ids
 * are compared across types.
 */
const periods: PeriodStats[] = [
  { period: 1, statValues: line(7), scoreCard: { defaultMode: 'first' } },
  { period: '2', statValues: line(11) },
];

function create() {
  const fetch = jest.fn(async () => ({ breakouts: periods }));
  const breakouts = new Breakouts(fetch);
  // A function, because `breakoutInfo` is replaced at each change and has to be read anew.
  const shown = () => [breakouts.breakoutInfo.breakout, breakouts.breakoutInfo.statValues];
  return { fetch, breakouts, shown };
}

test('the periods are asked for once, and a choice made meanwhile is ignored', async () => {
  const { fetch, breakouts, shown } = create();
  // The first call marks the request as running before it first waits, so the second returns at
  // once.
  await Promise.all([breakouts.Choose({ breakout: 2 }), breakouts.Choose({ breakout: 1 })]);
  expect(shown()).toEqual([2, line(11)]);
  // An unknown period gives an empty list; null is kept for the whole game.
  await breakouts.Choose({ breakout: 3 });
  expect(shown()).toEqual([3, []]);
  await breakouts.Choose({ breakout: 'all' });
  expect(shown()).toEqual(['all', null]);
  expect(fetch).toHaveBeenCalledTimes(1);
});

test('a failed request is told and takes the choice back, so that it can be made again', async () => {
  const toast = jest.spyOn(ToastStore, 'Error').mockImplementation();
  const { fetch, breakouts, shown } = create();
  // Fails one call; the next choice gets the usual answer.
  fetch.mockRejectedValueOnce(new Error('Offline'));
  await breakouts.Choose({ breakout: 2 });
  expect([shown(), toast.mock.calls.length]).toEqual([['all', null], 1]);
  await breakouts.Choose({ breakout: 2 });
  expect(shown()).toEqual([2, line(11)]);
});

test("the score card's round is that of the comments, but not of the stat line", async () => {
  const { breakouts, shown } = create();
  await breakouts.Choose({ scoreCardBreakout: '1' });
  expect([shown(), breakouts.period, breakouts.scoreCard]).toEqual([
    ['all', null],
    '1',
    periods[0].scoreCard,
  ]);
});

test('a refresh goes back to the whole game, also past an answer that is still under way', async () => {
  const { breakouts, shown } = create();
  const choice = breakouts.Choose({ breakout: 1 });
  // Reset replaces the info that the request was waiting under, so its answer no longer matches
  // and is dropped.
  breakouts.Reset();
  await choice;
  expect([shown(), breakouts.breakoutInfo.breakouts]).toEqual([['all', null], null]);
});

test.each([
  ['comes with the page', [{ period: 1, statValues: line(9) }], 9],
  ['is asked for', undefined, 7],
])('after a gap the chosen period stays, with what %s', async (_, sent, value) => {
  const { breakouts, shown } = create();
  // Starts from 5, so the expected 9 or 7 cannot be a leftover.
  breakouts.Take({ breakouts: [{ period: 1, statValues: line(5) }] });
  await breakouts.Choose({ breakout: 1 });
  await breakouts.CatchUp({ breakouts: sent });
  expect(shown()).toEqual([1, line(value)]);
});

test('periods that came with the box score keep the choice until a refresh has brought new ones', async () => {
  const { fetch, breakouts, shown } = create();
  const page = { breakouts: periods, defaultBreakout: periods[1] };
  breakouts.Take(page);
  await breakouts.Choose({ breakout: 1 });
  // Changes nothing, as the periods are known. Reset then merely marks them outdated, and the next
  // Take starts again from the default, '2'.
  breakouts.Take(page);
  breakouts.Reset();
  expect(shown()).toEqual([1, line(7)]);
  breakouts.Take(page);
  expect(shown()).toEqual(['2', line(11)]);
  expect(fetch).not.toHaveBeenCalled();
});
