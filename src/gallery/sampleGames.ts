/*
 * Builds one game for each state that the views draw differently, and exports them as pairs of
 * label and model. The helper game fills in a running match between the two teams of a sport, and
 * each entry overrides what makes its state; drive does the same for football. The tournament is
 * written out by hand, since it has no sides. Plain records become GameModels at the end, and two
 * more use DelayedGame to show slow mode.
 */
import dayjs from 'dayjs';
import { range } from 'es-toolkit';
import type { GameDisplay, GameRecord } from '@/api/records/content';
import type { TeamRecord } from '@/api/records/stats';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { GameModel } from '@/models/sports/GameModel';

const { NBA, NFL, MLB, Soccer, Golf } = SportTypes;

/**
 * A tuple, so the position matters: key, name, colour.
 */
type Side = [key: string, name: string, color: string];

/** Teams whose crests the backend draws. */
const matchups = {
  [NBA]: [
    ['ALD', 'Herons', '#1d6fa5'],
    ['MRL', 'Foxes', '#d96b1f'],
  ],
  [NFL]: [
    ['CDR', 'Lumberjacks', '#2f6b34'],
    ['RWT', 'Bulls', '#8c1c1c'],
  ],
  [MLB]: [
    ['EMR', 'Kites', '#cf4a4a'],
    ['ALD', 'Anchors', '#0f4c81'],
  ],
  [Soccer]: [
    ['ALD', 'Athletic', '#0b6e99'],
    ['BRK', 'Rovers', '#b3202c'],
  ],
} satisfies Record<string, [Side, Side]>;

/**
 * The same two ids serve in each sport, so possessionTeamId can name a side without looking up the
 * match.
 */
const AwayId = 1;
const HomeId = 2;

/**
 * The avatar is derived from sport and key, joined and lowercased, so a changed key also asks for
 * another picture.
 */
function team(sport: SportTypes, id: number, [key, name, primaryColorKivo]: Side): TeamRecord {
  return { id, sport, key, abbr: key, name, primaryColorKivo, avatar: `${sport}${key}`.toLowerCase() };
}

/**
 * Takes only sports that have a matchup, which leaves Golf out. The start is 19:30 of the current
 * day in local time, so a game counts as today's whenever the gallery is opened. Fields come last
 * and win even when they are undefined or null: that is how the canceled game loses its time and
 * the one-sided game its home team.
 */
function game(sport: keyof typeof matchups, display: GameDisplay, fields?: Partial<GameRecord>): GameRecord {
  // The away side is first in each matchup, as in score and in the order of the ids.
  const [away, home] = matchups[sport];
  return {
    id: 1,
    sport,
    status: GameStatuses.InProgress,
    dateTime: dayjs().hour(19).minute(30).toISOString(),
    awayTeamId: AwayId,
    homeTeamId: HomeId,
    awayTeamKey: away[0],
    homeTeamKey: home[0],
    awayTeam: team(sport, AwayId, away),
    homeTeam: team(sport, HomeId, home),
    channel: 'KSN',
    viewCount: 12_400,
    impressionCount: 98_100,
    value: '7.8',
    display,
    ...fields,
  };
}

/**
 * Away comes first: score(104, 112) is a home win. The displays take strings, hence the
 * conversion.
 */
const score = (away: number, home: number) => ({
  awayScoreDisplay: String(away),
  homeScoreDisplay: String(home),
});
const records = { awayAuxDisplay: '31-12', homeAuxDisplay: '27-16' };

/**
 * Without scores in the display; the entries that use it add the teams' records or a text instead.
 */
const scheduled = { status: GameStatuses.Scheduled, pointSpread: -5.5, activityCount: 48 };
const final = { status: GameStatuses.Final };
/**
 * The loser is marked by hand and must fit the score: 104 is the away side's, so isAwayLoss. Used
 * both for a plain final and for slow mode after the end.
 */
const homeWin = { primary: 'Final', ...score(104, 112), isAwayLoss: true, auxDisplay: 'MRL leads 3-2' };

/**
 * Has a name of its own because two entries need it: the live game, and the slow mode one, which
 * adds a context to a copy.
 */
const live = game(
  NBA,
  { primary: '5:07', secondary: '3rd', ...score(78, 66), ...records, awayBonusDisplay: 'BONUS' },
  {
    awayTimeoutsLeft: 4,
    homeTimeoutsLeft: 2,
    possessionTeamId: HomeId,
    activeRun: { away: 12, home: 2, timeElapsedDisplay: 'in 3:41' },
  },
);

/**
 * Makes a football record whose parts agree with each other. With a down the context reads '1st &
 * 10', a fixed text that fits the drives here, which pass down 1; without one, as between drives,
 * it is null. The urgentPossession flag is given once and lands both on the record and in
 * additionalInfo.
 */
const drive = (possessionTeamId: number, additionalInfo: GameRecord['additionalInfo']) =>
  game(
    NFL,
    { primary: '11:42', secondary: '2nd', ...score(10, 7) },
    {
      possessionTeamId,
      urgentPossession: additionalInfo?.urgentPossession,
      awayTimeoutsLeft: 3,
      homeTimeoutsLeft: 2,
      context: additionalInfo?.down ? '1st & 10' : null,
      additionalInfo: { showContextDisplay: true, distanceToGo: 10, ...additionalInfo },
    },
  );

/**
 * Takes any number of minutes as strings, since stoppage time such as "45+2'" is no number. One
 * scorer with two goals is one entry with two minutes.
 */
const scorer = (playerId: number, name: string, ...minutes: string[]) => ({ playerId, name, minutes });

/** Delayed without touching the user's own slow mode settings. */
class DelayedGame extends GameModel {
  /**
   * Overrides the getter for these samples alone, so the other games in the gallery stay live.
   */
  override get isSlowmode() {
    return true;
  }
}

const recordsByState: Record<string, GameRecord> = {
  'scheduled today': game(NBA, records, scheduled),
  'scheduled later, an event': game(
    NBA,
    { auxDisplay: 'Best of 7' },
    { ...scheduled, isEvent: true, dateTime: dayjs().add(3, 'days').hour(20).minute(0).toISOString() },
  ),
  live,
  'clutch time, with momentum': game(
    NBA,
    { primary: '24.3', secondary: '4th', ...score(108, 109), isClutchTime: true },
    {
      isEvent: true,
      homeTimeoutsLeft: 1,
      possessionTeamId: AwayId,
      additionalInfo: {
        height: 32,
        hideXAxis: true,
        momentum: range(41).map((step) => ({ x: step / 40, y: Math.sin(step / 3) })),
      },
    },
  ),
  'final, won at home': game(NBA, { ...homeWin, ...records }, final),
  'final, won away': game(NFL, { primary: 'Final/OT', ...score(27, 24), isHomeLoss: true }, final),
  'canceled, without a time': game(
    MLB,
    { primary: 'Canceled' },
    { status: GameStatuses.Canceled, dateTime: undefined },
  ),
  'one-sided': game(NBA, {}, { ...scheduled, pointSpread: null, homeTeamId: null, homeTeam: undefined }),
  'football, home team on the ball': drive(HomeId, {
    down: 1,
    yardsToEndzone: 75,
    yardlineTerritory: 'RWT',
    yardline: 25,
  }),
  'football, red zone': drive(AwayId, {
    down: 1,
    yardsToEndzone: 14,
    yardlineTerritory: 'RWT',
    yardline: 14,
    urgentPossession: true,
  }),
  'football, between drives': drive(AwayId, { description: 'Touchdown Lumberjacks' }),
  baseball: game(
    MLB,
    { primary: 'Bot 7', tertiary: '2 outs', ...score(3, 4) },
    { contextInfo: { balls: 2, strikes: 1, outs: 2, runners: { 1: 11, 3: 12 } } },
  ),
  'soccer, unreliable': game(
    Soccer,
    { primary: 'Final', ...score(3, 3), isHomeLoss: true },
    {
      ...final,
      isDataUnreliable: true,
      scorers: {
        goals: {
          away: [
            { ...scorer(1, 'Okafor', "12'", "45+2'"), playerBoxScoreId: 1 },
            scorer(2, 'Chen-Reyes', "88'"),
          ],
          home: [scorer(3, 'Lindqvist', "31'"), scorer(4, 'Abara', "64'"), scorer(5, 'Moreau', "90+4'")],
        },
        redCards: { away: [], home: [scorer(6, 'Tanaka', "71'")] },
        shootoutDisplay: '4-3 on penalties',
      },
    },
  ),
  tournament: {
    id: 1,
    sport: Golf,
    status: GameStatuses.InProgress,
    isTournament: true,
    dateTime: '2025-04-10T12:00:00Z',
    day: '2025-04-13',
    viewCount: 5300,
    display: { primary: 'Round 3' },
    metadata: {
      title: 'Port Alder Invitational',
      subtitleFragments: ['Heron Point Links', 'Port Alder'],
      additionalInfos: ['Par 72', '7,420 yards', '$12M purse'],
    },
  },
};

/** One game in each state that its views tell apart. */
export const sampleGames: [state: string, game: GameModel][] = [
  ...Object.entries(recordsByState).map(([state, record]): [string, GameModel] => [
    state,
    new GameModel(record),
  ]),
  ['slow mode', new DelayedGame({ ...live, context: 'Timeout Foxes' })],
  ['slow mode, after the end', new DelayedGame(game(NBA, homeWin, final))],
];
