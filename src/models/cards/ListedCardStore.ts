import { action, observable } from 'mobx';
import type { Id, Timestamp } from '@/api/records/common';
import { TimeStore } from '@/core/stores/TimeStore';

const endings = observable.map<string, number>();

/** The cards that the user has just put up for auction, until that ends: their older records call them free. */
export const ListedCardStore = {
  Has: (cardId: Id) => (endings.get(String(cardId)) ?? 0) > TimeStore.Present,
  Add: action('ListedCardStore.Add', (cardId: Id, endsAt: Timestamp) => {
    endings.set(String(cardId), new Date(endsAt).getTime());
  }),
  Remove: action('ListedCardStore.Remove', (cardId: Id) => void endings.delete(String(cardId))),
  /** The next account may have bought one of them. */
  Clear: action('ListedCardStore.Clear', () => endings.clear()),
};
