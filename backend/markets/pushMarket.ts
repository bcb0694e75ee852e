import { SocketTypes } from '../../src/constants/SharedConstants';
import type { World } from '../World';
import type { Market } from './Market';
import { priceLabelOf, stateOf } from './marketRecords';

export const futuresTopic = (futuresGroupId: number) => `futures ${futuresGroupId}`;

/** Tells whoever shows the market how it stands. Of the outcomes they hear the prices alone. */
export function pushMarket(world: World, changed: Market): void {
  const { live } = world;
  const { id, sport, game, futuresGroupId, price } = changed;
  const outcomes = changed.outcomes.map((each) => ({ id: each.id, priceLabel: priceLabelOf(changed, each) }));
  const market = { ...stateOf(world, changed), outcomes };
  const withPoint = (percent: number) => ({
    market,
    newProbabilityPoint: { t: Date.now(), pA: percent / 100 },
  });
  const forCards = withPoint(100 - price);

  live.send(SocketTypes.PredictionMarketOrder, { topic: id }, 'MarketUpdated', { market });
  live.send(SocketTypes.Market, { topic: id }, 'MarketUpdated', forCards);
  if (futuresGroupId) {
    const forRows = withPoint(price);
    live.send(SocketTypes.Market, { topic: futuresTopic(futuresGroupId) }, 'MarketUpdated', forRows);
    live.send(SocketTypes.SportMarkets, { topic: sport }, 'MarketUpdated', forRows);
  }
  if (game) live.send(SocketTypes.GameMarkets, { topic: game.id }, 'MarketUpdated', forCards);
  // Who wins is the one market of a sport's list and of the game's bar.
  if (game?.id !== id) return;
  live.send(SocketTypes.SportMarkets, { topic: sport }, 'MarketUpdated', forCards);
  live.send(SocketTypes.Game, { topic: id }, 'MarketUpdated', { market });
}
