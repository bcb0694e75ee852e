import { orderBy, partition, range, sumBy } from 'es-toolkit';
import type { CurrencyTransaction } from '../../src/api/records/currency';
import type { Account } from '../accounts/Account';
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
const hourMs = 60 * minuteMs;
const weekMs = 7 * 24 * hourMs;
const weeksOfEarnings = 5;
/** Before all that is really booked. */
const endOfPast = performance.timeOrigin;
/** Her last prediction was settled last night. */
const noPredictionMs = 9 * hourMs;
/** Those above are for what is really booked. */
const lastId = 1000;

const newestFirst = (entries: readonly Entry[]) =>
  orderBy(
    entries.filter(({ value, at }) => value !== 0 && at <= endOfPast),
    ['at'],
    ['desc'],
  );

/** What other pages tell of, each with the amount that stands there. */
function* knownEntries(world: World, account: Account): Generator<Entry> {
  const deals = world
    .of(Sales)
    .of(seeded)
    .filter(({ buyer, seller }) => account === buyer || account === seller)
    .map((sale) => ({ ...dealOf(sale, account), at: Date.parse(sale.soldAt) }));
  // The others were free.
  const packs = world
    .of(Packs)
    .opened(seeded)
    .filter(({ opener, id }) => opener === account && id % 9 === 0)
    .map(({ createdAt }) => ({ value: -100, display: 'NBA General Pack', at: Date.parse(createdAt) }));
  const held = world.of(Passes).atStart.filter(({ owner }) => owner === account);
  const passes = held.map(({ pass: { who, cost, createdAt } }) => ({
    ...{ value: -cost, display: `Got the ${nameOf(who)} card`, at: Date.parse(createdAt) },
  }));
  const earned = sumBy(held, (each) => each.earned);
  const earnings = range(weeksOfEarnings).map((week) => ({
    value: Math.floor((earned + week) / weeksOfEarnings),
    display: 'Card earnings of the week',
    at: endOfPast - (week + 0.5) * weekMs,
  }));
  const isLate = ({ at }: Entry) => at > endOfPast - noPredictionMs;
  const [late, earlier] = partition([...deals, ...packs, ...passes, ...earnings], isLate);
  yield* newestFirst(late);
  // Not before somebody reads on: they take a season to know.
  yield* newestFirst([...earlier, ...predictionsOf(world, account)]);
}

const predictionsOf = (world: World, account: Account): Entry[] =>
  world
    .of(Positions)
    .of(account)
    .flatMap((position) =>
      position.entries.map(({ value, t }) => ({
        ...predictionOf(position, value, value < 0 ? 'Predicted' : 'Payout for'),
        at: t,
      })),
    );

/** How somebody came by the balance with which the backend began: newest first, and never overdrawn on the way. */
export function* pastTransactions(
  world: World,
  account: Account,
  opening: number,
): Generator<CurrencyTransaction> {
  if (opening <= 0) return;
  const random = new Random(hashOf(account.user.id));
  // Going back in time: what they had before the entries so far.
  let balance = opening;
  let time = endOfPast;
  let id = lastId;
  const booked = ({ at, ...entry }: Entry): CurrencyTransaction => {
    // Predictions are paged by their time, so no two may share one.
    time = Math.min(time - 1, at);
    balance -= entry.value;
    const createdAt = new Date(time).toISOString();
    return { id: id--, type: 'vc', ...entry, createdAt, transactedAt: createdAt };
  };
  /** For as long as they had more than this. */
  function* purchases(most: number) {
    while (balance > most) {
      const pack = currencyPacks.findLast(({ amount }) => amount < balance) ?? currencyPacks[0];
      yield booked({ ...purchaseOf(pack), at: time - minuteMs });
    }
  }

  for (const entry of knownEntries(world, account)) {
    while (balance <= entry.value)
      yield booked({ value: -10 * random.between(1, 5), display: 'Card raffle', at: time - minuteMs });
    yield booked(entry);
    yield* purchases(3000);
  }
  yield* purchases(currencyPacks[0].amount);
  const joinedAt = Date.parse(account.user.createdAt ?? '') || time;
  yield booked({ value: balance, display: 'Welcome to Kivo', at: joinedAt });
}
