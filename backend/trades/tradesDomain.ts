/*
 * Answers for one trade by its number, and for the trades that a card was part of. Both read the
 * same list in Trades and keep its order.
 */
import type { CardTrade, ShopFeedItem } from '../../src/api/records/cards';
import { Cards } from '../cards/Cards';
import { pageBefore } from '../paging';
import type { Domain } from '../server/Domain';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Trades, tradeFeedItemOf } from './Trades';

function tradeRoutes(route: Route, world: World): void {
  const trades = world.of(Trades);

  route('GET /collectingtrade/:tradeId', ({ params, viewer }): { trade?: CardTrade } => {
    // Text that is no number becomes NaN, which equals no id, so the answer comes without a trade
    // instead of failing.
    const trade = trades.all.find(({ id }) => id === Number(params.tradeId));
    return { trade: trade && trades.record(trade, viewer) };
  });

  route('GET /cardtradehistory/:cardId', ({ params, query }): { history: ShopFeedItem[] } => {
    const card = world.of(Cards).asked(params.cardId);
    // Matches the card object itself, on either side.
    const past = trades.all.filter(({ from, to }) => [...from.cards, ...to.cards].includes(card));
    return { history: pageBefore(past, query.before).map(tradeFeedItemOf) };
  });
}

export const tradesDomain: Domain = { routes: [tradeRoutes] };
