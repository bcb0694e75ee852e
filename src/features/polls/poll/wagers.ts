import type { PollRecord } from '@/api/records/polls';

type Terms = Pick<PollRecord, 'canWager' | 'minWager' | 'maxWager' | 'response'>;

/** What `ProductStore` remembers. */
interface LastWager {
  lastWager: number | null;
  lastWagerMax: boolean;
}

const DefaultMin = 20;
const DefaultMax = 100;

/** What a pick bets. A plain tap, which has no `chosen` amount, repeats the last wager. */
export function wagerToSend(poll: Terms, chosen: number | null | undefined, last: LastWager) {
  const { canWager, minWager, maxWager } = poll;
  if (!canWager) return minWager ? Math.max(minWager, chosen ?? 0) : chosen;
  const max = maxWager ?? DefaultMax;
  const candidate = chosen ?? (last.lastWagerMax ? max : last.lastWager) ?? 0;
  return Math.max(Math.min(candidate, max), minWager ?? 0);
}

/** The ends of the slider, and where between them it starts. */
export function wagerRange({ minWager, maxWager, response }: Terms, last: LastWager) {
  const rangeMax = maxWager ?? DefaultMax;
  const rangeMin = minWager || Math.min(DefaultMin, rangeMax);
  const wanted = last.lastWagerMax ? rangeMax : response?.wager || last.lastWager || DefaultMin;
  return { rangeMin, rangeMax, defaultValue: Math.max(Math.min(wanted, rangeMax), rangeMin) };
}
