import { maxBy, sumBy } from 'es-toolkit';
import { type Card, hasTrait, worthOf } from '../cards/Card';
import type { Trait } from '../cards/traits';

export const inCategory = (cards: readonly Card[], categoryId: string | number) =>
  cards.filter(({ moment }) => moment.category.id === Number(categoryId));

/** Only cards in slots count. */
export const scoreOf = (cards: readonly Card[]) =>
  sumBy(cards, (card) => (card.indexTagId ? worthOf(card) : 0));

/** A slot as one person's cards of its category fill it, with the best spare card that fits. */
export function slotOf({ id }: Trait, cards: readonly Card[], mayFill: (card: Card) => boolean = () => true) {
  const card = cards.find(({ indexTagId }) => indexTagId === id);
  const spare = maxBy(
    cards.filter((each) => !each.indexTagId && hasTrait(each, id) && mayFill(each)),
    worthOf,
  );
  return { card, spare, isImproved: Boolean(spare && (!card || worthOf(spare) > worthOf(card))) };
}
