import { action, observable } from 'mobx';
import type { Id } from '@/api/records/common';

const departures = observable.map<string, number>();

/** The cards that the user has sold, given away for an offer or melted down since the app was started. */
export const GoneCardStore = {
  /** One that was given away can be bought back, and go again. */
  TimesGone: (cardId: Id) => departures.get(String(cardId)) ?? 0,
  Add: action('GoneCardStore.Add', (cardIds: readonly Id[]) => {
    for (const cardId of cardIds) departures.set(String(cardId), GoneCardStore.TimesGone(cardId) + 1);
  }),
};
