import type { PlayerRecord, TeamRecord } from '../../src/api/records/stats';
import { contains, isOfSport, mostFound } from '../search';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { embedRoutes } from './embedRoutes';

function routes(route: Route, { directory }: World): void {
  route('GET /players/sport/:sport/search', ({ params, query }): { players: PlayerRecord[] } => ({
    players: [...directory.players.values()]
      .filter(isOfSport(params.sport))
      .filter(({ teamId }) => !query.teamId || teamId === Number(query.teamId))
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
      .filter(({ name, key }) => contains(`${name} ${key}`, query.query)),
  }));
}

export const directoryDomain: Domain = { routes: [routes, embedRoutes] };
