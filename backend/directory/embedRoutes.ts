import { sortBy } from 'es-toolkit';
import type { EntityRankings, PlayerRecord, TeamRecord } from '../../src/api/records/stats';
import { SportTypeDisplay } from '../../src/constants/SportDisplay';
import { Random } from '../Random';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';

interface Entity {
  id: number;
  sport: string;
}

/** No season has been played here: each span has an order that is drawn by lot, the same every time. */
function rankingsOf(entity: Entity, all: Iterable<Entity>, season: number): EntityRankings {
  const rivals = [...all].filter(({ sport }) => sport === entity.sport);
  const place = (lot: number) => {
    const random = new Random(lot);
    const drawn = rivals.map(({ id }) => ({ id, lot: random.between(0, 1_000_000) }));
    return sortBy(drawn, ['lot']).findIndex(({ id }) => id === entity.id) + 1;
  };
  return { tertiaryRanking: place(7), secondaryRanking: place(30), primaryRanking: place(season) };
}

/** Players and teams as the cards of links show them. */
export function embedRoutes(route: Route, { directory: { players, teams }, schedule }: World): void {
  function inSeason(entity: Entity, all: Iterable<Entity>, asked: string | undefined) {
    const season =
      Number(asked) || Number(schedule.gamesToday(entity.sport)[0]?.season) || new Date().getFullYear();
    return { season, seasonLabel: String(season), rankings: rankingsOf(entity, all, season) };
  }

  route(
    'GET /players/embedinfo/:playerId/sport/:sport',
    ({ params, query }): { player: PlayerRecord; team?: TeamRecord } => {
      const player = found(players.values(), params.playerId, 'player');
      return {
        player: {
          ...player,
          ...inSeason(player, players.values(), query.season),
          detailDisplay: player.position,
        },
        team: teams.get(player.teamId),
      };
    },
  );

  route('GET /team/embedinfo/:teamId/sport/:sport', ({ params, query }): { team: TeamRecord } => {
    const team = found(teams.values(), params.teamId, 'team');
    const detailDisplay = SportTypeDisplay[team.sport]?.label;
    return { team: { ...team, ...inSeason(team, teams.values(), query.season), detailDisplay } };
  });
}
