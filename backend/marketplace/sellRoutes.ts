/*
 * Serves the form for selling or making an offer, and starts and cancels auctions. The form's
 * answer carries the price bounds, steps and durations, and the POST route checks an order against
 * the same `boundsOf` and `durationOptions`, so the form and the check agree. Creating a listing
 * goes from checks to fee to listing, in that order. A bad order is thrown as a `Refusal`, whereas
 * a cancellation that is not allowed comes back as an ordinary answer with `success: false`.
 */
import type { Id, RefusableAnswer } from '../../src/api/records/common';
import type {
  CardListing,
  ListingCreationInfo,
  ListingNotificationOption,
  ListingNotificationSettings,
} from '../../src/api/records/marketplace';
import { Balances } from '../currency/Balances';
import { Refusal } from '../server/Refusal';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { Listings } from './Listings';
import { factsOf, isSerial, type Lot, titleOf } from './Lot';
import { Lots } from './Lots';
import { listingRecordOf } from './listingRecords';
import { sellersOptions } from './notifications';
import { askedPrice, boundsOf, priceSteps } from './prices';

interface ListingOrder {
  listingType: string;
  cardId: Id;
  allowBids: boolean;
  /**
   * Here this is the seller's starting bid, read only if `allowBids` is set. In the form's answer
   * the same name means the lower bound of a price.
   */
  minBidPrice: number;
  /**
   * Becomes the listing's `target`.
   */
  buyNowPrice: number;
  durationInHours: number;
  notificationSettings: ListingNotificationSettings;
}

/**
 * Also quoted in the disclaimer below, so the text follows the amount charged.
 */
const listingFee = 2;

const durationOptions = [
  { value: 1, label: '1h' },
  { value: 6, label: '6h' },
  { value: 24, label: '1d' },
  { value: 72, label: '3d' },
  { value: 168, label: '7d' },
];

const offerOptions: ListingNotificationOption[] = [
  { id: 'answered', label: 'Offer is answered', defaultValue: true },
];

const listingWords = {
  buyNowDescription: 'Whoever pays this much wins at once.',
  bidDescription: 'The highest bid wins when the time is up.',
  listingDurationDescription: 'What is not sold by then stays yours.',
  disclaimer: `Listing costs ${listingFee} Zib, whether it sells or not.`,
};
const offerWords = {
  bidDescription: 'The owner can accept, decline or counter.',
  listingDurationDescription: 'The offer lapses if it is not answered by then.',
  disclaimer: 'The amount is held while the offer is open.',
};

/**
 * The sentences begin with a space because they are appended to the disclaimer. A card changes
 * hands with no side effects to tell of, so it adds nothing.
 */
function consequenceOf(lot: Lot): string {
  if (lot.card) return '';
  return isSerial(lot)
    ? ' The two cards swap their serial numbers.'
    : ` The seller's plays and performances of ${factsOf(lot).label} go with it.`;
}

/** The form of a listing or an offer, and the beginning and withdrawal of an auction. */
export function sellRoutes(route: Route, world: World): void {
  const lots = world.of(Lots);
  const listings = world.of(Listings);

  route(
    'GET /cardmarketplacelistings/:listingType/:cardId/info',
    ({
      params,
      query,
      account,
    }): { info: ListingCreationInfo; notificationOptions: ListingNotificationOption[] } => {
      const lot = lots.asked(params.listingType, params.cardId);
      const isOffer = query.type === 'offer';
      const words = isOffer ? offerWords : listingWords;
      // Later spreads win: the longer disclaimer must come after `words`, or the plain one would
      // replace it.
      return {
        info: {
          ...lots.record(lot, account),
          ...{ ...words, disclaimer: words.disclaimer + consequenceOf(lot) },
          ...{ ...boundsOf(lot), bidIncrement: 1, bidIncrementRanges: priceSteps, durationOptions },
        },
        notificationOptions: isOffer ? offerOptions : sellersOptions,
      };
    },
  );

  route('POST /cardmarketplacelistings', ({ body, account }): { listing: CardListing } => {
    const order = body<ListingOrder>();
    const lot = lots.asked(order.listingType, order.cardId);
    const objection = lots.sellerObjection(account, lot);
    if (objection) throw new Refusal(400, objection);
    // Only a listed duration is accepted, so 2 hours is refused though it lies between two
    // options. No option is 0, which lets the next line treat a falsy value as not found.
    const hours = durationOptions.find(({ value }) => value === order.durationInHours)?.value;
    if (!hours) throw new Refusal(400, 'Choose a duration.');
    const target = askedPrice(order.buyNowPrice, lot);
    // Undefined means that the listing takes no bids. A price that passed `askedPrice` is at least
    // 5, so the truth test below skips only that case.
    const startingBid = order.allowBids ? askedPrice(order.minBidPrice, lot) : undefined;
    // Equal prices are refused too: with a target of 100, a starting bid of 99 passes and 100 does
    // not.
    if (startingBid && startingBid >= target)
      throw new Refusal(400, 'The starting bid must be below the price.');
    // Charged only after every check above, so an order refused there costs nothing.
    world.of(Balances).book(account, -listingFee, `Listed ${titleOf(lot)}`);
    const endsAt = new Date(Date.now() + hours * 3_600_000).toISOString();
    const listing = listings.create(account, lot, { startingBid, target, endsAt });
    // Settings are kept per account, here under the seller's.
    if (order.notificationSettings) listing.settings.set(account, order.notificationSettings);
    return { listing: listingRecordOf(world, listing, account) };
  });

  route('PUT /cardmarketplacelistings/:listingId/cancel', ({ params, account }): RefusableAnswer => {
    const listing = listings.asked(params.listingId);
    const message = listings.objectionToCancel(listing, account);
    if (message) return { success: false, message };
    listings.cancel(listing);
    return { success: true, message: 'Listing cancelled' };
  });
}
