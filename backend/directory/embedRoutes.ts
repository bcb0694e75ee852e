/*
 * Answers for the cards that stand in for links to a player or a team. Both routes find their
 * subject by id and let `inSeason` add the season and, where there are any, the rankings. The
 * sport in the path is not read.
 */
import type { PlayerRecord, TeamRecord } from '../../src/api/records/stats';
import { SportTypeDisplay } from '../../src/constants/sports/SportDisplay';
import { Seasons } from '../seasons/Seasons';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';
import type { Player, Team } from './Directory';

/** Players and teams as the cards of links show them. */
export function embedRoutes(route: Route, world: World): void {
  const { players, teams } = world.directory;
  const seasons = world.of(Seasons);

  /** A link may name a season that was never played here. */
  function inSeason(who: Player | Team, asked: string | undefined) {
    // A missing season or one that is no number becomes NaN, and the first of `seasons.years` is
    // taken instead.
    const season = Number(asked) || seasons.years[0];
    // A year outside the list is still named in the answer, but has no rankings, and `rankingsOf`
    // is not asked for it.
    const rankings = seasons.years.includes(season) ? seasons.rankingsOf(who, season) : undefined;
    return { season, seasonLabel: String(season), rankings };
  }

  route(
    'GET /players/embedinfo/:playerId/sport/:sport',
    ({ params, query }): { player: PlayerRecord; team?: TeamRecord } => {
      const player = found(players.values(), params.playerId, 'player');
      return {
        player: {
          ...player,
          ...inSeason(player, query.season),
          detailDisplay: player.position,
        },
        team: teams.get(player.teamId),
      };
    },
  );

  route('GET /team/embedinfo/:teamId/sport/:sport', ({ params, query }): { team: TeamRecord } => {
    const team = found(teams.values(), params.teamId, 'team');
    // A sport without a display entry leaves the card without this line.
    const detailDisplay = SportTypeDisplay[team.sport]?.label;
    return { team: { ...team, ...inSeason(team, query.season), detailDisplay } };
  });
}
