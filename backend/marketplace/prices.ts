/*
 * Derives a usual price from a lot's card or pass, rounds it to a ladder of price steps, and takes
 * from it both the fans' random prices and the bounds that a requested price must meet. As these
 * all go through `usualPriceOf`, a change there moves them together.
 */
import type { IncrementRange } from '../../src/api/records/marketplace';
import { worthOf } from '../cards/Card';
import type { Random } from '../Random';
import { Refusal } from '../server/Refusal';
import { withCommas } from '../wording';
import { isSerial, type Lot } from './Lot';

const lowestPrice = 5;
const highestPrice = 100_000;

export const priceSteps: IncrementRange[] = [
  { value: 50, increment: 1 },
  { value: 200, increment: 5 },
  { value: 1000, increment: 10 },
  { value: 5000, increment: 50 },
  { value: highestPrice, increment: 250 },
];

/**
 * Each `value` is an exclusive upper bound and the rows must ascend: 199 steps by 5, 200 by 10. At
 * the highest price no row matches, hence the fallback.
 */
export const stepAt = (price: number) => priceSteps.find(({ value }) => value > price)?.increment ?? 250;

/**
 * 203 becomes 200, and 2 becomes the lowest price, 5.
 */
export const onStep = (price: number) =>
  Math.max(lowestPrice, Math.round(price / stepAt(price)) * stepAt(price));

/** What collectors tend to pay. */
export function usualPriceOf(lot: Lot): number {
  if (lot.card) return onStep(lowestPrice + 3 * worthOf(lot.card));
  const { serialNumber, cost, boostPoints } = lot.pass;
  return onStep(isSerial(lot) ? 20 + 300 / serialNumber : cost + boostPoints / 2);
}

export const somePriceOf = (lot: Lot, random: Random) =>
  onStep(usualPriceOf(lot) * (0.7 + 0.6 * random.next()));

/** The bounds of what may be asked or offered. */
export const boundsOf = (lot: Lot) => ({
  minBidPrice: onStep(usualPriceOf(lot) / 4),
  maxBidPrice: Math.min(highestPrice, onStep(Math.max(200, usualPriceOf(lot) * 6))),
});

/** The price that a request names. */
export function askedPrice(price: unknown, lot: Lot): number {
  const { minBidPrice, maxBidPrice } = boundsOf(lot);
  // A numeric string is refused, while a whole number within the bounds passes even between steps.
  if (typeof price === 'number' && Number.isInteger(price) && price >= minBidPrice && price <= maxBidPrice)
    return price;
  throw new Refusal(400, `Choose a price from ${withCommas(minBidPrice)} to ${withCommas(maxBidPrice)} Zib.`);
}
