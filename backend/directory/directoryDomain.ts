import type { PlayerRecord, TeamRecord } from '../../src/api/records/stats';
import { contains, isOfSport, mostFound } from '../search';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { embedRoutes } from './embedRoutes';

function routes(route: Route, { directory, schedule }: World): void {
  /** Where a search names games, it finds only who plays in them. */
  const playsIn = (teamId: number, { gameId, gameIds }: { gameId?: string; gameIds?: string }) => {
    const ids = [gameId, gameIds].join().match(/\d+/g);
    const games = ids?.map((id) => schedule.match(Number(id))?.game);
    return games?.some((game) => game?.homeTeamId === teamId || game?.awayTeamId === teamId) ?? true;
  };

  route('GET /players/sport/:sport/search', ({ params, query }): { players: PlayerRecord[] } => ({
    players: [...directory.players.values()]
      .filter(isOfSport(params.sport))
      .filter(({ teamId }) => !query.teamId || teamId === Number(query.teamId))
      .filter(({ teamId }) => playsIn(teamId, query))
      .filter(({ position }) => !query.position || position === query.position)
      .filter(({ displayName }) => contains(displayName, query.query))
      .slice(0, mostFound)
      .map((player) => {
        const team = directory.teams.get(player.teamId);
        return { ...player, team, details: [{ text: `${player.position} · ${team?.name}`, type: 'label' }] };
      }),
  }));

  route('GET /teams/sport/:sport/search', ({ params, query }): { teams: TeamRecord[] } => ({
    teams: [...directory.teams.values()]
      .filter(isOfSport(params.sport))
      .filter(({ id }) => playsIn(id, query))
      .filter(({ name, key }) => contains(`${name} ${key}`, query.query)),
  }));
}

export const directoryDomain: Domain = { routes: [routes, embedRoutes] };
