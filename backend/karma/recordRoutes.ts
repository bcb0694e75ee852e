/*
 * Serves the boards and personal lists of what people have achieved: polls won, games watched,
 * upvotes, and high places in games and days. The entries come from Records, and the helpers here
 * group, count and order them for the answer. Boards leave out people whom the viewer may not see,
 * through mayBeSeen, while a personal list first passes viewer and asked id to ownerFor and reads
 * only what that returns.
 */
import { groupBy, orderBy } from 'es-toolkit';
import type {
  GameViewsActiveInfo,
  LeaderboardPage,
  RankedDayRecord,
  SeasonPollWins,
  TeamPollRecord,
  TeamViewsRecord,
  WinLossRecord,
} from '../../src/api/records/achievements';
import type { MenuOptionRecord } from '../../src/api/records/common';
import type { RankedGame } from '../../src/api/records/games';
import { SeasonTypes } from '../../src/constants/SharedConstants';
import { SportTypeDisplay } from '../../src/constants/sports/SportDisplay';
import { pageAfter } from '../paging';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { dayWithYear } from '../wording';
import type { KarmaEntry } from './KarmaEntry';
import { isWin, Records } from './Records';
import { type Score, standingOf, standingsOf, sumsOf } from './standingsOf';
import { activeViewsOf, viewsByTeam } from './viewing';

/**
 * The handler of ranked days tests for 'rank' and 'amount'; 'latest' is what any other value, or
 * none, comes down to.
 */
const sortOptions = [
  { value: 'latest', label: 'Latest' },
  { value: 'rank', label: 'Best rank' },
  { value: 'amount', label: 'Most karma' },
];

/**
 * Makes sumsOf count instead of add: entries of 10, 30 and 50 give a person 3, not 90.
 */
const oneEach = (scores: readonly Score[]) => scores.map(({ account }) => ({ account, amount: 1 }));

/**
 * Whatever isWin turns down counts as a loss, so a pick that is still open must not be passed in.
 */
function recordOf(picks: readonly KarmaEntry[]): WinLossRecord {
  const wins = picks.filter(isWin).length;
  return { wins, losses: picks.length - wins };
}

function teamRecordsOf(picks: readonly KarmaEntry[]): TeamPollRecord[] {
  // Picks without a team gather under the key 'undefined', and that group yields no record.
  const records = Object.values(groupBy(picks, ({ pick }) => String(pick?.team?.id))).flatMap((ofTeam) => {
    const team = ofTeam[0].pick?.team;
    return team ? [{ teamId: team.id, team, sport: team.sport, ...recordOf(ofTeam) }] : [];
  });
  // With equal wins, fewer losses come first: 5 to 2 stands above 5 to 4.
  return orderBy(records, ['wins', 'losses'], ['desc', 'asc']);
}

function seasonWinsOf(wins: readonly KarmaEntry[]): SeasonPollWins[] {
  const occasions = wins.flatMap(({ occasion }) => occasion ?? []);
  const seasons = groupBy(occasions, ({ sport, season, seasonType }) => [sport, season, seasonType].join());
  // The single 'desc' holds for both keys: the newest season first, and within it the group with
  // the most wins.
  const ordered = orderBy(
    Object.values(seasons),
    [([{ season }]) => season, ({ length }) => length],
    ['desc'],
  );
  // A group is an array, read here as an object: its first occasion stands for the rest, which
  // share sport, season and season type.
  return ordered.map(({ 0: { sport, season, seasonType }, length }) => ({
    sport,
    season,
    seasonType,
    label: `${SportTypeDisplay[sport]?.label}\n${season}`,
    detail: seasonType === SeasonTypes.Postseason ? 'Playoffs' : 'Season',
    winsDisplay: length === 1 ? '1 win' : `${length} wins`,
  }));
}

function leaderboardRoutes(route: Route, world: World): void {
  const records = world.of(Records);

  function serve(path: `/${string}`, description: string, scoresOf: (sport?: string) => readonly Score[]) {
    route(`GET ${path}`, ({ query, viewer }): LeaderboardPage => {
      // Summing first means that mayBeSeen is asked once for a person, not once for an entry.
      // Filtering before standingsOf gives out the places, so that hiding somebody leaves no gap
      // in the ranks.
      const shown = sumsOf(scoresOf(query.sport)).filter(({ account }) => records.mayBeSeen(account, viewer));
      const board = standingsOf(shown);
      // Looked up on the whole board, not the page, so the viewer's rank is known wherever they
      // stand. Without a viewer, or a score of theirs, rank and karma stay undefined.
      const own = standingOf(board, viewer);
      const info = { description, rank: own?.rank, karma: own?.amount, score: own?.amount };
      return { users: pageAfter(board, query.before), info };
    });
  }

  serve('/pollleaderboard', 'Most polls won', (sport) =>
    oneEach(records.picks(undefined, sport).filter(isWin)),
  );
  serve('/gameviewleaderboard', 'Most games watched live', (sport) =>
    oneEach(records.views(undefined, sport)),
  );
  // These scores keep their amounts, which are added up. The sport in the query has no effect
  // here, nor on the board of ranked days.
  serve('/upvoteleaderboard', 'Most upvotes on comments', () => records.upvotes());
  serve('/getuserrankeddaysleaderboard', 'Most days among the top 100', () => oneEach(records.rankedDays()));
}

export function recordRoutes(route: Route, world: World): void {
  const records = world.of(Records);
  leaderboardRoutes(route, world);

  route(
    'GET /user/:userId/pollrecords',
    ({
      params,
      query,
      viewer,
    }): {
      pollRecords: TeamPollRecord[];
      overallRecord: WinLossRecord;
      overallWins: number;
      allPollWinRecords: SeasonPollWins[];
    } => {
      const picks = records.picks(records.ownerFor(viewer, params.userId), query.sport);
      // The record covers picks on teams only, the overall wins cover all picks: with 4 wins, one
      // of them on no team, the record says 3 and overallWins 4.
      const onTeams = picks.filter(({ pick }) => pick?.team);
      return {
        pollRecords: teamRecordsOf(onTeams),
        overallRecord: recordOf(onTeams),
        overallWins: recordOf(picks).wins,
        allPollWinRecords: seasonWinsOf(picks.filter(isWin)),
      };
    },
  );

  route(
    'GET /user/:userId/gameviews',
    ({ params, query, viewer }): { gameViews: TeamViewsRecord[]; overallGameViews: number } => {
      // A game counts for both of its teams, so the numbers by team can add up to more than the
      // overall one.
      const views = records.views(records.ownerFor(viewer, params.userId), query.sport);
      return { gameViews: viewsByTeam(views), overallGameViews: views.length };
    },
  );

  route(
    'GET /user/:userId/gameviewsactiveinfo',
    ({ params, query, viewer }): { viewsActiveInfo: GameViewsActiveInfo } => ({
      viewsActiveInfo: activeViewsOf(
        world,
        records.views(records.ownerFor(viewer, params.userId), query.sport),
      ),
    }),
  );

  route(
    'GET /rankedgames/:userId',
    ({
      params,
      query: { before },
      viewer,
    }): { games: RankedGame[]; description: string; instructions: string } => {
      const games = records
        .rankedGames(records.ownerFor(viewer, params.userId))
        .flatMap(({ rank, amount, entries }) => {
          // The entries of a placing belong to the same game, so the first can speak for them.
          const [{ gameId, occasion }] = entries;
          if (!gameId || !occasion) return [];
          // Teams are kept with the away side first. Archived golf has none, which leaves both
          // undefined.
          const [awayTeam, homeTeam] = occasion.teams;
          // The latest entry dates the game, so a late upvote moves it up the list. The same value
          // is the cursor for the next page.
          const addedAt = new Date(Math.max(...entries.map(({ time }) => time))).toISOString();
          return [{ gameId, sport: occasion.sport, rank, amount, label: '@', awayTeam, homeTeam, addedAt }];
        });
      // ISO times in UTC sort as text. The comparison is strict, so that the last row of one page
      // does not open the next.
      const older = games.filter(({ addedAt }) => !before || addedAt < before);
      return {
        games: pageAfter(orderBy(older, ['addedAt'], ['desc']), undefined),
        description: 'No ranked games yet',
        instructions: "Finish in the top 10 of a game's karma.",
      };
    },
  );

  route(
    'GET /rankeddays/:userId',
    ({
      params,
      query: { start, sort },
      viewer,
    }): {
      days: RankedDayRecord[];
      description: string;
      instructions: string;
      sortOptions: MenuOptionRecord[];
    } => {
      const days = records
        .rankedDays(records.ownerFor(viewer, params.userId))
        .map(({ rank, amount, entries: [{ day }] }) => ({
          id: day,
          day,
          rank,
          amount,
          label: dayWithYear.format(new Date(day)),
        }));
      // Both keys run downwards, so the rank is negated: -2 comes before -5. For the latest first,
      // the first key is 0 throughout and the day decides, as it does between equals.
      const sorted = orderBy(
        days,
        [({ rank, amount }) => (sort === 'rank' ? -rank : sort === 'amount' ? amount : 0), 'day'],
        ['desc'],
      );
      // The cursor is the number of rows already fetched, which works in whichever order the days
      // were sorted.
      return {
        days: pageAfter(sorted, start),
        description: 'No ranked days yet',
        instructions: "Finish in the top 100 of a day's karma.",
        sortOptions,
      };
    },
  );
}
