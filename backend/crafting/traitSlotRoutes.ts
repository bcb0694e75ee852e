/*
 * Shows and fills the slots of a collection, where each trait of a category has a slot for one
 * card. Which slot a card fills is kept on the card itself as indexTagId, so reading a slot means
 * searching the owner's cards for its tag.
 */
import type { CollectionTraitInfo } from '../../src/api/records/cards';
import type { RefusableAnswer } from '../../src/api/records/common';
import { hasTrait } from '../cards/Card';
import { Cards } from '../cards/Cards';
import type { Route } from '../server/Route';
import type { World } from '../World';

const slot = '/collection/:sport/season/:season/entity/:entityType/category/:categoryId/tag/:tagId';

export function traitSlotRoutes(route: Route, world: World): void {
  const cards = world.of(Cards);

  // The cards are those of the person in the path, while the record is made for whoever is
  // looking.
  route(`GET ${slot}/user/:userId`, ({ params, viewer }): { info: CollectionTraitInfo } => {
    const owned = cards
      .of(world.accounts.asked(params.userId), params)
      .filter(({ moment }) => moment.category.id === Number(params.categoryId));
    // The path holds text and indexTagId is a number, hence the conversion before ===.
    const indexed = owned.find(({ indexTagId }) => indexTagId === Number(params.tagId));
    return {
      info: {
        indexedCard: indexed ? cards.record(indexed, viewer) : null,
        hasCards: owned.some((card) => hasTrait(card, params.tagId)),
        cardIndexMap: Object.fromEntries(
          owned.flatMap(({ id, indexTagId }) => (indexTagId ? [[id, indexTagId]] : [])),
        ),
      },
    };
  });

  route(`PUT ${slot}/card/:cardId`, ({ params, account }): RefusableAnswer => {
    const card = cards.asked(params.cardId, account);
    const { category, traits } = card.moment;
    const trait = traits.find(({ id }) => id === Number(params.tagId));
    // The card must have the slot's trait and be of its category; otherwise nothing changes.
    if (!trait || category.id !== Number(params.categoryId))
      return { success: false, message: 'That card does not fit this slot.' };
    // A card has one indexTagId, so filling a second slot with it empties the first.
    cards.fillSlot(card, trait.id);
    return { success: true, message: `${trait.label} is filled` };
  });
}
