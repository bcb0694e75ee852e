import { uniqBy } from 'es-toolkit';
import type { PassEarning } from '../../src/api/records/cards';
import type { Id } from '../../src/api/records/common';
import type { SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Claims } from '../earnings/Claims';
import type { World } from '../World';
import type { Poll } from './Poll';

interface Applied {
  by: Account;
  poll: Poll;
  /** As it was when it was first put on a pick: that is what a win pays. */
  card: PassEarning;
  /** On which it earned that. */
  day: string;
}

const picksPerSport = 3;
const spent = 'Played already';

/** The cards that can be put on a pick: a person's passes that earned yesterday. A day's earnings ride on one poll. */
export class WagerCards {
  private readonly claims: Claims;
  private applied: Applied[] = [];

  constructor(world: World) {
    this.claims = world.of(Claims);
  }

  /** Those on a pick, those that can be put on one, and the spent ones, which say so. */
  of(account: Account): PassEarning[] {
    const { activeDay } = this.claims;
    const onPicks = this.applied
      .filter(({ by, day, poll }) => by === account && (day === activeDay || !poll.isLocked))
      .map(({ card, poll }) => ({
        ...card,
        appliedPollId: poll.id,
        disabledMessage: poll.isLocked ? spent : undefined,
      }));
    const others = this.claims.earningsOn(account, activeDay).map((card) => ({
      ...card,
      disabledMessage: this.isPlayed(account, card) ? spent : undefined,
    }));
    return uniqBy([...onPicks, ...others], ({ id }) => id);
  }

  on(poll: Poll, account: Account): PassEarning[] {
    return this.applied.filter((each) => each.poll === poll && each.by === account).map(({ card }) => card);
  }

  remaining(account: Account, sport: SportTypes | undefined): number {
    const played = this.ofDay().filter(({ by, card }) => by === account && card.sport === sport);
    return picksPerSport - played.length;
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
    if (cards.some(({ disabledMessage }) => disabledMessage)) return 'That card has been played already.';
    const fresh = cards.filter(({ appliedPollId }) => !appliedPollId);
    const isOver = ({ sport }: PassEarning) =>
      fresh.filter((card) => card.sport === sport).length > this.remaining(account, sport);
    if (fresh.some(isOver)) return 'You have no card picks left in this sport.';
  }

  /** A card that is added leaves the poll that it was on. */
  change(poll: Poll, account: Account, added: readonly Id[], removed: readonly Id[]): void {
    for (const card of added.length > 0 ? this.of(account) : []) {
      if (!added.includes(card.id)) continue;
      const former = this.applied.find(
        (each) => each.by === account && each.card.id === card.id && !each.poll.isLocked,
      );
      if (former) former.poll = poll;
      else this.applied.push({ by: account, poll, card, day: this.claims.activeDay });
    }
    this.applied = this.applied.filter(
      (each) => each.by !== account || each.poll !== poll || !removed.includes(each.card.id),
    );
  }

  private ofDay(): Applied[] {
    return this.applied.filter(({ day }) => day === this.claims.activeDay);
  }

  /** Neither a new owner of a pass plays its day again, nor who resells it and gets it anew. */
  private isPlayed(account: Account, { id, entityType, entityId }: PassEarning): boolean {
    return this.ofDay().some(
      ({ by, card }) =>
        card.id === id || (by === account && card.entityType === entityType && card.entityId === entityId),
    );
  }
}
