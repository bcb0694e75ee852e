/*
 * Turns a listing into what clients are shown. The standing comes in two layers: `standingOf`
 * holds what is the same for everybody and can be broadcast, and `standingFor` adds what depends
 * on the viewer. A full record lays the latter over the record of the lot. Nothing here changes a
 * listing.
 */
import { uniq } from 'es-toolkit';
import type { BidHistoryEntry, BidInfo, CardListing } from '../../src/api/records/marketplace';
import { type Account, briefRecord } from '../accounts/Account';
import type { World } from '../World';
import { withCommas } from '../wording';
import { isOpen, type Listing, leastBidOf, priceOf, topBidOf } from './Listing';
import { Lots } from './Lots';
import { onStep, priceSteps, stepAt } from './prices';

/**
 * A status without an entry here, such as sold, leaves `detailDisplay` undefined.
 */
const endings: Partial<Record<Listing['status'], string>> = { expired: 'Not sold', cancelled: 'Cancelled' };

/** What bids and the end change, as it is for everybody. */
export function standingOf(listing: Listing) {
  const { status, endsAt, bids, startingBid } = listing;
  const top = topBidOf(listing);
  return {
    ...{ status, endsAt, detailDisplay: endings[status] },
    bidCountDisplay: bids.length > 0 ? String(bids.length) : '',
    currentBidPriceDisplay: withCommas(priceOf(listing)),
    currentBidPriceIcon: startingBid === undefined && isOpen(listing) ? 'lightning' : '',
    winnerInfo: top && status === 'sold' ? { user: briefRecord(top.bidder) } : null,
  };
}

export function standingFor(listing: Listing, viewer: Account | undefined) {
  // A top bid means something only while the auction runs or after it has sold. The check for a
  // viewer matters as well: with no bids and a guest, both sides would be undefined and therefore
  // equal.
  const counts = isOpen(listing) || listing.status === 'sold';
  return {
    ...standingOf(listing),
    canBid: isOpen(listing) && Boolean(viewer),
    isTopBidder: counts && Boolean(viewer) && topBidOf(listing)?.bidder === viewer,
    isListingUser: listing.seller === viewer,
  };
}

/**
 * Later parts win, so the id is that of the listing and the user is its seller, whatever the lot's
 * record says.
 */
export const listingRecordOf = (
  world: World,
  listing: Listing,
  viewer: Account | undefined,
): CardListing => ({
  ...world.of(Lots).record(listing.lot, viewer),
  ...standingFor(listing, viewer),
  id: listing.id,
  userId: listing.seller.user.id,
});

export function bidInfoOf(listing: Listing): BidInfo {
  const { target } = listing;
  const least = leastBidOf(listing);
  // Offers the least bid and two bolder ones, 2 and 6 steps up. If the least is 41 and the step
  // there is 1, these are 41, 43 and 47. Duplicates are dropped, and so is whatever reaches the
  // target, which is left to the buy-now price.
  const quickBids = uniq([least, onStep(least + 2 * stepAt(least)), onStep(least + 6 * stepAt(least))]);
  return {
    lastBidAmountDisplay: withCommas(priceOf(listing)),
    quickBidOptions: quickBids
      .filter((amount) => amount < target)
      .map((amount) => ({ amount, display: withCommas(amount) })),
    buyNowPrice: target,
    buyNowLabel: `Buy now for ${withCommas(target)}`,
    buyNowDescription: 'Meet the target and win at once.',
    ...{ minCustomBid: least, maxCustomBid: target, startingBidPrice: least },
    ...{ increment: stepAt(least), incrementRanges: priceSteps },
    disclaimer: 'A bid cannot be taken back.',
    secondaryDisclaimer: 'Its amount is held until you are outbid, and paid if you win.',
  };
}

/** Highest first. Nobody learns who the others are. */
export function bidHistoryOf(listing: Listing, viewer: Account | undefined): BidHistoryEntry[] {
  const topLabel = listing.status === 'sold' ? 'Winning bid' : 'Top bid';
  // Bids are stored oldest first. `toReversed` makes a copy, so the listing keeps its order. The
  // viewer's own label goes before the others, so a winner reads "Your bid".
  return listing.bids.toReversed().map(({ id, bidder, amount, createdAt }, place) => ({
    ...{ id, createdAt, bidAmountDisplay: withCommas(amount), isTopBid: place === 0 },
    bidLabel: bidder === viewer ? 'Your bid' : place === 0 ? topLabel : undefined,
  }));
}
