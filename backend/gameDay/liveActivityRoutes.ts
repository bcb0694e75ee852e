/*
 * Tells a phone whether a game still belongs on its lock screen, and acknowledges the push tokens
 * it sends. The game comes from the schedule, and its `isOver` decides the answer. The routes that
 * take a token put it through one shared check first.
 */
import type { OpaqueRecord, SuccessAnswer } from '../../src/api/records/common';
import { Refusal } from '../server/Refusal';
import type { Asked, Route } from '../server/Route';
import type { World } from '../World';

/**
 * An absent or empty token ends the request with 400 before the route answers.
 */
function tokenIn({ body }: Pick<Asked, 'body'>, field: 'pushToken' | 'token'): string {
  const token = body<Record<string, string>>()[field];
  if (!token) throw new Refusal(400, 'The token is missing.');
  return token;
}

/** Games on the lock screen. Tokens are checked and not kept: nothing here can push to a phone. */
export function liveActivityRoutes(route: Route, { schedule }: World): void {
  const options = { needsAuth: true };

  route(
    'GET /games/:gameId/sport/:sport/liveactivity',
    ({ params }): { gameLiveActivity: OpaqueRecord | null } => {
      const { game, isOver } = schedule.asked(params);
      // A game that is over gives `null`; one that has not begun yet still gives its record.
      return { gameLiveActivity: isOver ? null : { gameId: game.id, sport: game.sport, game } };
    },
    options,
  );

  route(
    'POST /games/:gameId/sport/:sport/liveactivity',
    (asked): { endActivity: boolean } => {
      tokenIn(asked, 'pushToken');
      // An unknown game, or one of another sport, is refused with 404 in `asked`.
      return { endActivity: schedule.asked(asked.params).isOver };
    },
    options,
  );

  route(
    'DELETE /games/:gameId/sport/:sport/liveactivity',
    (asked): SuccessAnswer => {
      tokenIn(asked, 'pushToken');
      return { success: true };
    },
    options,
  );

  route(
    'PUT /user/livestartpushtoken',
    (asked): SuccessAnswer => {
      tokenIn(asked, 'token');
      return { success: true };
    },
    options,
  );
}
