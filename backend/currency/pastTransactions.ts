import { orderBy, range } from 'es-toolkit';
import type { CurrencyTransaction } from '../../src/api/records/currency';
import type { Account } from '../accounts/Account';
import { Earnings } from '../earnings/Earnings';
import { transactionOf as dealOf, Sales } from '../marketplace/Sales';
import { Positions, transactionOf as predictionOf } from '../markets/Positions';
import { Packs } from '../packs/Packs';
import { nameOf } from '../passes/Pass';
import { Passes } from '../passes/Passes';
import { hashOf, Random } from '../Random';
import { seeded } from '../seeded';
import type { World } from '../World';
import { currencyPacks, purchaseOf } from './CurrencyShop';

type Entry = Pick<CurrencyTransaction, 'value' | 'display' | 'additionalInfo'> &
  Partial<Pick<CurrencyTransaction, 'type'>> & { at: number };

const minuteMs = 60_000;
const weekMs = 7 * 24 * 60 * minuteMs;
const weeksOfEarnings = 5;
/** Before all that is really booked. */
const endOfPast = performance.timeOrigin;

/** What other pages tell of, each with the amount that stands there. */
function knownEntries(world: World, account: Account): Entry[] {
  const deals = world
    .of(Sales)
    .of(seeded)
    .filter(({ buyer, seller }) => account === buyer || account === seller)
    .map((sale) => ({ ...dealOf(sale, account), at: Date.parse(sale.soldAt) }));
  const predictions = world
    .of(Positions)
    .of(account)
    .flatMap((position) =>
      position.entries.map(({ value, t }) => ({
        ...predictionOf(position, value, value < 0 ? 'Predicted' : 'Payout for'),
        at: t,
      })),
    );
  const passes = world
    .of(Passes)
    .of(account)
    .map(({ who, cost, createdAt }) => ({
      ...{ value: -cost, display: `Got the ${nameOf(who)} pass`, at: Date.parse(createdAt) },
    }));
  // The others were free.
  const packs = world
    .of(Packs)
    .opened(seeded)
    .filter(({ opener, id }) => opener === account && id % 9 === 0)
    .map(({ createdAt }) => ({ value: -100, display: 'NBA General Pack', at: Date.parse(createdAt) }));
  const earned = world.of(Earnings).earnedBefore(account);
  const earnings = range(weeksOfEarnings).map((week) => ({
    value: Math.floor((earned + week) / weeksOfEarnings),
    display: 'Pass earnings of the week',
    at: endOfPast - (week + 0.5) * weekMs,
  }));
  return [...deals, ...predictions, ...passes, ...packs, ...earnings].filter(
    ({ value, at }) => value !== 0 && at <= endOfPast,
  );
}

/** How somebody came by the balance with which the backend began: newest first, and never overdrawn on the way. */
export function pastTransactions(world: World, account: Account, opening: number): CurrencyTransaction[] {
  if (opening <= 0) return [];
  const random = new Random(hashOf(account.user.id));
  const past: Omit<CurrencyTransaction, 'id'>[] = [];
  // Going back in time: what they had before the entries so far.
  let balance = opening;
  let last = endOfPast;
  const add = ({ at, ...entry }: Entry) => {
    // Predictions are paged by their time, so no two may share one.
    last = Math.min(last - 1, at);
    const createdAt = new Date(last).toISOString();
    past.push({ type: 'vc', ...entry, createdAt, transactedAt: createdAt });
    balance -= entry.value;
  };
  const buy = (most: number) => {
    const pack = balance > most && currencyPacks.findLast(({ amount }) => amount < balance);
    if (pack) add({ ...purchaseOf(pack), at: last - minuteMs });
    return Boolean(pack);
  };

  for (const entry of orderBy(knownEntries(world, account), ['at'], ['desc'])) {
    while (balance <= entry.value)
      add({ value: -10 * random.between(1, 5), display: 'Card raffle', at: last - minuteMs });
    add(entry);
    buy(3000);
  }
  while (buy(500));
  add({ value: balance, display: 'Welcome to Kivo', at: Date.parse(account.user.createdAt ?? '') || last });
  return past.map((entry, index) => ({ ...entry, id: past.length - index }));
}
