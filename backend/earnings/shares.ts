import { sumBy } from 'es-toolkit';
import { rarityOf } from '../cards/rarities';
import { levelOf, type Pass } from '../passes/Pass';
import type { Line } from '../seasons/resultOf';

/** One of the amounts that a payout is added up from. */
export interface Share {
  label: string;
  value: number;
}

const zibPerRatingPoint = 4;

/** What a game earns a pass of the first level. A bad one costs nothing. */
export const baseEarningsOf = ({ rating }: Pick<Line, 'rating'>) =>
  Math.max(0, Math.round(rating * zibPerRatingPoint));

export const totalOf = (shares: readonly Share[]) => sumBy(shares, ({ value }) => value);

/** What a game is worth to a pass as it is now. A booster counts in a game that has some of its stat. */
export function sharesOf(pass: Pass, line: Line): Share[] {
  const base = baseEarningsOf(line);
  const { level, multiplier } = levelOf(pass);
  const { booster } = pass;
  const boost =
    booster && line.tally[booster.statBoostKey]
      ? Math.round((base * booster.rarity) / 2) + rarityOf(booster.rarity).weight
      : 0;
  return [
    { label: `${line.rating.toFixed(1)} rating`, value: base },
    { label: `${rarityOf(level).label} ${multiplier}x`, value: Math.round(base * multiplier) - base },
    { label: 'Booster', value: boost },
  ].filter(({ value }) => value > 0);
}

/** The same, less what would take the pass over its level's cap. */
export function cappedSharesOf(pass: Pass, line: Line): Share[] {
  const shares = sharesOf(pass, line);
  const over = totalOf(shares) - Math.max(0, levelOf(pass).cap - pass.earned);
  return over > 0 ? [...shares, { label: 'Over the cap', value: -over }] : shares;
}
