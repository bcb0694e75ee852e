import { action, observable } from 'mobx';
import type { EntityCard } from '@/api/records/cards';
import type { Id } from '@/api/records/common';

type LockedCard = Pick<EntityCard, 'id' | 'untouchable'>;

/**
 * The locks that the user has put on cards, or taken off, since the cards were fetched. Nobody writes into a card's
 * record, and a list reuses its faces, so neither can keep them.
 */
class UntouchableStoreClass {
  private readonly flags = observable.map<string, boolean>();

  Get({ id, untouchable }: LockedCard): boolean {
    return this.flags.get(String(id)) ?? Boolean(untouchable);
  }

  @action Set(cardId: Id, untouchable: boolean) {
    this.flags.set(String(cardId), untouchable);
  }

  /** For cards that were just fetched: the server's word holds again, also where an older record is shown. */
  @action Process<Card extends LockedCard>(cards: readonly Card[] | null | undefined): readonly Card[] {
    for (const { id, untouchable } of cards ?? []) {
      if (this.flags.has(String(id))) this.Set(id, Boolean(untouchable));
    }
    return cards ?? [];
  }

  @action Clear() {
    this.flags.clear();
  }
}

export const UntouchableStore = new UntouchableStoreClass();
