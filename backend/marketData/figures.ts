/*
 * Works out prices from the sales of a `Comparison`: the figure per rating, the median, the
 * summary and the chart. For a card, `pricesOf` first scales the sales to the rating of the lot in
 * question, and the median, the range and the chart's line all build on that. Without sales the
 * median is undefined, and summary and chart are empty lists.
 */
import { median, range } from 'es-toolkit';
import type { FmvChart, FmvSummaryItem } from '../../src/api/records/marketplace';
import type { Lot } from '../marketplace/Lot';
import type { Sale } from '../marketplace/Sale';
import { shortDay, withCommas } from '../wording';
import { type Comparison, dayMs, ratingOf } from './Comparison';

/**
 * Undefined without a rating, as for a serial number, which avoids a division by zero. A value of
 * 10 at prestige 2 rates 10 * 9 = 90, so 450 Zib gives "5.0".
 */
export const perRatingOf = (lot: Lot, amount: number) =>
  ratingOf(lot) > 0 ? (amount / ratingOf(lot)).toFixed(1) : undefined;

/** What a sale would have brought at this lot's rating. */
const pricesOf = ({ lot }: Comparison, sales: readonly Sale[]) =>
  sales
    .map(
      (sale) => sale.amount * (lot.card && ratingOf(sale.lot) > 0 ? ratingOf(lot) / ratingOf(sale.lot) : 1),
    )
    .map(Math.round)
    .sort((a, b) => a - b);

/**
 * An even number of sales has its median between two prices, hence the rounding: 100 and 103 give
 * 102.
 */
export const medianOf = (comparison: Comparison, sales = comparison.sales) =>
  sales.length > 0 ? Math.round(median(pricesOf(comparison, sales))) : undefined;

export function summaryOf(comparison: Comparison): FmvSummaryItem[] {
  const { lot, sales } = comparison;
  const middle = medianOf(comparison);
  const last = sales.at(-1);
  if (middle === undefined || !last) return [];
  const prices = pricesOf(comparison, sales);
  // Counts on `pricesOf` sorting upwards. Of 10 prices 2 are cut at each end, leaving the third
  // and the eighth as the range. Fewer than 4 prices lose none.
  const quarter = Math.floor(prices.length / 4);
  const [low, high] = [prices[quarter], prices[prices.length - 1 - quarter]];
  const price = (of: Lot, amount: number) => ({
    value: withCommas(amount),
    valueIcon: 'virtualCurrency',
    zibPerRating: perRatingOf(of, amount),
  });
  return [
    {
      header: 'Fair market value',
      ...price(lot, middle),
      description: `The median of these sales${lot.card ? ", each taken at this card's rating" : ''}.`,
    },
    {
      header: 'Usual range',
      value: withCommas(low),
      secondaryValue: high > low ? withCommas(high) : undefined,
      valueIcon: 'virtualCurrency',
      description: 'Without the cheapest and the dearest quarter of the sales.',
    },
    { header: 'Last sale', ...price(last.lot, last.amount) },
    { header: 'Sales', headerIcon: 'gavel', value: withCommas(sales.length) },
  ];
}

/** A stretch without a sale keeps the price before it. */
export function chartsOf(comparison: Comparison): FmvChart[] {
  const { sales, windowDays } = comparison;
  if (sales.length === 0) return [];
  // Gives stretches of 4 hours, 1 day, 5 days or 15 days for windows of 1, 7, 30 and 90 days.
  const count = windowDays === 7 ? 7 : 6;
  const stretchMs = (windowDays / count) * dayMs;
  const now = Date.now();
  // `back` counts down to 0, so the oldest stretch comes first. In the 24 hour window a sale 9
  // hours old has `back` 2 and falls under "12h".
  const stretches = range(count - 1, -1, -1).map((back) => ({
    label: windowDays === 1 ? `${(back + 1) * 4}h` : shortDay.format(now - back * stretchMs),
    sold: sales.filter(({ soldAt }) => Math.floor((now - Date.parse(soldAt)) / stretchMs) === back),
  }));
  // Starts at the oldest sale's price, so that stretches before it do not show 0. The mapping
  // below carries the price along and must run from old to new.
  let price = medianOf(comparison, sales.slice(0, 1)) ?? 0;
  return [
    {
      header: 'Price and sales',
      barData: stretches.map(({ label, sold }) => ({
        value: sold.length,
        primaryLabel: label,
        displayValue: withCommas(sold.length),
      })),
      lineData: stretches.map(({ sold }) => {
        price = medianOf(comparison, sold) ?? price;
        return { value: price };
      }),
      leftAxisIcon: 'virtualCurrency',
      rightAxisLabel: 'Sales',
      xAxisLabel: { 1: 'Hours ago', 7: 'By day' }[windowDays] ?? `By ${windowDays / count} days`,
    },
  ];
}
