import { action, observable } from 'mobx';
import type { Id } from '@/api/records/common';

const gone = observable.set<string>();

/** The cards that the user has sold, given away for an offer or melted down since the app was started. */
export const GoneCardStore = {
  Has: (cardId: Id) => gone.has(String(cardId)),
  Add: action('GoneCardStore.Add', (cardIds: readonly Id[]) => {
    for (const cardId of cardIds) gone.add(String(cardId));
  }),
};
