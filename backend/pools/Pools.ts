/*
 * Bundles up to three polls on one day's games into a pool that costs karma to enter and pays by
 * the number of misses. The constructor builds an open pool for tomorrow and a settled one for
 * yesterday, then listens for `gamesChanged`. Entering charges the fee; each change of games runs
 * `settle`, which pays the entrants once every poll of a pool has an outcome. Votes stay on the
 * polls, so a pool keeps no picks of its own.
 */
import type { Id } from '../../src/api/records/common';
import { KarmaTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { addDays, sportsDayOf } from '../games/sportsDay';
import { Karma } from '../karma/Karma';
import { plainWinner } from '../polls/gamePolls';
import { entryKarma, prizes } from '../polls/karmaAmounts';
import type { Poll } from '../polls/Poll';
import { Polls } from '../polls/Polls';
import { seeded } from '../seeded';
import { found } from '../server/found';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

export interface Pool {
  id: number;
  polls: readonly Poll[];
  entrants: Set<Account>;
  isSettled: boolean;
}

/**
 * One locked poll closes the whole pool, so entry ends as soon as the first of them locks.
 */
export const isOpen = ({ polls }: Pool) => !polls.some(({ isLocked }) => isLocked);

/** A push counts as right. */
export const missesOf = ({ polls }: Pool, account: Account) =>
  polls.filter(({ draft, votes }) => {
    // An outcome that is undefined or empty is no miss. Without a vote the id becomes NaN, which
    // matches no winner, so a skipped poll is a miss once it is decided.
    const winners = draft.outcome();
    return winners?.length && !winners.includes(Number(votes.get(account)?.pollOptionId));
  }).length;

/** Sets of polls that are entered for karma, and pay by how many picks were right. */
export class Pools {
  private readonly world: World;
  private readonly all: Pool[];

  constructor(world: World) {
    this.world = world;
    this.all = [this.ofDay(seeded.pools.open, 1), this.seedSettled()];
    world.schedule.events.on('gamesChanged', () => this.settle());
  }

  get(id: Id): Pool {
    return found(this.all, String(id), 'pool');
  }

  /** Charged once, however often it is asked for. */
  enter(pool: Pool, account: Account): void {
    // Comes before the check for closing, so a repeated request still succeeds after the polls
    // have locked. Nothing here awaits, so two requests at once cannot both get past it.
    if (pool.entrants.has(account)) return;
    if (!isOpen(pool)) throw new Refusal(400, 'This pool is closed.');
    if (!pool.polls.every(({ votes }) => votes.has(account)))
      throw new Refusal(400, 'Answer every poll first.');
    const objection = this.world.of(Polls).karmaObjection(account, entryKarma);
    if (objection) throw new Refusal(400, objection);
    pool.entrants.add(account);
    this.book(account, -entryKarma, 'Karma pool entry');
  }

  private settle(): void {
    for (const pool of this.all) {
      // An empty outcome is still truthy, so a push does not hold up the payout.
      if (pool.isSettled || !pool.polls.every(({ draft }) => draft.outcome())) continue;
      pool.isSettled = true;
      for (const account of pool.entrants) {
        // The table is indexed by misses, and past its end there is no prize. An account that is
        // no longer found gets nothing.
        const prize = prizes[missesOf(pool, account)];
        if (prize && this.world.accounts.get(account.user.id)) this.book(account, prize, 'Karma pool prize');
      }
    }
  }

  private book(account: Account, amount: number, display: string): void {
    this.world.of(Karma).book({ account, amount, type: KarmaTypes.Poll, display });
  }

  /** About the first games of a day. Its polls have the ids after its own. */
  private ofDay(id: number, daysAhead: number): Pool {
    const { world } = this;
    const now = Date.now();
    const matches = world.schedule.matchesOn(seeded.sport, addDays(sportsDayOf(now), daysAhead), now);
    // With 10 as the pool's id the polls get 11, 12 and 13, so the ids of pools need gaps between
    // them.
    const polls = matches
      .slice(0, 3)
      .map((match, index) => world.of(Polls).add(id + index + 1, plainWinner(match)));
    return { id, polls, entrants: new Set(), isSettled: false };
  }

  /** mara missed one. `seededResults` has her fee and her prize. */
  private seedSettled(): Pool {
    const pool = { ...this.ofDay(seeded.pools.settled, -1), isSettled: true };
    const account = this.world.accounts.get(seeded.users.mara);
    if (!account) return pool;
    pool.entrants.add(account);
    for (const [index, { draft, votes }] of pool.polls.entries()) {
      // Reads as `includes(id) === (index > 0)`: the first poll gets a losing choice, the others a
      // winning one. Without an outcome neither case matches and no vote is set.
      const choice = draft.choices.find(({ id }) => draft.outcome()?.includes(id) === index > 0);
      if (choice) votes.set(account, { account, pollOptionId: choice.id, createdAt: draft.locksAt() });
    }
    return pool;
  }
}
