/*
 * Checks the row builders mostly through the ids of the rows they return, since order, grouping
 * and added rows all show there; expansion and the Empty row are compared by their fields.
 */
import dayjs from 'dayjs';
import { runInAction } from 'mobx';
import { SportTypes } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { FeedTools } from './FeedTools';

const ids = (rows: readonly { id: unknown }[]) => rows.map(({ id }) => id);
/**
 * Milliseconds from the Unix epoch, so small numbers are enough to put events in order.
 */
const at = (ms: number) => new Date(ms).toISOString();
const gameFeed = (options: object) =>
  FeedTools.AggregateItemsForGameFeed({ plays: [], posts: [], ...options });

describe('the feed of a game', () => {
  // Each id is the play's position, so the value -8 belongs to play 1 and 7.5 to play 2.
  const plays = [
    { value: 1 },
    { value: -8 },
    { value: 7.5 },
    { value: 7.4 },
    { visibleInGameFeed: true },
  ].map((play, id) => ({ id, sport: SportTypes.NBA, ...play }));
  const end = { id: 'end', type: 'Period', period: 2, visibleInGameFeed: true, kivoCreatedAt: at(30) };
  // Shares period 2 with `end` but lies 20 ms earlier, so it is listed below it.
  const start = { ...end, id: 'start', timeRemainingMinutes: 12, kivoCreatedAt: at(10) };
  const posts = (...times: number[]) => times.map((id) => ({ id, createdAt: at(id) }));
  const baseball = {
    sport: SportTypes.MLB,
    isInProgress: true,
    additionalInfo: { ephemeralInfo: { display: 'Rain' } },
  };

  // In the final game the threshold is 7.5: play 1 passes by the size of -8 and play 2 by
  // equalling the limit, while 7.4 falls short. Play 4 has no value and gets in through
  // `visibleInGameFeed`.
  test.each([
    [
      'the plays worth it, once final',
      { plays, isFinal: true, alwysShowValue: 7.5, numLatestPlays: 1 },
      [1, 2, 4],
    ],
    ['the latest plays, until then', { plays, numLatestPlays: 2 }, [0, 1, 4]],
    ['a period without plays', { plays: [end, start] }, ['end', '2_info', 'start']],
    ['no such notice among all plays', { plays: [end, start], showAll: true }, ['end', 'start']],
    [
      'posts by their time, below a play of the same instant',
      { plays: [end, start], posts: posts(31, 30, 5) },
      ['post_31', 'end', 'post_30', 'start', 'post_5'],
    ],
    [
      'countdown and packs before the game',
      { game: { isScheduled: true, dateTime: at(0) }, upsellPacks: true, posts: posts(1) },
      ['countdown', 'gamepacks', 'post_1'],
    ],
    ['the state of a baseball game', { game: baseball, showEphemeral: true }, ['game-context-item', 'Rain']],
    ['none in slow mode', { game: { ...baseball, isSlowmode: true } }, []],
    ['none in a replay', { game: baseball, isReplaying: true }, []],
  ])('lists %s', (_, options, expected) => {
    expect(ids(gameFeed(options))).toEqual(expected);
  });

  // The flags go by position: a running NBA game expands just its first row.
  test.each([
    [SportTypes.NBA, { isInProgress: true }, [true, false]],
    [SportTypes.NBA, { isFinal: true }, [false, false]],
    [SportTypes.NHL, {}, [true, true]],
    [SportTypes.NHL, { feedView: 'All', isInProgress: true }, [false, false]],
  ])('expands %s plays with %j: %j', (sport, options, expected) => {
    const rows = gameFeed({ plays: [1, 2].map((id) => ({ id, sport })), showAll: true, ...options });
    expect(rows).toMatchObject(expected.map((isExpanded) => ({ isExpanded })));
  });
});

test('days get one header each, and no records an Empty row', () => {
  // The game without a day gets no header, and games 1 and 2 share theirs.
  const games = [{ id: 0 }, { id: 1, day: 'A' }, { id: 2, day: 'A' }, { id: 3, day: 'B' }] as never[];
  expect(ids(FeedTools.AggregateGamesForDay({ games }))).toEqual([0, 'A', 1, 2, 'B', 3]);
  expect(FeedTools.AggregateGamesForDay({ games: [] })).toEqual([]);
  expect(FeedTools.AggregatePlaysForDefault({ plays: null, isLoading: true })).toEqual([
    { type: 'Empty', id: 'empty', isLoading: true },
  ]);
});

test('activity stands under its sections and stretches of time, with weeks from Sunday', () => {
  runInAction(() => {
    // A fixed Monday noon, so Sunday is both yesterday and the start of this week.
    TimeStore.now = dayjs('2025-03-24T12:00');
  });
  const times = [
    '03-24T00:05',
    '03-23T23:50',
    '03-22T12:00',
    '03-16T12:00',
    '03-15T12:00',
    '02-01T12:00',
    '01-31T12:00',
  ];
  const activities = times.map((time, id) => ({ id, bumpedAt: `2025-${time}` })) as never[];
  // The same record appears twice, and the prefix `announcement_` keeps the two ids apart.
  const rows = FeedTools.AggregateActivity({ activities, announcements: [activities[0]], notifications: [] });
  // Entries 2 and 3 are the Saturday and Sunday at the two ends of last week; entry 4, a day
  // before it, falls to This Month. Entries 5 and 6 lie on either side of the start of last month.
  expect(ids(rows).join()).toBe(
    'announcementsheader,announcement_0,Today,0,Yesterday,1,Last Week,2,3,This Month,4,Last Month,5,Earlier,6',
  );
});
