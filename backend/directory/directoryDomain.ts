/*
 * Answers the searches for players and teams of a sport. Both take the directory's full list, put
 * it in order, and narrow it by sport, by the games named in the query and by text. Only players
 * are then cut to `mostFound` and dressed with team, game and averages. The routes for link cards
 * are joined to the same domain at the end.
 */
import { sortBy } from 'es-toolkit';
import type { PlayerRecord, TeamRecord } from '../../src/api/records/stats';
import { draftablePlayers } from '../contests/draftablePlayers';
import { Passes } from '../passes/Passes';
import { contains, isOfSport, mostFound } from '../search';
import { seasonAverages } from '../seasons/seasonAverages';
import type { Domain } from '../server/Domain';
import type { Asked, Route } from '../server/Route';
import type { World } from '../World';
import type { Player, Team } from './Directory';
import { embedRoutes } from './embedRoutes';

type Searcher = Pick<Asked, 'query' | 'viewer'>;

/**
 * Ids are read as runs of digits from `gameId` and `gameIds` together, so '[12,13]' gives 12 and
 * 13. Without a digit `gamesOf` is undefined and `playsIn` lets everybody through; with ids that
 * match no game it is an empty list, and nobody is found.
 */
function routes(route: Route, world: World): void {
  const { directory, schedule } = world;

  /** Those of the games that a search names in which a team plays. */
  const gamesOf = (teamId: number, { gameId, gameIds }: Asked['query']) =>
    [gameId, gameIds]
      .join()
      .match(/\d+/g)
      ?.flatMap((id) => schedule.match(Number(id))?.game ?? [])
      .filter((game) => game.homeTeamId === teamId || game.awayTeamId === teamId);

  /** Where a search names games, it finds only who plays in them. */
  const playsIn = (teamId: number, query: Asked['query']) => gamesOf(teamId, query)?.length !== 0;

  /** The search "defaultOwned" begins with those whose pass the viewer holds. */
  function inOrder<Who extends Player | Team>(all: Iterable<Who>, { query, viewer }: Searcher): Who[] {
    if (query.searchType !== 'defaultOwned') return [...all];
    const passes = world.of(Passes);
    // Holders' picks get 0 and the rest 1, and within each group the directory's order stays.
    return sortBy([...all], [(who) => (passes.find(viewer, who, Number(query.season)) ? 0 : 1)]);
  }

  route('GET /players/sport/:sport/search', ({ params, query, viewer }): { players: PlayerRecord[] } => {
    // A contest has its own choice of players, so none of the filters below apply to it.
    if (query.contestId) return { players: draftablePlayers(world, query) };
    // Averages come only with a digit in `gameIds`; '[]' or a lone `gameId` brings none. They are
    // prepared once for the sport, then asked for by player.
    const averagesOf = /\d/.test(query.gameIds ?? '') ? seasonAverages(world, params.sport) : undefined;
    // Ordering comes before the cut, or a player whose pass is held could fall outside the first
    // `mostFound`. The details come after it, so they are worked out just for those who are
    // returned.
    const players = inOrder(directory.players.values(), { query, viewer })
      .filter(isOfSport(params.sport))
      .filter(({ teamId }) => !query.teamId || teamId === Number(query.teamId))
      .filter(({ teamId }) => playsIn(teamId, query))
      .filter(({ position }) => !query.position || position === query.position)
      .filter(({ displayName }) => contains(displayName, query.query))
      .slice(0, mostFound)
      .map((player) => {
        const team = directory.teams.get(player.teamId);
        const details = [{ text: `${player.position} · ${team?.name}`, type: 'label' }];
        const games = gamesOf(player.teamId, query);
        // A team may play twice in a day: what is still open is of more interest.
        const game = games?.find(({ gameEndDateTime }) => !gameEndDateTime) ?? games?.[0];
        return { ...player, team, details, gameId: game?.id, seasonAverages: averagesOf?.(player.id) };
      });
    return { players };
  });

  // Unlike players, teams are not cut to a number, and the text may also match the key.
  route('GET /teams/sport/:sport/search', ({ params, query, viewer }): { teams: TeamRecord[] } => ({
    teams: inOrder(directory.teams.values(), { query, viewer })
      .filter(isOfSport(params.sport))
      .filter(({ id }) => playsIn(id, query))
      .filter(({ name, key }) => contains(`${name} ${key}`, query.query)),
  }));
}

export const directoryDomain: Domain = { routes: [routes, embedRoutes] };
