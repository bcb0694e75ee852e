/*
 * Filters and sorts a list of cards by the text values of a query. selectCards parses the lists
 * and bounds, builds one predicate from them and hands what passes to sortCards. A filter that the
 * query leaves out lets every card through, while a list that can't be read is refused with status
 * 400.
 */
import { orderBy } from 'es-toolkit';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Passes } from '../passes/Passes';
import { Refusal } from '../server/Refusal';
import type { Asked } from '../server/Route';
import type { World } from '../World';
import { type Card, hasTrait, worthOf } from './Card';
import { Cards } from './Cards';
import { isOf } from './Moment';

const acquired = (card: Card) => Date.parse(card.acquiredAt);

/** The orders of a list of cards; the first is the default. Each puts its highest measure first. */
const views: { id: string; label: string; measure: (card: Card) => number }[] = [
  { id: 'recent', label: 'Recent', measure: acquired },
  { id: 'rarity', label: 'Rarity', measure: (card) => card.rarity * 100 + card.moment.value },
  { id: 'rating', label: 'Rating', measure: (card) => card.moment.value },
  { id: 'energy', label: 'Energy', measure: worthOf },
  { id: 'serial', label: 'Lowest serial', measure: (card) => -card.mintNumber },
  { id: 'oldest', label: 'Oldest', measure: (card) => -acquired(card) },
];

export const cardViewOptions = views.map(({ id, label }) => ({ id, label }));

/**
 * An unknown or missing view falls back to the first. Equal measures are settled by id, the higher
 * first, which keeps the order stable from page to page.
 */
function sortCards(cards: readonly Card[], view: string | undefined): Card[] {
  const { measure } = views.find(({ id }) => id === view) ?? views[0];
  return orderBy(cards, [measure, 'id'], ['desc', 'desc']);
}

/**
 * Expects a JSON array, such as "[101,302]". Missing or empty text gives an empty list.
 */
function numbersIn(list: string | undefined): number[] {
  try {
    return list ? JSON.parse(list).map(Number) : [];
  } catch {
    // Valid JSON that isn't an array ends here too, because it has no map method to call.
    throw new Refusal(400, `${list} is no list.`);
  }
}

/** Those of the cards that the query of a card list asks for, in its order. "Owned" is whom the viewer has a pass of. */
export function selectCards(
  world: World,
  cards: readonly Card[],
  query: Asked['query'],
  viewer: Account | undefined,
): Card[] {
  const { tagId, collectingCategoryId, rarity = 'all', filterEntityType, filterEntityId } = query;
  const tagIds = [...numbersIn(query.filterTagIds), ...(tagId ? [tagId] : [])];
  // Each bound has its own default: "[2]" means from 2 to 10. Both ends are included.
  const [lowest = -10, highest = 10] = numbersIn(query.filterRatingBounds);
  // Without a viewer nobody holds a pass, so "unowned" fits every card and the two owned filters
  // fit none.
  const passesOf = ({ moment }: Card) => (viewer ? world.of(Passes).holding(viewer, moment) : []);
  const owning = (type: ActivityEntities) => (card: Card) =>
    passesOf(card).some(({ entityType }) => entityType === type);
  // An unknown filter name gives undefined, which the predicate below treats as no filter.
  const isCustom = new Map<string | undefined, (card: Card) => boolean>([
    ['ownedPlayers', owning(ActivityEntities.Player)],
    ['ownedTeams', owning(ActivityEntities.Team)],
    ['unowned', (card) => passesOf(card).length === 0],
    ['untouchable', (card) => world.of(Cards).isLocked(card)],
  ]).get(query.filterCustomType);
  // The custom filter stands last, so passes are looked up only for cards that meet all the other
  // conditions.
  const fits = (card: Card) => {
    const { moment } = card;
    return (
      (!collectingCategoryId || moment.category.id === Number(collectingCategoryId)) &&
      (rarity === 'all' || card.rarity === Number(rarity)) &&
      (!filterEntityType || !filterEntityId || isOf(moment, filterEntityType, filterEntityId)) &&
      (!query.filterUserId || card.owner.user.id === query.filterUserId) &&
      moment.value >= lowest &&
      moment.value <= highest &&
      tagIds.every((id) => hasTrait(card, id)) &&
      (isCustom?.(card) ?? true)
    );
  };
  return sortCards(cards.filter(fits), query.view);
}
