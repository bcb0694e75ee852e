import { isOpen } from '../../backend/marketplace/Listing';
import { Listings } from '../../backend/marketplace/Listings';
import { seeded } from '../../backend/seeded';
import type { World } from '../../backend/World';

/** A fan's auction of a card, with bids, that runs for days yet. */
export function runningListing(world: World): { listingId: number } {
  const listings = world.of(Listings).of({ sport: seeded.sport });
  const listing = listings.findLast((each) => isOpen(each) && each.lot.card && each.bids.length > 1);
  if (!listing) throw new Error('No auction is running');
  return { listingId: listing.id };
}
