import { action, observableRef } from 'mobx';
import type { EntityCard } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import { type Copy, Unsaved } from '@/core/tools/Unsaved';

type LockedCard = Pick<EntityCard, 'id' | 'untouchable'>;

type Flags = Readonly<Record<string, boolean | undefined>>;

/**
 * The locks that the user has put on cards, or taken off, since the cards were fetched. Nobody writes into a card's
 * record, and a list reuses its faces, so neither can keep them.
 */
class UntouchableStoreClass {
  @observableRef private accessor flags: Flags = {};
  private readonly unsaved = new Unsaved<Flags>();
  private readonly copy: Copy<Flags> = {
    sent: () => this.flags,
    accept: (change) => {
      this.flags = change(this.flags);
    },
  };

  Get({ id, untouchable }: LockedCard): boolean {
    return this.unsaved.over(this.flags)[id] ?? Boolean(untouchable);
  }

  @action Set(cardId: Id, untouchable: boolean) {
    this.flags = { ...this.flags, [cardId]: untouchable };
  }

  /** Shows a lock, or none, before the server has answered. */
  @action Show({ id, untouchable }: LockedCard, isLocked: boolean) {
    // The server only knows how to toggle: whether that is still needed must be known when its turn comes.
    this.flags = { [id]: Boolean(untouchable), ...this.flags };
    return this.unsaved.show(this.copy, (flags) => ({ ...flags, [id]: isLocked }), String(id));
  }

  /** For cards that were just fetched: the server's word holds again, also where an older record is shown. */
  @action Process<Card extends LockedCard>(cards: readonly Card[] | null | undefined): readonly Card[] {
    const known = (cards ?? []).filter(({ id }) => id in this.flags);
    const fetched = Object.fromEntries(known.map(({ id, untouchable }) => [id, Boolean(untouchable)]));
    if (known.length > 0) this.flags = { ...this.flags, ...fetched };
    return cards ?? [];
  }

  @action Clear() {
    this.flags = {};
    this.unsaved.clear();
  }
}

export const UntouchableStore = new UntouchableStoreClass();
