import { Cards } from '../../backend/cards/Cards';
import { Crafts } from '../../backend/crafting/Crafts';
import { seeded } from '../../backend/seeded';
import type { World } from '../../backend/World';

const setOf = (world: World) => world.of(Cards).set(seeded);

export const seasonOf = (world: World) => ({ sport: seeded.sport, season: setOf(world).season });

/** One of mara's crafts, which asks for cards of a category. */
export function craftOffer(world: World) {
  const { items, ...craftInfo } = world
    .of(Crafts)
    .offers(world.accounts.asked(seeded.users.mara), setOf(world));
  return { ...seasonOf(world), item: items[1], craftInfo };
}

/** A slot of mara's collection that her legendary card fits. */
export function traitSlot(world: World) {
  const { entityType, category, traits } = world.of(Cards).asked(seeded.cards.legendary).moment;
  return {
    ...seasonOf(world),
    entityType,
    userId: seeded.users.mara,
    collectingCategoryId: category.id,
    categoryLabel: category.label,
    categoryTraits: traits,
    tagId: traits[0].id,
    label: traits[0].label,
    canManage: true,
  };
}
