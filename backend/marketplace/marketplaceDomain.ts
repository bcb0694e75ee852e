/*
 * Plugs the marketplace into the server: its routes, its two live channels and the tick that
 * drives the auctioneer. `start` listens to the events of `Listings`, so a bid or an ending
 * reaches open pages and notifications by one path, whether a request or the clock caused it.
 */
import { CardMarketplaceSocketEvents, SocketTypes } from '../../src/constants/SharedConstants';
import type { Domain } from '../server/Domain';
import type { Listener } from '../server/Pushes';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Auctioneer } from './Auctioneer';
import { bidRoutes } from './bidRoutes';
import { browseRoutes } from './browseRoutes';
import { type Listing, topBidOf } from './Listing';
import { Listings } from './Listings';
import { standingOf } from './listingRecords';
import { tellOfBid, tellOfEnd } from './notifications';
import { isFollowedBy } from './selectListings';
import { sellRoutes } from './sellRoutes';

const { CardMarketplace: Feed, CardMarketplaceListing: Page } = SocketTypes;
const { BidUpdate, ListingEnded } = CardMarketplaceSocketEvents;

/**
 * Picks the listeners of the feed whose own filters match the lot, so nobody hears of auctions
 * that their list leaves out.
 */
const feedsOf = ({ lot }: Listing) => ({ only: ({ query }: Listener) => isFollowedBy(lot, query) });

function start(world: World): void {
  const { events } = world.of(Listings);
  events.on('bid', (listing, outbid) => {
    const latestBid = { userId: topBidOf(listing)?.bidder.user.id ?? '' };
    // One message goes to many people, so it carries the standing that is the same for all. The
    // bidder's id lets each client see whether the bid is its own.
    const update = { listingId: listing.id, ...standingOf(listing), latestBid };
    world.live.send(Feed, feedsOf(listing), BidUpdate, update);
    world.live.send(Page, { topic: listing.id }, BidUpdate, update);
    tellOfBid(world, listing, outbid);
  });
  events.on('ended', (listing) => {
    const listingId = listing.id;
    world.live.send(Feed, feedsOf(listing), ListingEnded, { listingId });
    // The page hears of the end as one more bid update, with the final standing and bidding
    // switched off. The feed is sent only the id.
    world.live.send(Page, { topic: listingId }, BidUpdate, {
      listingId,
      ...standingOf(listing),
      canBid: false,
    });
    tellOfEnd(world, listing);
  });
}

function devRoutes(route: Route, world: World): void {
  route('POST /_dev/listings/:listingId/end', ({ params }): { status: string } => {
    const listing = world.of(Listings).asked(params.listingId);
    // Ends through the same method as a normal ending, so listeners are told as usual, and the
    // status is read afterwards.
    world.of(Listings).end(listing);
    return { status: listing.status };
  });
}

export const marketplaceDomain: Domain = {
  routes: [browseRoutes, bidRoutes, sellRoutes],
  devRoutes: [devRoutes],
  live: {
    CardMarketplace: { initialData: () => ({ isCompact: true, resetSecondsThreshold: 60 }) },
    CardMarketplaceListing: { topic: (_world, { query }) => query.listingId },
  },
  start,
  tick: (world) => world.of(Auctioneer).tick(),
};
