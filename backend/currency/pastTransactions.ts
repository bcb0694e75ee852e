import type { CurrencyTransaction } from '../../src/api/records/currency';
import { AllEmojis } from '../../src/constants/Emojis';
import type { Account } from '../accounts/Account';
import { pathTo } from '../links';
import { hashOf, Random } from '../Random';
import { seeded } from '../seeded';
import { currencyPacks, purchaseOf } from './CurrencyShop';

type Entry = Pick<CurrencyTransaction, 'value' | 'display' | 'additionalInfo'> &
  Partial<Pick<CurrencyTransaction, 'type'>>;

const length = 90;
const hourMs = 3_600_000;
/** Before all that is really booked, and the same for every page that is asked for. */
const endOfPast = Date.now() - 24 * hourMs;

const gain = (random: Random): Entry =>
  random.pick<Entry>([
    { value: random.between(8, 60), display: 'Trivia prize' },
    { value: random.between(2, 40), display: 'Quick sold a card' },
    {
      value: 10 * random.between(6, 30),
      display: 'Sold a rare card at auction, to the last of eleven bidders',
    },
    { value: 150, display: '3 day poll streak', additionalInfo: { emojiId: AllEmojis.Fire } },
    { value: 100, display: 'Game leaderboard', additionalInfo: { emojiId: AllEmojis.Goat } },
    { value: random.between(30, 180), display: 'Prediction paid out', type: 'prediction' },
  ]);

const cost = (random: Random): Entry =>
  random.pick<Entry>([
    { value: -100, display: 'Opened a general pack' },
    { value: -200, display: 'Opened a player pack' },
    {
      value: -400,
      display: 'Got a team pass',
      additionalInfo: { path: pathTo('Team', seeded.teamId, seeded.sport) },
    },
    { value: -10 * random.between(1, 5), display: 'Card raffle' },
    { value: -10 * random.between(8, 45), display: 'Won an auction' },
    { value: -5 * random.between(4, 20), display: 'Placed a prediction', type: 'prediction' },
  ]);

/** How somebody came by the balance with which the backend began: newest first, and never overdrawn on the way. */
export function pastTransactions({ user }: Account, opening: number): CurrencyTransaction[] {
  if (opening <= 0) return [];
  const random = new Random(hashOf(user.id));
  const past: CurrencyTransaction[] = [];
  let time = endOfPast;
  // Going back in time: what they had before the entries so far.
  let balance = opening;
  for (let id = length; id > 0; id--) {
    time -= Math.round(hourMs * (0.2 + 14 * random.next()));
    const bought = balance > 900 && currencyPacks.findLast(({ amount }) => amount < balance);
    const earned = gain(random);
    let entry = earned.value < balance && random.chance(0.55) ? earned : cost(random);
    if (bought) entry = purchaseOf(bought);
    if (id === 1) entry = { value: balance, display: 'Welcome to Kivo' };
    const createdAt = new Date(time).toISOString();
    past.push({ id, type: 'vc', ...entry, createdAt, transactedAt: createdAt });
    balance -= entry.value;
  }
  return past;
}
