/*
 * Supplies the order form and takes purchases and sales. Both POST routes bring their body into
 * one shape for `Orders.place`, where `amount` marks a purchase and `sharesPct` a sale. Their
 * success only means that the order was accepted; whether it filled is told over the order's own
 * connection.
 */
import type { SuccessAnswer } from '../../src/api/records/common';
import type { MarketOrderSettings, MarketRecord, Purchase, Sale } from '../../src/api/records/predictions';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Markets } from './Markets';
import { marketRecord } from './marketRecords';
import { largestPurchase, Orders } from './Orders';

const toBuy: MarketOrderSettings = {
  presets: [10, 50, 100].map((value) => ({ value, label: `+${value}` })),
  maxValue: largestPurchase,
  initialValue: 0,
  disclaimer: 'Paid if you are right. Zib has no cash value.',
};

/**
 * These values are percentages of the shares held, not Zib, and the form starts at selling
 * everything.
 */
const toSell: MarketOrderSettings = {
  presets: [25, 50, 100].map((value) => ({ value, label: `${value}%`, isDirectSet: true })),
  maxValue: 100,
  initialValue: 100,
  allowAcceptPriceChanges: true,
};

export function orderRoutes(route: Route, world: World): void {
  const orders = world.of(Orders);

  // Any mode other than "sell" gets the settings for buying.
  route(
    'GET /predictions/marketorder/:marketId/mode/:mode',
    ({ params }): { market: MarketRecord; settings: MarketOrderSettings } => ({
      market: marketRecord(world, world.of(Markets).asked(params.marketId)),
      settings: params.mode === 'sell' ? toSell : toBuy,
    }),
  );

  route('POST /predictions/addposition', ({ account, body }): SuccessAnswer => {
    const { marketId, outcomeId, orderInstanceId, amount, minSharesExpected: limit } = body<Purchase>();
    orders.place(account, { marketId, outcomeId, orderInstanceId, amount, limit });
    return { success: true };
  });

  route('POST /predictions/removeposition', ({ account, body }): SuccessAnswer => {
    const { marketId, outcomeId, orderInstanceId, sharesPct, ...sale } = body<Sale>();
    // The limit is the fewest Zib to accept, where a purchase has the fewest shares. With 0, no
    // drop in price can make the sale fail.
    const limit = sale.acceptAllPriceChanges ? 0 : sale.expectedVirtualCurrency;
    orders.place(account, { marketId, outcomeId, orderInstanceId, sharesPct, limit });
    return { success: true };
  });
}
