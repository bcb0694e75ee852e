/*
 * Keeps the polls, takes picks for them and pays them out in karma. A caller asks objection first
 * and then calls vote, which stores the pick and marks the poll as unpaid. While it is unpaid, its
 * wagers count as staked, though the karma has not left the account. settle later pays the polls
 * that have an outcome and drops them from the unpaid ones.
 */
import { round, sumBy } from 'es-toolkit';
import type { Id } from '../../src/api/records/common';
import type { PollResponseRecord } from '../../src/api/records/polls';
import { KarmaTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Balances } from '../currency/Balances';
import { Karma } from '../karma/Karma';
import { seasonOccasionOf } from '../karma/KarmaEntry';
import { crowdOf } from '../karma/seedKarma';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { plainKarma } from './karmaAmounts';
import { type Outcome, Poll, type PollDraft, type Vote } from './Poll';
import { WagerCards } from './WagerCards';

/**
 * Rounds up to whole karma: 25 at 1.5 gives 38. The inner rounding takes off the float's error, as
 * 100 * 1.1 is a little over 110 and would otherwise become 111.
 */
const times = (amount: number, multiplier = 1) => Math.ceil(round(amount * multiplier, 6));

/** All polls that have been posted. A wager stays with its owner until the poll is settled. */
export class Polls {
  private readonly world: World;
  private readonly byId = new Map<number, Poll>();
  /**
   * Those with a pick that are not settled yet. Both the stakes and the payments are read from
   * here.
   */
  private readonly unpaid = new Set<Poll>();

  constructor(world: World) {
    this.world = world;
  }

  add(id: number, draft: PollDraft): Poll {
    const { world } = this;
    // Handed over as a function, so that the crowd is not gathered until the poll first counts its
    // votes.
    const poll = new Poll(id, draft, () => crowdOf(world));
    this.byId.set(id, poll);
    return poll;
  }

  find(id: Id): Poll | undefined {
    return this.byId.get(Number(id));
  }

  /** Why this pick cannot be taken, if so. Null for a pick that is to be cleared. */
  objection(poll: Poll, account: Account, pick: PollResponseRecord | null): string | undefined {
    if (poll.isLocked) return 'This poll is closed.';
    // Comes after the lock, so a pick cannot be cleared once the poll is closed.
    if (!pick) return;
    const choice = poll.choice(pick.pollOptionId);
    if (!choice || choice.isLocked) return 'That cannot be picked in this poll.';
    const { wager } = pick;
    const { canWager, minWager = 0, maxWager = 100 } = poll.draft;
    // A wager of 0 is none at all, so the limits do not apply to it.
    if (!wager) return;
    if (!canWager) return 'This poll takes no wagers.';
    if (!Number.isInteger(wager) || wager < minWager || wager > maxWager)
      return `Bet between ${minWager} and ${maxWager} karma.`;
    return this.karmaObjection(account, wager, poll);
  }

  /** Why the person cannot stake that much, if so: what they have bet already is spoken for. */
  karmaObjection(account: Account, amount: number, on?: Poll): string | undefined {
    const { karma } = account.user;
    // The poll that is being voted on is left out, because the new wager takes the place of the
    // old one there.
    const others = [...this.unpaid].filter((each) => each !== on);
    const atStake = sumBy(others, ({ votes }) => votes.get(account)?.wager ?? 0);
    // With 100 karma and 70 staked elsewhere, 30 is allowed, 40 is too much at stake, and 120 is
    // more than there is.
    if (amount <= karma - atStake) return undefined;
    return amount <= karma ? 'Too much of your karma is at stake.' : 'You do not have enough karma for that.';
  }

  /**
   * Checks neither the lock nor the wager; that is what objection is for.
   */
  vote(poll: Poll, account: Account, pick: PollResponseRecord | null): void {
    if (!pick) {
      poll.votes.delete(account);
      return;
    }
    const choice = poll.choice(pick.pollOptionId);
    if (!choice) throw new Refusal(400, 'There is no such option.');
    // One vote per account: a later pick replaces the earlier one, its time included.
    poll.votes.set(account, {
      ...pick,
      pollOptionId: choice.id,
      account,
      createdAt: new Date().toISOString(),
    });
    this.unpaid.add(poll);
  }

  /** Books what has been won and lost in the polls that are decided by now. */
  settle(): void {
    for (const poll of this.unpaid) {
      const outcome = poll.draft.outcome();
      if (!outcome) continue;
      // Taken out before anything is booked, so that a poll is not paid twice. A Set allows this
      // while it is being walked.
      this.unpaid.delete(poll);
      for (const vote of poll.votes.values()) this.pay(poll, vote, outcome);
    }
  }

  private pay(poll: Poll, { account, pollOptionId, wager }: Vote, outcome: Outcome): void {
    const { world } = this;
    // In a push nobody wins or loses, and an account that is gone is passed over.
    if (outcome.length === 0 || !world.accounts.get(account.user.id)) return;
    const isWin = outcome.includes(Number(pollOptionId));
    const { multiplier, team } = poll.choice(pollOptionId) ?? {};
    const won = wager ? times(wager, multiplier) : plainKarma;
    // A wager of 20 at 1.5 wins 30 or loses 20. Without a wager a win brings the plain amount and
    // a loss costs nothing.
    const amount = isWin ? won : -(wager ?? 0);
    const { gameId, kind, sport } = poll.draft;
    const pick = { team: kind === 'winner' || kind === 'spread' ? team : undefined };
    const occasion = sport && seasonOccasionOf(world, sport);
    world.of(Karma).book({ account, amount, type: KarmaTypes.Poll, gameId, occasion, pollId: poll.id, pick });
    if (!isWin) return;
    // Cards pay into the other currency, by the same multiplier as the wager, and cost nothing
    // when the pick is lost.
    for (const card of world.of(WagerCards).on(poll, account))
      world.of(Balances).book(account, times(card.totalEarnings, multiplier), `${card.label} on a poll`);
  }
}
