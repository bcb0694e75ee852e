/*
 * Answers the requests that concern a single auction: its prices, its bids, its menu and what a
 * person wants to hear of it. Each handler looks the listing up by its id, leaves the rules to
 * `Listings` and takes the shape of the answer from the record and notification helpers. A refused
 * bid is an ordinary answer with `success: false`, so that it can carry fresh prices or an offer
 * of Zib.
 */
import type { RefusableAnswer, SuccessAnswer } from '../../src/api/records/common';
import type {
  BidHistoryEntry,
  BidInfo,
  CardListing,
  ListingNotificationOption,
  ListingNotificationSettings,
} from '../../src/api/records/marketplace';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { isOpen, leastBidOf } from './Listing';
import { Listings } from './Listings';
import { bidHistoryOf, bidInfoOf, standingFor } from './listingRecords';
import { optionsFor, settingsOf } from './notifications';

interface BidAnswer extends RefusableAnswer {
  updatedInfo?: BidInfo;
  listingInfo?: Partial<CardListing>;
  showInlinePurchase?: boolean;
}

interface MenuOptions {
  notificationOptions?: ListingNotificationOption[];
  userNotificationSettings?: ListingNotificationSettings;
  canCancel?: boolean;
}

/** One auction's bids and its menu. */
export function bidRoutes(route: Route, world: World): void {
  const listings = world.of(Listings);

  route('GET /cardmarketplacelistings/:listingId/bidinfo', ({ params }): { info: BidInfo } => ({
    info: bidInfoOf(listings.asked(params.listingId)),
  }));

  route(
    'GET /cardmarketplacelistings/:listingId/bidhistory',
    ({ params, viewer }): { bidHistory: BidHistoryEntry[] } => ({
      bidHistory: bidHistoryOf(listings.asked(params.listingId), viewer),
    }),
  );

  route('POST /cardmarketplacelistings/:listingId/bid', ({ params, body, account }): BidAnswer => {
    const listing = listings.asked(params.listingId);
    const amount = Number(body<{ bidAmount: number }>().bidAmount);
    // The time may have run out since the last tick. Ending the auction first lets the objection
    // be judged by its true state.
    listings.endIfDue(listing);
    const objection = listings.objection(listing, account, amount);
    if (objection) {
      // New prices help only when the bid was too low for a running auction: 40 when the least is
      // 41, say. Other objections come without them.
      const updatedInfo = isOpen(listing) && amount < leastBidOf(listing) ? bidInfoOf(listing) : undefined;
      return {
        success: false,
        message: objection.message,
        updatedInfo,
        showInlinePurchase: objection.isTooPoor,
      };
    }
    listings.bid(listing, account, amount);
    return { success: true, listingInfo: standingFor(listing, account) };
  });

  route('GET /cardmarketplacelistings/:listingId/menuoptions', ({ params, viewer }): MenuOptions => {
    const listing = listings.asked(params.listingId);
    // Guests get an empty menu, and so does everybody once the auction is over.
    if (!viewer || !isOpen(listing)) return {};
    return {
      notificationOptions: optionsFor(listing, viewer),
      userNotificationSettings: settingsOf(listing, viewer),
      canCancel: !listings.objectionToCancel(listing, viewer),
    };
  });

  route(
    'PUT /cardmarketplacelistings/:listingId/notificationsettings',
    ({ params, body, account }): SuccessAnswer => {
      const settings = body<{ settings: ListingNotificationSettings }>().settings ?? {};
      // Replaces the earlier choice as a whole. An empty object counts as a choice too, and turns
      // every notice off.
      listings.asked(params.listingId).settings.set(account, settings);
      return { success: true };
    },
  );
}
