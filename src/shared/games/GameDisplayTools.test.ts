/*
 * Pins the texts, the sorting and the grouping of `GameDisplayTools` with tables of cases. `game`
 * builds a scheduled NBA game and lets a row override its fields, and `at` dates it against a
 * clock frozen for the whole run, so that texts which depend on the day stay the same whenever the
 * tests run.
 */
import { range } from 'es-toolkit';
import type { GameRecord } from '@/api/records/content';
import { FollowTypes, GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { GameDisplayTools } from './GameDisplayTools';

const { Scheduled, InProgress, Final, Canceled, Postponed } = GameStatuses;
const { NBA, NHL, Golf } = SportTypes;

/**
 * Built in local time and written as UTC, so 19:30 reads back as 7:30 PM in whatever zone the
 * tests run.
 */
const at = (day: number, hour = 19) => new Date(2025, 0, day, hour, 30).toISOString();
// 9:30 on Sunday 5 January: `at(5)` is later today and `at(6)` is Monday.
jest.useFakeTimers({ now: new Date(at(5, 9)) });

const game = (fields: Partial<GameRecord>): GameRecord => ({
  id: 1,
  sport: NBA,
  status: Scheduled,
  awayTeamId: 1,
  awayTeamKey: 'BOS',
  homeTeamId: 2,
  homeTeamKey: 'LAL',
  ...fields,
});

const display = { primary: 'Bot 7', secondary: '2nd', tertiary: '2 outs' };

test.each([
  [
    'today',
    { dateTime: at(5) },
    {
      primary: '7:30 PM',
      secondary: null,
      date: 'LAL by 5.5',
      time: 'KSN\nLAL by 5.5',
      detailType: 'secondary',
    },
  ],
  ['tomorrow', { dateTime: at(6) }, { secondary: 'Mon', date: 'Jan 6, 2025', detailType: 'default' }],
  ['without a time', {}, { primary: 'TBD', date: null, day: null, time: null }],
  ['delayed', { dateTime: at(5), contextInfo: { statusLabel: 'Rain' } }, { primary: 'Rain' }],
  ['live', { status: InProgress, display }, { ...display, date: 'KSN' }],
  ['over', { status: Final, dateTime: at(4) }, { date: 'Jan 4, 2025', day: 'Sat, Jan 4' }],
  ['canceled without a time', { status: Canceled }, { date: null, day: null }],
])('the texts of a game %s', (_, fields, texts) => {
  // The row's fields come last, so they can replace the spread and the channel.
  const shown = game({ pointSpread: -5.5, channel: 'KSN', ...fields });
  // `toMatchObject` compares just the fields a row names.
  expect(GameDisplayTools.GetTimeDisplay(shown, { showDay: true })).toMatchObject(texts);
});

// Without a named team, a positive spread favours the away side and zero the home side. In the
// third row the override's 0 counts as none, so the game's own '3' stands. In the fourth the 7 is
// used and the named team ignored.
test.each([
  [{ pointSpread: 3 }, {}, 'BOS -3.0'],
  [{ pointSpread: 0 }, {}, 'LAL 0.0'],
  [{ pointSpread: '3', spreadTeamId: '2' }, { pointSpread: 0 }, 'LAL -3.0'],
  [{ pointSpread: 3, spreadTeamId: 2 }, { pointSpread: 7, ignoreSpreadTeamId: true }, 'BOS -7.0'],
  [{}, {}, null],
])('the spread %j with %j reads %s', (fields, override, text) => {
  expect(GameDisplayTools.GetPointSpreadDisplay(game(fields), false, override)).toBe(text);
});

// The margin is home minus away. A home team favoured by 3.5 covers when it wins by 5 but not by
// 2. In the third row the away team wins by exactly its 3 points, so nobody covers, and the sign
// of the spread does not matter once a team is named.
test.each([
  [2, 3.5, 5, 2],
  [2, 3.5, 2, 1],
  [1, -3, -3, null],
  [null, 3, -2, 2],
])('team %s by %d, home margin %i: team %s covers', (spreadTeamId, pointSpread, margin, covering) => {
  const scores = { awayTeamScore: 100, homeTeamScore: 100 + margin };
  expect(GameDisplayTools.GetCoveringTeamId(game({ spreadTeamId, pointSpread, ...scores }))).toBe(covering);
});

test.each([
  [NBA, 0, 45, 45.3, '45.3'],
  [NBA, 0, 45, null, '45.0'],
  [NBA, 5, 7, 7.2, '5:07'],
  [NHL, 0, 5, 5.1, ':05'],
])(
  'the %s clock at %i:%i (%s) reads %s',
  (sport, timeRemainingMinutes, timeRemainingSeconds, clockDecimal, text) => {
    expect(
      GameDisplayTools.GetClockDisplay({ sport, timeRemainingMinutes, timeRemainingSeconds, clockDecimal }),
    ).toBe(text);
  },
);

// Both lists stand in the expected order. Priority 0 counts as none and falls behind 5, ids 9 and
// 10 must compare as numbers, and among finished games the later one leads.
test.each<[string, Partial<GameRecord>[]]>([
  [
    'games',
    [
      { status: Final, homeTeamId: 9 },
      { status: InProgress, priority: 5, dateTime: at(6) },
      { status: InProgress, priority: 0, dateTime: at(4) },
      { status: InProgress, dateTime: at(5) },
      { status: Scheduled, priority: 1, id: 9 },
      { status: Scheduled, priority: 1, id: 10 },
      { status: Canceled, dateTime: at(5) },
      { status: Final, dateTime: at(4) },
      { status: Postponed, priority: 1 },
    ],
  ],
  [
    'tournaments',
    [
      { sport: Golf, status: Final, priority: 2 },
      { sport: Golf, priority: 1 },
    ],
  ],
])('the order of %s', (_, order) => {
  const following = [{ type: FollowTypes.Team, entityId: 9, sport: NBA }];
  const games = order.map(game);
  // Reversed first, since a stable sort would leave an already ordered list as it is even if the
  // comparator found nothing but ties.
  expect([...games].reverse().sort((a, b) => GameDisplayTools.SortGames(a, b, following))).toEqual(games);
});

// Four wins decide a series of seven and three a series of five.
test.each([
  [Final, 7, 4, 2, 'BOS wins 4-2'],
  [Final, 7, 3, 2, 'BOS leads 3-2'],
  [Final, 5, 3, 1, 'BOS wins 3-1'],
  [Scheduled, 7, 2, 2, 'Tied 2-2'],
  [Scheduled, 7, null, null, 'BOS'],
  [InProgress, 7, 3, 2, null],
])('%s in a series of %i at %s-%s reads %s', (status, seriesTotalGames, seriesWins, seriesLosses, text) => {
  const series = { seriesLeader: 'BOS', seriesTotalGames, seriesWins, seriesLosses };
  expect(GameDisplayTools.GetAuxDisplay(game({ status, ...series }))).toBe(text);
});

test('each team sees the series from its side', () => {
  const series = game({ seriesLeader: 'BOS', seriesWins: 3, seriesLosses: 1 });
  expect(['BOS', 'LAL'].map((team) => GameDisplayTools.GetSeriesDisplay(series, team))).toEqual([
    '(3-1)',
    '(1-3)',
  ]);
});

// Before a drag two columns remain, so the last 3 of 11 games appear only after one.
test.each([
  [4, false, [2, 2]],
  [6, false, [3, 3]],
  [11, false, [4, 4]],
  [11, true, [4, 4, 3]],
])('%i games, dragged: %s, make the columns %j', (total, hasDragged, sizes) => {
  const chunks = GameDisplayTools.GetGamesItemChunks({ games: range(total), total, hasDragged });
  expect(chunks.map(({ length }) => length)).toEqual(sizes);
});
