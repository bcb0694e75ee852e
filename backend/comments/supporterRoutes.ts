/*
 * Shows which side a viewer has taken in a game's chat and lets an account pick one; both routes
 * find the game through world.schedule and leave the picks to Supporters.
 */
import type { RefusableAnswer } from '../../src/api/records/common';
import type { TeamSelectInfo } from '../../src/api/records/games';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Supporters } from './Supporters';

/** Picking a side in a game's chat. */
export function supporterRoutes(route: Route, world: World): void {
  const supporters = world.of(Supporters);

  route('GET /games/:gameId/sport/:sport/teamselect', ({ params, viewer }): { info: TeamSelectInfo } => ({
    info: supporters.infoOf(viewer, world.schedule.asked(params).game),
  }));

  route('POST /games/:gameId/sport/:sport/teamselect', ({ params, account, body }): RefusableAnswer => {
    const { game, isOver } = world.schedule.asked(params);
    // A missing or non-numeric teamId turns into NaN, which equals no id, so it ends in the same
    // refusal as a team from another game.
    const team = [game.awayTeam, game.homeTeam].find(
      ({ id }) => id === Number(body<{ teamId: number }>().teamId),
    );
    if (!team) return { success: false, message: 'That team is not in this game.' };
    if (isOver) return { success: false, message: 'This game is over.' };
    supporters.pick(account, game, team);
    return { success: true };
  });
}
