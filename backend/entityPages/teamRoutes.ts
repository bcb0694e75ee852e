/*
 * Serves the header, season feed, plays, roster and list of games of a team's page. Games come
 * from one helper that joins results with today's schedule, while the standing is read from the
 * season's table and charts and averages from its figures. The season mostly travels as the text
 * of the query; seasonOf turns it into a year or the career key where the code has to tell these
 * apart.
 */
import { compact, groupBy, mapValues, orderBy, round, uniq } from 'es-toolkit';
import type { GameRecord } from '../../src/api/records/content';
import type {
  BarChartRecord,
  ConferenceStats,
  PlayerRecord,
  RosterInfo,
  SeasonOption,
  TeamRecord,
  TeamStatsInfo,
  UserPassInfo,
} from '../../src/api/records/stats';
import { CareerSeasonKey, SeasonTypes } from '../../src/constants/SharedConstants';
import { withTeamInfo } from '../directory/bios';
import type { Player, Team } from '../directory/Directory';
import { statLine } from '../games/simulator/statSheets';
import type { Figures } from '../seasons/Figures';
import { leagueOf } from '../seasons/leagues';
import { Seasons } from '../seasons/Seasons';
import { recordText, type Standing } from '../seasons/tableOf';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { ordinal } from '../wording';
import { barsOf } from './barsOf';
import { headOf } from './headOf';
import { seasonOf, teamCardOf } from './statsCards';
import { type Plays, playsOf, takesPart } from './views';

interface TeamPage {
  team: TeamRecord;
  seasonInfo: SeasonOption[];
  userPassInfo: UserPassInfo;
}

interface TeamFeed {
  games: GameRecord[];
  statsInfo?: TeamStatsInfo;
  statsInfoByConference?: ConferenceStats<TeamStatsInfo>[];
  diffData?: BarChartRecord;
}

const gamesPerPage = 10;

/** Only football has sides of a team: they are those of its stats. */
function rosterInfoOf(sport: string, players: readonly Player[]): RosterInfo | undefined {
  // A league whose stats name no category has no sides, and the answer then goes without this
  // info.
  const stats = leagueOf(sport).sheet.filter(({ category }) => category);
  if (stats.length === 0) return undefined;
  // A position belongs to the category of the first stat that lists it. One that no stat lists
  // falls to the first category, so no player is lost.
  const sideOf = ({ position }: Player) =>
    stats.find(({ positions }) => positions?.includes(position))?.category ?? stats[0].category ?? '';
  // Built from the players at hand, so a side without players is missing, and a position shared by
  // several is listed once.
  const categoryToPositions = mapValues(groupBy(players, sideOf), (side) =>
    uniq(side.map(({ position }) => position)),
  );
  return { categories: Object.keys(categoryToPositions), categoryToPositions };
}

/** "16.1 pts, 4 reb, 3.4 ast" */
function averagesText({ id, sport }: Player, figures: Figures<Player>): string {
  const own = figures.of(id);
  if (!own) return 'No games played';
  const { sheet, decimals } = leagueOf(sport);
  // Sums are divided by the player's own games and rounded as the league does: 161 points in 10
  // games give 16.1.
  return statLine(
    sheet,
    mapValues(own.total, (sum = 0) => round(sum / own.lines.length, decimals)),
  );
}

export function teamRoutes(route: Route, world: World): void {
  const { directory, schedule } = world;
  const seasons = world.of(Seasons);
  const asked = ({ teamId }: { teamId: string }) => found(directory.teams.values(), teamId, 'team');

  /** "12-6 · 2nd in East North": the place in the table that a press on it opens. */
  function standingText({ id, sport }: Team, season?: string): string {
    const table = seasons.table({ sport, season });
    const own = table.find(({ team }) => team.id === id);
    // A team that is not in the table or has not played yet gets an empty text.
    if (!own?.lines.length) return '';
    const tableName = ({ conference, division }: Standing) => compact([conference, division]).join(' ');
    // Filtering keeps the table's order, so the index within the group is the place: fifth in the
    // whole table but second of East North gives "2nd in East North".
    const place = table.filter((each) => tableName(each) === tableName(own)).indexOf(own) + 1;
    const record = recordText(own.lines);
    // Over all seasons, or without a conference, a place would mean little, so only the record is
    // shown.
    return own.conference && season !== CareerSeasonKey
      ? `${record} · ${ordinal(place)} in ${tableName(own)}`
      : record;
  }

  /** Newest first, with today's in the current season. */
  function gamesOf({ id, sport }: Team, season?: string): GameRecord[] {
    const ended = seasons.results({ sport, season, seasonType: SeasonTypes.All }).map(({ game }) => game);
    const today = seasons.yearOf(season) === seasons.years[0] ? schedule.gamesToday(sport) : [];
    // A game that has ended today can be in both lists. uniq compares by reference, so it drops
    // the second only because both hold the same object.
    const games = uniq([...ended, ...today]).filter((game) => takesPart({ game }, id));
    return orderBy(games, ['dateTime'], ['desc']);
  }

  function chartOf({ id, sport }: Team, season?: string): BarChartRecord | undefined {
    const lines = seasons.teams({ sport, season, seasonType: SeasonTypes.All }).of(id)?.lines;
    // A win by 94 to 88 gives 6, a defeat a negative bar, and a missing score counts as 0.
    const margins =
      lines && barsOf('Margin', lines, ({ tally: { scored = 0, allowed = 0 } }) => scored - allowed);
    return margins && { title: 'Recent margins', data: [margins] };
  }

  route('GET /teams/:teamId/sport/:sport', ({ params, query: { season }, viewer }): TeamPage => {
    const team = asked(params);
    // The fields go into the team's record; the rest, seasonInfo and userPassInfo, goes beside it.
    const { fields, ...head } = headOf(world, team, season, viewer);
    return {
      ...head,
      team: { ...withTeamInfo(team), ...fields, detailDisplay: standingText(team, season) },
    };
  });

  route('GET /teams/:teamId/sport/:sport/seasonfeed', ({ params, query: { season, before } }): TeamFeed => {
    const team = asked(params);
    // A league without conferences gets no stats card at all.
    const hasStats = leagueOf(team.sport).conferences.length > 0;
    // Only games strictly earlier than the cursor follow, so the last one of the page before is
    // not repeated. The chart goes with each page, the card only with the first.
    return {
      games: gamesOf(team, season)
        .filter(({ dateTime }) => !before || (dateTime ?? '') < before)
        .slice(0, gamesPerPage),
      ...(hasStats && !before && teamCardOf(seasons, team, seasonOf(seasons, season))),
      diffData: chartOf(team, season),
    };
  });

  route('GET /teams/:teamId/sport/:sport/plays/:view', ({ params, query, viewer }): Plays => {
    const team = asked(params);
    // Plays of retired players belong to the team's past games, so those players have to be among
    // the ones looked for.
    const players = directory.rosterOf(team, { withRetired: true });
    return playsOf(world, team, players, { ...query, view: params.view }, viewer);
  });

  route(
    'GET /teams/:teamId/sport/:sport/players',
    ({ params, query }): { players: PlayerRecord[]; info?: RosterInfo } => {
      const team = asked(params);
      const season = seasonOf(seasons, query.season);
      const isFormer = season !== seasons.years[0] && season !== CareerSeasonKey;
      // An earlier year has the former roster, the current one today's, and all seasons today's
      // with the retired players added.
      const players = isFormer
        ? directory.formerRosterOf(team)
        : directory.rosterOf(team, { withRetired: season === CareerSeasonKey });
      const figures = seasons.players({ sport: team.sport, season: query.season });
      // An empty jersey becomes undefined, which JSON leaves out of the answer.
      return {
        players: players.map((player) => ({
          ...player,
          jersey: player.jersey || undefined,
          details: [{ text: averagesText(player, figures) }],
        })),
        info: rosterInfoOf(team.sport, players),
      };
    },
  );

  route('GET /teamgames/:teamId/sport/:sport', ({ params, query }): { games: GameRecord[] } => {
    const team = asked(params);
    // Covers all seasons. The opponent is whichever side is not this team; without an
    // opponentTeamId in the query each game stays.
    const games = gamesOf(team, CareerSeasonKey).filter(({ homeTeamId, awayTeamId }) => {
      const opponentId = homeTeamId === team.id ? awayTeamId : homeTeamId;
      return !query.opponentTeamId || opponentId === Number(query.opponentTeamId);
    });
    return { games };
  });
}
