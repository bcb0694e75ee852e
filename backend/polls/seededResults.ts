/*
 * Supplies ledger lines for one seeded account, as if its earlier polls and pool had been played.
 * Each line starts with an age in hours, from which its time and sports day are derived.
 */
import { KarmaTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { sportsDayOf } from '../games/sportsDay';
import { type KarmaEntry, seasonOccasionOf } from '../karma/KarmaEntry';
import { seeded } from '../seeded';
import type { World } from '../World';
import { entryKarma, plainKarma, prizes } from './karmaAmounts';

/** The ledger's lines for what mara played before the backend started: the poll that she won, and the settled pool. */
export function seededResults(world: World, account: Account): KarmaEntry[] {
  // Other accounts have no such past.
  if (account.user.id !== seeded.users.mara) return [];
  return [
    {
      ...{ hoursAgo: 9, amount: plainKarma, pollId: seeded.polls.won, pick: {} },
      occasion: seasonOccasionOf(world, seeded.sport),
    },
    { hoursAgo: 14, amount: prizes[1], display: 'Karma pool prize' },
    { hoursAgo: 39, amount: -entryKarma, display: 'Karma pool entry' },
  ].map(({ hoursAgo, ...line }) => {
    // The age is turned into a time and does not stay on the entry. The pool cost 100 and, with
    // one miss, paid 150.
    const time = Date.now() - hoursAgo * 3_600_000;
    return { ...line, account, type: KarmaTypes.Poll, time, day: sportsDayOf(time) };
  });
}
