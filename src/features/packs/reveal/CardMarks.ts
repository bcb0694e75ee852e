import { action, observable } from 'mobx';
import type { Id } from '@/api/records/common';
import { GoneCardStore } from '@/models/cards/GoneCardStore';

/** What has become of a pack's cards since it was opened. For cards only: boosters have ids of their own. */
export class CardMarks {
  private readonly listedCardIds = observable.set<Id>();

  /** For a card's menu. */
  readonly handlers = {
    onCardListed: action((cardId: Id) => this.listedCardIds.add(cardId)),
  };

  of(cardId: Id) {
    if (GoneCardStore.TimesGone(cardId) > 0) return { icon: 'checkmark', label: 'Sold' } as const;
    return this.listedCardIds.has(cardId) ? ({ icon: 'bank', label: 'Listed' } as const) : null;
  }
}
