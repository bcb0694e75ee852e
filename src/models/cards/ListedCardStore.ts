import { action, observable } from 'mobx';
import type { Id } from '@/api/records/common';

const listed = observable.set<string>();

/** The cards that the user has put up for auction since they were fetched: their records still call them free. */
export const ListedCardStore = {
  Has: (cardId: Id) => listed.has(String(cardId)),
  Add: action('ListedCardStore.Add', (cardId: Id) => void listed.add(String(cardId))),
  Remove: action('ListedCardStore.Remove', (cardId: Id) => void listed.delete(String(cardId))),
};
