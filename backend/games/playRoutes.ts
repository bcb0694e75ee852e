import type { FastifyInstance } from 'fastify';
import type { Play } from '../records';
import { accountOf } from '../server/createRestServer';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import type { Match } from './simulator/Match';

/** Plays, and reacting to them. */
export function playRoutes(app: FastifyInstance, world: World): void {
  const find = (playId: string): { match: Match; play: Play } => {
    const match = world.schedule.matchOfPlay(Number(playId));
    const play = match?.plays.find(({ id }) => id === Number(playId));
    if (!match || !play) throw new Refusal(404, `There is no play ${playId}`);
    return { match, play };
  };

  app.get<{ Params: { playId: string } }>('/plays/:playId', async ({ params, session }) => {
    const { play } = find(params.playId);
    return {
      play,
      advancedStats: null,
      controlInfo: null,
      pulse: null,
      emojiUsages: world.reactionsOf(session?.account, [play]),
      cardRaffle: null,
      upsellPacks: false,
      stadiumCacheKey: null,
    };
  });

  app.post<{ Params: { playId: string; emojiId: string } }>(
    '/plays/:playId/emojis/:emojiId',
    async (request) => {
      const { match, play } = find(request.params.playId);
      world.reactAs(accountOf(request), match, play, request.params.emojiId);
      return { success: true };
    },
  );
}
