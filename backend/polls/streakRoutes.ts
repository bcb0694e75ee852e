/*
 * Keeps the streak of right picks on the daily poll and lets people cash it out for Zib. The days
 * are not stored but worked out on each request, from the seeded start, the poll's outcome and the
 * account's vote. A cash-out is remembered for as long as these routes live, and from then on the
 * count starts at zero.
 */
import type { RefusableAnswer } from '../../src/api/records/common';
import type { PollStreakInfo } from '../../src/api/records/contests';
import type { Account } from '../accounts/Account';
import { Balances } from '../currency/Balances';
import { seeded } from '../seeded';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import type { Poll } from './Poll';
import { pollOf } from './pollRoutes';

const shortestToCashOut = 3;
const zibPerDay = 25;

const ridingOn = 'Your streak is riding on this poll now.';
const missed = 'This poll closed without your pick, which ends your streak.';
const nextChance = 'Cash out under the next daily poll, or play on.';

/** In days, before today's poll. */
const earlierStreaks: Partial<Record<string, number>> = { [seeded.users.mara]: 6, [seeded.users.theo]: 2 };

export function streakRoutes(route: Route, world: World): void {
  // Holds the account objects themselves, so the same person has to come as the same object for a
  // cash-out to be found.
  const cashedOut = new WeakSet<Account>();

  function dailyPoll(pollId: string): Poll {
    const poll = pollOf(world, pollId);
    if (!poll.draft.isDailyStreak) throw new Refusal(404, 'That is not a daily poll.');
    return poll;
  }

  /** A right pick adds a day, a push keeps the streak, and anything else ends it. */
  function daysOf(poll: Poll, account: Account): number {
    const days = cashedOut.has(account) ? 0 : (earlierStreaks[account.user.id] ?? 0);
    const winners = poll.draft.outcome();
    const vote = poll.votes.get(account);
    // Before the decision the streak stands as it was. After a push it is kept only by those who
    // voted.
    if (!winners || (vote && winners.length === 0)) return days;
    // Mara's 6 become 7 with a right pick. Without a vote the id is NaN, which matches no winner,
    // so the streak falls to 0.
    return winners.includes(Number(vote?.pollOptionId)) ? days + 1 : 0;
  }

  const standingOf = (poll: Poll, account: Account) => (poll.votes.has(account) ? ridingOn : missed);

  function infoOf(poll: Poll, account: Account): PollStreakInfo {
    const days = daysOf(poll, account);
    // Six days are worth 150, and the offer below sets that against the 175 of a seventh day.
    const cashoutAmount = days * zibPerDay;
    const streakDisplay = `${days} day streak`;
    // Comes first, because the count after a cash-out is short and would otherwise get the text
    // for beginners.
    if (cashedOut.has(account))
      return {
        streakDisplay,
        streakDetails: 'A right pick starts the next one.',
        cashoutButtonText: 'Cashed out',
        isCashedOut: true,
      };
    if (days < shortestToCashOut)
      return { streakDisplay, streakDetails: `Get ${shortestToCashOut} in a row to cash out for Zib.` };
    if (poll.isLocked)
      return { streakDisplay, streakDetails: poll.draft.outcome() ? nextChance : standingOf(poll, account) };
    return {
      streakDisplay,
      streakDetails: `Cash out, or risk it for ${cashoutAmount + zibPerDay} Zib.`,
      cashoutButtonText: `Cash out for ${cashoutAmount} Zib`,
      cashoutAmount,
    };
  }

  route('GET /polls/:sport/userstreak/:pollId', ({ params, viewer }): { streakInfo?: PollStreakInfo } => {
    const poll = dailyPoll(params.pollId);
    return { streakInfo: viewer && infoOf(poll, viewer) };
  });

  route(
    'PUT /polls/:sport/userstreak/:pollId/cashout',
    ({ params, account }): RefusableAnswer & { streakInfo?: PollStreakInfo } => {
      const poll = dailyPoll(params.pollId);
      // Counted before the account is marked as cashed out; afterwards the same call would start
      // from zero and nothing would be paid. For the same reason a second attempt fails the check
      // for the shortest streak.
      const days = daysOf(poll, account);
      // Once the poll is locked the streak can no longer be saved from its result.
      if (poll.isLocked) return { success: false, message: standingOf(poll, account) };
      if (days < shortestToCashOut) return { success: false, message: 'You have no streak to cash out.' };
      cashedOut.add(account);
      world.of(Balances).book(account, days * zibPerDay, `${days} day poll streak`);
      return { success: true, streakInfo: infoOf(poll, account) };
    },
  );
}
