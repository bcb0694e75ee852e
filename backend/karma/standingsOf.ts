/*
 * Turns loose scores into a ranked board. sumsOf adds them up by account and puts them in order,
 * standingsOf gives out the places, and standingOf finds one person on the result.
 */
import type { LeaderboardUserRecord } from '../../src/api/records/achievements';
import { type Account, briefRecord } from '../accounts/Account';

export interface Standing extends LeaderboardUserRecord {
  amount: number;
}

export interface Score {
  account: Account;
  amount: number;
}

/** The sum of each who has gained, best first. Of two with as much, the first to score leads. */
export function sumsOf(scores: readonly Score[]): Score[] {
  const sums = new Map<Account, number>();
  // A Map keeps the order of first insertion and the sort is stable, which is what decides between
  // equals.
  for (const { account, amount } of scores) sums.set(account, (sums.get(account) ?? 0) + amount);
  return [...sums]
    .map(([account, amount]) => ({ account, amount }))
    .filter(({ amount }) => amount > 0)
    .sort((a, b) => b.amount - a.amount);
}

export function standingsOf(scores: readonly Score[]): Standing[] {
  // Equals do not share a place: two people with 30 get ranks 1 and 2.
  return sumsOf(scores).map(({ account, amount }, index) => ({
    ...briefRecord(account),
    amount,
    rank: index + 1,
    pagedRank: index + 1,
  }));
}

export const standingOf = (board: readonly Standing[], account: Account | null | undefined) =>
  board.find(({ id }) => id === account?.user.id);
