/*
 * Answers for a stretch of games of one player or team: what can be chosen, the averages and
 * totals, and the box scores. Stats and feed both take their games from `linesOf`, so the same
 * query gives the same games in both. Players and teams share this code and are told apart by
 * whether they have a `position`. The games are read again on each request; nothing is kept here.
 */
import type {
  PlayerBoxScoreRecord,
  StatValueRecord,
  TeamBoxScoreRecord,
} from '../../src/api/records/content';
import type { PlayerRecord, StretchOption, StretchStats, TeamRecord } from '../../src/api/records/stats';
import { CareerSeasonKey, RankingEntities, StatsModes } from '../../src/constants/SharedConstants';
import type { Player, Team } from '../directory/Directory';
import { addUp } from '../games/simulator/statSheets';
import { Performances } from '../performances/Performances';
import { found } from '../server/found';
import type { Asked, Route } from '../server/Route';
import type { World } from '../World';
import { counted } from '../wording';
import { leagueOf } from './leagues';
import { measuresOf } from './measuresOf';
import type { Line } from './resultOf';
import { Seasons } from './Seasons';

type Query = Asked['query'];

/**
 * What both options routes answer with; each adds its player or team.
 */
interface Head {
  headerLabel: string;
  options: StretchOption[];
}

/** More than any season has. */
const everyGame = 100;

/**
 * `lastGames(3, 5)` gives "Last 3", "Last 5" and "All games", the last with the value 100.
 */
const lastGames = (...counts: number[]) => [
  ...counts.map((value) => ({ value, label: `Last ${value}` })),
  { value: everyGame, label: 'All games' },
];

/**
 * The values come back as `location`, and `linesOf` compares them as they are written here.
 */
const options: StretchOption[] = [
  { value: 'all', label: 'All', numGameOptions: lastGames(5, 10, 15) },
  { value: 'home', label: 'Home', numGameOptions: lastGames(3, 5) },
  { value: 'away', label: 'Away', numGameOptions: lastGames(3, 5) },
];

function statsOf(who: Player | Team, lines: readonly Line[]): StretchStats {
  if (lines.length === 0) return { firstSectionTitle: 'No such games this season' };
  // A team gets an empty position, which below stands for "not a player": it picks the team's
  // measures and the larger size.
  const position = 'position' in who ? who.position : '';
  // A measure that lists no positions is for everybody; one that does is kept only if the list has
  // this position.
  const measures = measuresOf(who.sport, position ? RankingEntities.Player : RankingEntities.Team).filter(
    ({ positions }) => positions?.includes(position) ?? true,
  );
  // Added up once. Both modes start from this sum and the number of games, so averages and totals
  // cannot disagree.
  const total = addUp(lines.map(({ tally }) => tally));
  const valuesIn = (mode: StatsModes) =>
    measures.flatMap(({ type, label, isRate, textOf }): StatValueRecord[] => {
      const value = textOf(total, lines.length, mode);
      // A rate is no sum, so it stands among the averages only. A measure without a text is left
      // out in either mode.
      return value === undefined || (isRate && mode === StatsModes.Totals)
        ? []
        : [{ type, label, value, size: position ? 'lg' : 'xl' }];
    });
  const count = (outcome: Line['outcome']) => lines.filter((line) => line.outcome === outcome).length;
  // 12 won and 6 lost give "12-6"; one tie more gives "12-6-1". Without ties there is no third
  // number.
  const record = [count('W'), count('L'), ...(count('T') ? [count('T')] : [])].join('-');
  return {
    firstSectionTitle: 'Averages',
    averageStats: valuesIn(StatsModes.Averages),
    secondSectionTitle: 'Totals',
    totalStats: valuesIn(StatsModes.Totals),
    disclaimer: `${record} in ${counted(lines.length, 'game')} of the regular season`,
  };
}

export function stretchRoutes(route: Route, world: World): void {
  const { directory } = world;
  const seasons = world.of(Seasons);
  const playerOf = (id = '') => found([...directory.players.values()], id, 'player');
  const teamOf = (id = '') => found([...directory.teams.values()], id, 'team');

  /** Only teams play at home or away. */
  const headOf = (who: Player | Team, { season }: Query): Head => ({
    headerLabel: `${'position' in who ? who.displayName : who.name} · ${season === CareerSeasonKey ? 'Career' : seasons.yearOf(season)}`,
    options: leagueOf(who.sport).conferences.length > 0 ? options : [],
  });

  /** The latest first. */
  function linesOf(
    who: Player | Team,
    { season, location = 'all', opponentTeamId, numGames }: Query,
  ): Line[] {
    const span = { sport: who.sport, season };
    // Somebody without lines in this season gets an empty list, which `statsOf` answers with a
    // title alone.
    const lines: Line[] =
      ('position' in who ? seasons.players(span) : seasons.teams(span)).of(who.id)?.lines ?? [];
    // The order matters: `numGames` counts what the filters have left, so 3 with `home` gives the
    // last three home games, not the home games among the last three. The first filter also makes
    // a new array, without which `reverse` would turn round the season's own lines. A `numGames`
    // that is missing, 0 or no number means every game.
    return lines
      .filter(({ isHome }) => location === 'all' || isHome === (location === 'home'))
      .filter(({ opponent }) => !opponentTeamId || opponent.id === Number(opponentTeamId))
      .reverse()
      .slice(0, Number(numGames) || everyGame);
  }

  // The id comes from the query here, but from the path in the routes for stats and feed.
  route('GET /playerstretch/:sport/options', ({ query }): Head & { player: PlayerRecord } => {
    const player = playerOf(query.playerId);
    return { ...headOf(player, query), player };
  });

  route('GET /teamstretch/:sport/options', ({ query }): Head & { team: TeamRecord } => {
    const team = teamOf(query.teamId);
    return { ...headOf(team, query), team };
  });

  // Adds `GET /playerstretch/:id/stats` and `GET /teamstretch/:id/stats`, which differ only in how
  // the id is looked up.
  for (const [kind, whoIs] of [
    ['player', playerOf],
    ['team', teamOf],
  ] as const) {
    route(`GET /${kind}stretch/:id/stats`, ({ params, query }): StretchStats => {
      const who = whoIs(params.id);
      return statsOf(who, linesOf(who, query));
    });
  }

  // One box score for each line, in the order of `linesOf`.
  route(
    'GET /playerstretch/:id/feed',
    ({ params, query }): { sectionTitle: string; playerBoxScores: PlayerBoxScoreRecord[] } => ({
      sectionTitle: 'Games',
      playerBoxScores: linesOf(playerOf(params.id), query).map(({ boxScoreId }) =>
        world.of(Performances).player(boxScoreId),
      ),
    }),
  );

  route(
    'GET /teamstretch/:id/feed',
    ({ params, query }): { sectionTitle: string; teamBoxScores: TeamBoxScoreRecord[] } => ({
      sectionTitle: 'Games',
      teamBoxScores: linesOf(teamOf(params.id), query).map(({ boxScoreId }) =>
        world.of(Performances).team(boxScoreId),
      ),
    }),
  );
}
