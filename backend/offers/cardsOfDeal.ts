import type { Card } from '../cards/Card';
import { Listings } from '../marketplace/Listings';
import { factsOf, itemOf } from '../marketplace/Lot';
import { Lots } from '../marketplace/Lots';
import { Sales } from '../marketplace/Sales';
import type { Asked } from '../server/Route';
import type { World } from '../World';
import { Offers } from './Offers';

/** The cards that go with the pass of the listing or offer that a query names, or that went with it. */
export function cardsOfDeal(world: World, { listingId, offerId }: Asked['query']): Card[] | undefined {
  if (!listingId && !offerId) return undefined;
  const deal = offerId ? world.of(Offers).find(offerId) : world.of(Listings).find(listingId);
  if (!deal) return [];
  const sale = world
    .of(Sales)
    .of(factsOf(deal.lot))
    .find((each) => (offerId ? each.offerId : each.listingId) === deal.id);
  if (sale) return sale.cardsAlong?.filter(({ isDestroyed }) => !isDestroyed) ?? [];
  return itemOf(deal.lot).owner === deal.seller ? world.of(Lots).cardsAlong(deal.lot) : [];
}
