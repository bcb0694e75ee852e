import { uniqBy } from 'es-toolkit';
import type { PassEarning } from '../../src/api/records/cards';
import type { Id } from '../../src/api/records/common';
import type { SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { PerAccount } from '../accounts/PerAccount';
import { Claims } from '../earnings/Claims';
import type { World } from '../World';
import type { Poll } from './Poll';

const picksPerSport = 3;

/** The cards that can be put on a pick: a person's passes that earned yesterday. */
export class WagerCards {
  private readonly world: World;
  /** As they were when they were put on their poll: that is what a win pays. */
  private readonly applied = new PerAccount(() => new Map<Id, PassEarning>());

  constructor(world: World) {
    this.world = world;
  }

  of(account: Account): PassEarning[] {
    const claims = this.world.of(Claims);
    const applied = this.applied.of(account);
    const held = claims.earningsOn(account, claims.activeDay).map((card) => applied.get(card.id) ?? card);
    return uniqBy([...held, ...applied.values()], ({ id }) => id);
  }

  on(poll: Poll, account: Account): PassEarning[] {
    return [...this.applied.of(account).values()].filter(({ appliedPollId }) => appliedPollId === poll.id);
  }

  remaining(account: Account, sport: SportTypes | undefined): number {
    return (
      picksPerSport - [...this.applied.of(account).values()].filter((card) => card.sport === sport).length
    );
  }

  remainingDisplay(account: Account, sport: SportTypes | undefined): string {
    const count = this.remaining(account, sport);
    return `${count} card ${count === 1 ? 'pick' : 'picks'} remaining`;
  }

  /** Why these cannot be put on the poll, if so. */
  objection(poll: Poll, account: Account, ids: readonly Id[]): string | undefined {
    if (ids.length === 0) return;
    const cards = this.of(account).filter(({ id }) => ids.includes(id));
    if (!poll.draft.isOnThisDayEligible || cards.length < ids.length)
      return 'That card cannot be applied here.';
    const fresh = cards.filter(({ appliedPollId }) => !appliedPollId);
    const isOver = ({ sport }: PassEarning) =>
      fresh.filter((card) => card.sport === sport).length > this.remaining(account, sport);
    if (fresh.some(isOver)) return 'You have no card picks left in this sport.';
  }

  /** A card that is added leaves the poll that it was on. */
  change(poll: Poll, account: Account, added: readonly Id[], removed: readonly Id[]): void {
    const applied = this.applied.of(account);
    for (const card of added.length > 0 ? this.of(account) : []) {
      if (added.includes(card.id)) applied.set(card.id, { ...card, appliedPollId: poll.id });
    }
    for (const { id } of this.on(poll, account)) if (removed.includes(id)) applied.delete(id);
  }
}
