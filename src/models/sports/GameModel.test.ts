/*
 * Checks how a game reads under a delay, how SlowmodeStore keeps delays by day and how GameStore
 * shares its models. Timers are fake, so an age such as 10 seconds is exact. The stores are shared
 * and carry their content from test to test, so a test that depends on a delay sets it first.
 */
import dayjs from 'dayjs';
import { autorun, runInAction } from 'mobx';
import type { GameRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { TimeStore } from '@/core/stores/TimeStore';
import { GameModel } from './GameModel';
import { GameStore } from './GameStore';
import { SlowmodeStore } from './SlowmodeStore';

jest.useFakeTimers();
const { InProgress, Final, Scheduled } = GameStatuses;
const sport = SportTypes.NBA;
const day = '2025-11-27';
const createGame = (fields: Partial<GameRecord> = {}) => new GameModel({ id: 1, sport, ...fields });
const secondsAgo = (seconds: number) => TimeStore.NowSeconds.subtract(seconds, 'second').toISOString();

it('replaces empty values of the first record, and takes later ones as they come', () => {
  // Both counts are 0, but only `numTimeoutsTotal` turns into its default, null. `seriesWins` has
  // no default, and the constructor sets it to null only when it is not a number, so a real 0
  // stays.
  const game = createGame({ numTimeoutsTotal: 0, seriesWins: 0, hosts: undefined, activityCount: 7 });
  expect(game).toMatchObject({
    numTimeoutsTotal: null,
    seriesWins: 0,
    seriesLosses: null,
    hosts: [],
    display: {},
  });
  // An update does not lower `activityCount`: 3 leaves the 7 in place. `SetActivityCount` is the
  // way down.
  game.update({ numTimeoutsTotal: 0, activityCount: 3 });
  expect(game).toMatchObject({ numTimeoutsTotal: 0, activityCount: 7 });
});

// Missing team ids both read as null and so are equal, which makes the game an event of its own.
test.each([
  [{}, true],
  [{ homeTeamId: 4, awayTeamId: 4 }, true],
  [{ homeTeamId: 4, awayTeamId: 5 }, false],
])('a game with the teams %j is an event of its own: %s', (teams, isManaged) => {
  expect(createGame(teams).isManaged).toBe(isManaged);
});

// With a delay of 30 s, an end 10 s ago is later than the shown instant, so the game is still
// delayed; an end 40 s ago has been seen. An unknown end counts as unseen.
test.each<[string, number, Partial<GameRecord>, boolean]>([
  ['live', 30, { status: InProgress }, true],
  ['live, without a delay', 0, { status: InProgress }, false],
  ['just finished', 30, { status: Final, gameEndDateTime: secondsAgo(10) }, true],
  ['finished for longer than the delay', 30, { status: Final, gameEndDateTime: secondsAgo(40) }, false],
  ['finished at an unknown time', 30, { status: Final }, true],
  ['not begun', 30, { status: Scheduled }, false],
])('a game that is %s, with a delay of %i s', (_, seconds, fields, isSlowmode) => {
  SlowmodeStore.SetSlowmode({ day, gameId: 1, sport, seconds });
  const game = createGame(fields);
  expect(game.isSlowmode).toBe(isSlowmode);
  // The timestamp depends on the delay alone, so it is set even for a game that has not begun,
  // where `isSlowmode` is false.
  expect(game.slowmodeTimestamp).toBe(seconds ? secondsAgo(seconds) : null);
});

it('redraws every second only what is shown late', () => {
  const count = { late: 0, live: 0 };
  SlowmodeStore.SetSlowmode({ day, gameId: 1, sport, seconds: 30 });
  const [late, live] = [createGame({ id: 1, status: InProgress }), createGame({ id: 2, status: InProgress })];
  // Each autorun runs once at the start. The tick changes the late timestamp, for a second run,
  // while the live one stays null and causes none.
  const stops = [
    autorun(() => late.slowmodeTimestamp && count.late++),
    autorun(() => live.slowmodeTimestamp ?? count.live++),
  ];
  runInAction(() => {
    TimeStore.nowSeconds = dayjs().add(1, 'second');
  });
  expect(count).toEqual({ late: 2, live: 1 });
  // Running autoruns would go on reacting to the shared stores in later tests.
  for (const stop of stops) stop();
});

it('forgets the delays of the day before with the first one of a new day', () => {
  const delayOf = (gameId: number) => SlowmodeStore.GetSlowmodeSeconds({ gameId, sport });
  SlowmodeStore.SetSlowmode({ day, gameId: 1, sport, seconds: 30 });
  // Without a day the delay is not taken: game 2 stays at null and the last delay at 30.
  SlowmodeStore.SetSlowmode({ day: null, gameId: 2, sport, seconds: 60 });
  expect([delayOf(1), delayOf(2), SlowmodeStore.lastSlowmodeSeconds]).toEqual([30, null, 30]);
  SlowmodeStore.SetSlowmode({ day: '2025-11-28', gameId: 2, sport, seconds: 10 });
  SlowmodeStore.SetSlowmode({ day: '2025-11-28', gameId: 3, sport, seconds: 20 });
  // Null takes the delay off game 3, yet `lastSlowmodeSeconds` still remembers its 20.
  SlowmodeStore.SetSlowmode({ day: '2025-11-28', gameId: 3, sport, seconds: null });
  expect([delayOf(1), delayOf(2), delayOf(3), SlowmodeStore.lastSlowmodeSeconds]).toEqual([
    null,
    10,
    null,
    20,
  ]);
});

it.each([
  ['2025-11-28T11:59:00Z', true],
  ['2025-11-28T12:01:00Z', false],
])('at %s a delay of the 27th counts without its game: %s', (now, isDelayed) => {
  jest.setSystemTime(new Date(now));
  // Game 77 is never loaded, so there is no model to ask and `SlowmodeStore.GetIsNew` decides.
  SlowmodeStore.SetSlowmode({ day, gameId: 77, sport, seconds: 30 });
  expect(GameStore.GetIsDelayed({ gameId: 77, sport })).toBe(isDelayed);
  expect(GameStore.GetDelayed(sport)).toEqual(isDelayed ? [{ gameId: '77', sport }] : []);
});

it('shares one model of each game, and tells who asked for it when it arrives', () => {
  const seen: unknown[] = [];
  // The lookup is tracked even while it finds nothing, hence the first undefined and the run again
  // on arrival.
  const stop = autorun(() => seen.push(GameStore.GetGame({ sport, gameId: 1 })?.status));
  GameStore.AddGames({ games: [{ id: 1, sport, status: Scheduled }] });
  const game = GameStore.GetGame({ sport, gameId: 1 });
  GameStore.AddGames({
    games: [
      { id: 1, sport, status: InProgress },
      { id: 1, sport: SportTypes.NHL },
    ],
  });
  // The NHL game with the same number must not touch this model, and '1' must find the same one as
  // 1.
  expect(GameStore.GetGame({ sport, gameId: '1' })).toBe(game);
  expect(seen).toEqual([undefined, Scheduled, InProgress]);
  stop();
});

it('moves a host who is added again to the end', () => {
  const game = createGame({ hosts: [{ id: 1 }, { id: 2 }] });
  game.addHost({ id: 1 }, { isPending: true });
  expect(game.hosts).toEqual([{ id: 2 }, { id: 1, isActive: true, isPending: true }]);
});
