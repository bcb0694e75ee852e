/*
 * Serves the collection map, on which each trait of a category is a slot for one card, and fills
 * its slots automatically. Both routes rely on slotOf to find the card in a slot and the best
 * spare for it, so the hints on the map and the result of a fill follow the same rule. Filling
 * changes cards through cards.fillSlot; reading the map changes nothing.
 */
import { sortBy } from 'es-toolkit';
import type { AutoFillInfo, CollectionMapCategory } from '../../src/api/records/cards';
import type { RefusableAnswer } from '../../src/api/records/common';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { type Card, hasTrait } from '../cards/Card';
import { Cards } from '../cards/Cards';
import { isOf } from '../cards/Moment';
import { found } from '../server/found';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { counted } from '../wording';
import { inCategory, scoreOf, slotOf } from './slots';

const autoFillInfo: AutoFillInfo = {
  label: 'Auto-fill',
  header: 'Auto-fill',
  description: 'Spare cards go into empty slots, and into those where they score more.',
  options: [
    { value: ActivityEntities.General, label: 'Best cards' },
    { value: ActivityEntities.Player, label: 'Cards of a player' },
    { value: ActivityEntities.Team, label: 'Cards of a team' },
  ],
};

export function mapRoutes(route: Route, world: World): void {
  const cards = world.of(Cards);

  route(
    'GET /collection/:sport/season/:season/entity/:entityType/user/:userId',
    ({ params, viewer }): { info: { categories: CollectionMapCategory[] }; autoFillInfo?: AutoFillInfo } => {
      const owner = world.accounts.asked(params.userId);
      const owned = cards.of(owner, params);
      // False for a visitor who isn't signed in, too.
      const isOwn = viewer === owner;
      const categories = cards
        .set(params)
        .categories(params.entityType)
        .map(({ id, label, traits }) => {
          const ofCategory = inCategory(owned, id);
          return {
            collectingCategoryId: id,
            label,
            filledTraits: ofCategory.filter(({ indexTagId }) => indexTagId).length,
            totalTraits: traits.length,
            score: scoreOf(ofCategory),
            traits: traits.map((trait) => {
              // Spare cards are the owner's business: the two hints below are false for every
              // other viewer. A better spare is reported only for a slot that already has a card.
              const { card, spare, isImproved } = slotOf(trait, ofCategory);
              return {
                ...trait,
                card: card && cards.record(card, viewer),
                hasAvailableCard: isOwn && Boolean(spare),
                hasHigherValue: isOwn && Boolean(card) && isImproved,
              };
            }),
          };
        });
      // An owner without cards in this set gets no auto-fill either, as there is nothing to fill
      // with.
      return { info: { categories }, autoFillInfo: isOwn && owned.length > 0 ? autoFillInfo : undefined };
    },
  );

  route(
    'PUT /collection/:sport/season/:season/entity/:entityType/category/:categoryId',
    ({ params, query: { fillEntityType = '', fillEntityId }, account }): RefusableAnswer => {
      const { id, traits } = found(
        cards.set(params).categories(params.entityType),
        params.categoryId,
        'category',
      );
      const owned = inCategory(cards.of(account, params), id);
      // Limits only which spare cards may go in. A card already in a slot can give way whatever
      // its player or team, and without an id every card may be used.
      const mayFill = ({ moment }: Card) => !fillEntityId || isOf(moment, fillEntityType, fillEntityId);
      // The traits with the fewest cards choose first. A card that gives way is spare again, so all choose anew.
      const inTurn = sortBy(traits, [(trait) => owned.filter((card) => hasTrait(card, trait.id)).length]);
      const filled = new Set<number>();
      // One slot changes in each round, and all are then looked at again. owned isn't fetched
      // anew, so this relies on fillSlot updating the same Card objects. The loop ends because a
      // card replaces only one of lower worth or goes into an empty slot.
      for (;;) {
        const next = inTurn
          .map((trait) => ({ trait, ...slotOf(trait, owned, mayFill) }))
          .find(({ isImproved }) => isImproved);
        if (!next?.spare) break;
        cards.fillSlot(next.spare, next.trait.id);
        // A set, because a slot may be improved more than once and should count once in the
        // message.
        filled.add(next.trait.id);
      }
      if (filled.size === 0) return { success: false, message: 'No spare card would add to your score.' };
      return { success: true, message: `Filled ${counted(filled.size, 'slot')}` };
    },
  );
}
