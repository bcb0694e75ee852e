import { sumBy } from 'es-toolkit';
import type { Account } from '../accounts/Account';
import { counted } from '../wording';
import { type Market, type Outcome, priceOf } from './Market';

/** Zib and shares, each as it comes to the holder or leaves them. */
export interface Trade {
  value: number;
  shares: number;
}

interface Entry extends Trade {
  t: number;
  display: string;
}

export const purchaseOf = (amount: number, price: number): Trade => ({
  value: -amount,
  shares: Math.floor((amount * 100) / price),
});

export const saleOf = (shares: number, price: number): Trade => ({
  value: Math.floor((shares * price) / 100),
  shares: -shares,
});

/** What somebody holds of one outcome. Its tickets and the profit chart are all added up from its entries. */
export class Position {
  readonly id: number;
  readonly account: Account;
  readonly market: Market;
  readonly outcome: Outcome;
  /** Oldest first. */
  readonly entries: Entry[] = [];
  /** It was held to the end. */
  isSettled = false;

  constructor(id: number, account: Account, market: Market, outcome: Outcome) {
    this.id = id;
    this.account = account;
    this.market = market;
    this.outcome = outcome;
  }

  get shares() {
    return sumBy(this.entries, ({ shares }) => shares);
  }

  get isOpen() {
    return this.shares > 0;
  }

  get paid() {
    return sumBy(this.entries, ({ value }) => Math.max(0, -value));
  }

  get received() {
    return sumBy(this.entries, ({ value }) => Math.max(0, value));
  }

  /** What all its shares would bring now. */
  get worth() {
    return saleOf(this.shares, priceOf(this.market, this.outcome)).value;
  }

  get changedAt() {
    return this.entries[this.entries.length - 1].t;
  }

  trade(trade: Trade, t = Date.now()): void {
    const verb = trade.shares > 0 ? 'Bought' : 'Cashed out';
    this.entries.push({ ...trade, t, display: `${verb} ${counted(Math.abs(trade.shares), 'share')}` });
  }

  /** Gives the payout. */
  settle(t = Date.now()): number {
    const { worth, shares, market } = this;
    this.entries.push({ value: worth, shares: -shares, t, display: `Settled: ${market.result}` });
    this.isSettled = true;
    return worth;
  }

  /** At each of these times, with the shares at the price of then. */
  profitsAt(times: readonly number[]): number[] {
    const { history } = this.market;
    return times.map((time) => {
      const entries = this.entries.filter(({ t }) => t <= time);
      const { price } = history.findLast(({ t }) => t <= time) ?? history[0];
      const shares = sumBy(entries, (entry) => entry.shares);
      const held = saleOf(shares, priceOf(this.market, this.outcome, price));
      return sumBy([...entries, held], ({ value }) => value);
    });
  }
}
