/*
 * Credits purchases to the balance, acknowledges usage reports and gives newcomers an example
 * play. Purchases change the user through the world and are remembered by transaction, while the
 * reports are answered without being stored.
 */
import type { FastifyInstance } from 'fastify';
import { accountOf, sessionOf } from '../server/createRestServer';
import type { World } from '../World';

/** Purchases, usage reports and the first run. */
export function usageRoutes(app: FastifyInstance, world: World): void {
  // Kept in memory and shared by all accounts, so a transaction counts once until the backend
  // restarts.
  const credited = new Set<string>();

  app.post<{ Body: { receipt?: string; productId?: string; transactionId?: string } }>(
    '/appleinapppurchase',
    async (request) => {
      const session = sessionOf(request);
      const { receipt, productId = '', transactionId } = request.body;
      if (!receipt || !transactionId) return { success: false, message: 'That receipt is not valid.' };
      // Stores hand a purchase over again until it is finished: it counts once.
      if (!credited.has(transactionId)) {
        // The amount is read from the digits at the end of the product id: zib_500 gives 500. An
        // id that does not end in digits gives 100.
        const amount = Number(productId.match(/\d+$/)?.[0] ?? 100);
        const { virtualCurrencyBalance } = session.account.user;
        world.changeUser(session, { virtualCurrencyBalance: virtualCurrencyBalance + amount });
        // Noted after the balance has changed, so a purchase whose change throws can be handed
        // over again.
        credited.add(transactionId);
      }
      return { success: true, message: 'Thank you! Your balance is up to date.' };
    },
  );

  // These reports are acknowledged, and nothing is read from them.
  for (const path of ['/logpurchasedata', '/tracking/web', '/users/share', '/videourlsource']) {
    app.post(path, async () => ({ success: true }));
  }

  app.put('/useronboardingfavoritescomplete', async (request) => {
    accountOf(request);
    return { success: true };
  });

  app.get('/useronboardinginfo', async (request) => {
    accountOf(request);
    return { onboardingInfo: examplePlay() };
  });

  app.get('/userfavoritetopplay', async () => examplePlay());

  /** The best play of the day, with the game that a newcomer can watch again. */
  function examplePlay() {
    const plays = world.schedule.live.flatMap((match) => match.plays);
    // The sort works on the new array that flatMap made, so the matches keep the order of their
    // plays. With no live plays, play is undefined, and so are gameId and sport.
    const [play] = plays.sort((a, b) => b.value - a.value);
    return {
      play,
      gameId: play?.gameId,
      sport: play?.sport,
      replayNumPlays: 5,
      replayPlayDelayMs: 2500,
      ignoreReplayPlayIds: [],
    };
  }
}
