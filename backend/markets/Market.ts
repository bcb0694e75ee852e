import type { MarketOutcome } from '../../src/api/records/predictions';
import type { SportTypes } from '../../src/constants/SharedConstants';

export type Outcome = Omit<MarketOutcome, 'id' | 'priceLabel'> & { id: number };

export interface PricePoint {
  t: number;
  price: number;
}

/** A question with two answers. A share of the right one pays 1 Zib, so a price in percent is its chance too. */
export interface Market {
  readonly id: number;
  readonly sport: SportTypes;
  readonly label: string;
  readonly name: string;
  readonly outcomes: readonly [Outcome, Outcome];
  /** How it is decided, in a sentence. */
  readonly rule: string;
  readonly game?: { id: number; display: string };
  readonly futuresGroupId?: number;
  /** Of the first outcome; the second costs the rest. Once settled, what its shares have paid. */
  readonly price: number;
  /** Of `price`, oldest first. */
  readonly history: readonly PricePoint[];
  readonly isLocked: boolean;
  /** In words, once it is settled. */
  readonly result: string | null;
  /** What the made-up crowd has traded. */
  readonly crowdVolume: number;
}

export const priceOf = (market: Market, outcome: Outcome, price = market.price) =>
  outcome.id === market.outcomes[0].id ? price : 100 - price;
