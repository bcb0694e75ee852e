/*
 * Connects markets, orders and positions to the server: their routes, the topics that live
 * connections join, and what follows from a play. After each play the game's markets are pushed;
 * if the game is over, positions are settled and then the sport's futures are repriced and pushed.
 */
import type { Domain } from '../server/Domain';
import { Markets } from './Markets';
import { marketRoutes } from './marketRoutes';
import { Orders } from './Orders';
import { orderRoutes } from './orderRoutes';
import { Positions } from './Positions';
import { positionRoutes } from './positionRoutes';
import { futuresTopic, pushMarket } from './pushMarket';

export const marketsDomain: Domain = {
  routes: [marketRoutes, orderRoutes, positionRoutes],

  live: {
    GameMarkets: { topic: ({ schedule }, { query }) => schedule.asked(query).game.id },
    SportMarkets: { topic: (_world, { query }) => query.sport },
    Market: {
      // A group id takes precedence, so a connection that sends both ids follows the whole group.
      topic: (world, { query: { marketId, futuresGroupId } }) =>
        futuresGroupId
          ? futuresTopic(world.of(Markets).askedFutures(futuresGroupId).id)
          : world.of(Markets).asked(marketId).id,
    },
    PredictionMarketOrder: {
      topic: (world, { query }) => world.of(Markets).asked(query.marketId).id,
      onJoined(world, { query, account }) {
        // The order may have filled while its connection was down.
        if (account) world.of(Orders).tellIfFilled(account, query.orderInstanceId);
      },
      receive: {
        // The connection's account can be null, while the positions code uses undefined for
        // nobody.
        GetExpectedPayout: (world, { account }, request) =>
          world.of(Orders).quote(account ?? undefined, request),
      },
    },
  },

  start(world) {
    const markets = world.of(Markets);
    world.schedule.events.on('played', ({ id, sport }) => {
      const match = world.schedule.numbered(id);
      for (const market of markets.ofGame(match)) pushMarket(world, market);
      // Payouts wait for the end of a game. `settle` then goes through all open positions whose
      // market has a result, not just this game's.
      if (!match.isOver) return;
      world.of(Positions).settle();
      for (const market of markets.futures.get(sport)?.reprice() ?? []) pushMarket(world, market);
    });
  },
};
