/*
 * Prices orders on prediction markets and carries them out. `quote` and `place` share the private
 * `price`, so an order is worked out by the same rules as its quote, but at the price of the
 * moment; `limit` guards against a move in between. A filled order is stored under its instance id
 * and then announced through `tellIfFilled`, which also answers a repeat of the same order without
 * trading again.
 */
import type { Id } from '../../src/api/records/common';
import type { OrderQuote, OrderRecord, QuoteRequest } from '../../src/api/records/predictions';
import { SocketTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { found } from '../server/found';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { priceOf } from './Market';
import { Markets } from './Markets';
import { priceLabelOf } from './marketRecords';
import { purchaseOf, saleOf } from './Position';
import { Positions } from './Positions';
import { positionRecord, zib } from './positionRecords';
import { pushMarket } from './pushMarket';

/**
 * In Zib, for a single order.
 */
export const largestPurchase = 10_000;

/**
 * An order has either `amount`, to buy, or `sharesPct`, to cash out that percentage of what is
 * held. If both are given, `amount` decides.
 */
interface Order extends Partial<QuoteRequest> {
  orderInstanceId?: string;
  /** The least that it may pay. */
  limit?: number;
}

/** Quotes and fills. What is wrong with an order is refused at once; how it ended comes on its live connection. */
export class Orders {
  /** By instance id. None fills twice: only this protects a retry after a lost reply. */
  private readonly filled = new PerAccount(() => new Map<string | undefined, OrderRecord>());
  private readonly world: World;

  constructor(world: World) {
    this.world = world;
  }

  quote(account: Account | undefined, request: Partial<QuoteRequest>): OrderQuote {
    // An empty form is worth 0 and gets no error, so the market is not even looked up.
    if (!request.amount && !request.sharesPct) return { expectedPayout: 0 };
    const { payout, warningMessage } = this.price(account, request);
    return { expectedPayout: payout, warningMessage };
  }

  place(account: Account, order: Order): void {
    const { orderInstanceId, limit } = order;
    if (!account.user.predictionsEnabled) throw new Refusal(403, 'Predictions are not open to your account.');
    if (!orderInstanceId || typeof limit !== 'number') throw new Refusal(400, 'That order is incomplete.');
    // Must come before pricing: a retry has to get its stored answer even if the market has since
    // moved or locked. Nothing is awaited from here to the storing of the record, so two requests
    // with one id cannot interleave.
    if (this.tellIfFilled(account, orderInstanceId)) return;

    const { market, outcome, trade, payout, warningMessage } = this.price(account, order);
    if (warningMessage) throw new Refusal(400, warningMessage);
    // `payout` is in shares for a purchase and in Zib for a sale, and `limit` is read the same
    // way. This failure is sent but not stored, so the same instance id may be tried again.
    if (payout < limit) {
      this.tell(account, orderInstanceId, {
        success: false,
        error: 'The price has moved. Please try again.',
      });
      return;
    }
    const position = this.world.of(Positions).trade(account, market, outcome, trade);
    const price = { label: 'Price', display: priceLabelOf(market, outcome) };
    // A trade is seen from the account's side: a purchase has positive shares and a negative
    // value, hence the minus sign.
    const details =
      trade.shares > 0
        ? [zib('Paid', -trade.value), price, zib('To pay', payout, 'green')]
        : [{ label: 'Cashed out', display: `${order.sharesPct}%` }, price, zib('Received', payout, 'green')];
    // Stored only after the trade has gone through, so an error thrown there leaves the id free
    // for another try.
    this.filled
      .of(account)
      .set(orderInstanceId, { success: true, details, updatedOutcome: positionRecord(position) });
    this.tellIfFilled(account, orderInstanceId);
    pushMarket(this.world, market);
  }

  tellIfFilled(account: Account, orderInstanceId: string | undefined): boolean {
    const order = this.filled.of(account).get(orderInstanceId);
    if (order) this.tell(account, orderInstanceId, order);
    return order !== undefined;
  }

  private tell(account: Account, orderInstanceId: Id | undefined, order: OrderRecord): void {
    // Reaches only the account's connections that were opened for this very order.
    this.world.live.send(
      SocketTypes.PredictionMarketOrder,
      { only: (each) => each.account === account && each.query.orderInstanceId === orderInstanceId },
      'OrderUpdated',
      { order },
    );
  }

  private price(
    account: Account | undefined,
    { marketId, outcomeId, amount, sharesPct }: Partial<QuoteRequest>,
  ) {
    const market = this.world.of(Markets).asked(marketId);
    const outcome = found(market.outcomes, String(outcomeId), 'outcome');
    const isPurchase = amount != null;
    const size = amount ?? sharesPct ?? 0;
    // Whole numbers only: 1 to 10,000 for a purchase, 1 to 100 percent for a sale.
    if (!Number.isInteger(size) || size < 1 || size > (isPurchase ? largestPurchase : 100)) {
      throw new Refusal(400, 'That is no amount to trade.');
    }
    const price = priceOf(market, outcome);
    const held = isPurchase ? 0 : (this.world.of(Positions).held(account, market, outcome)?.shares ?? 0);
    // Shares are sold whole: half of 7 is rounded to 4, while 40% of a single share comes to 0.
    const trade = isPurchase ? purchaseOf(size, price) : saleOf(Math.round((held * size) / 100), price);
    const payout = market.isLocked ? 0 : isPurchase ? trade.shares : trade.value;
    const hindrance = market.isLocked ? 'This market is locked.' : 'That is too little to cash out.';
    // A payout of 0 is what signals a hindrance. `quote` passes it on as a warning, but `place`
    // refuses the order because of it.
    return { market, outcome, trade, payout, warningMessage: payout ? null : hindrance };
  }
}
