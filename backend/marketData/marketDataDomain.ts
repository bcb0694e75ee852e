/*
 * Answers requests for the market value of a lot and for a card's past auctions. A value request
 * names its lot by card or pass, or by listing, and gets a new `Comparison` built from its query.
 * Summary, charts, pickers and activity of one answer share that comparison, so they rest on the
 * same tier and window. The auction history does without one and reads the log of sales directly.
 */
import type {
  CardAuctionHistoryEntry,
  FmvActivity,
  FmvData,
  MedianPreview,
} from '../../src/api/records/marketplace';
import { briefRecord } from '../accounts/Account';
import { Cards } from '../cards/Cards';
import { Listings } from '../marketplace/Listings';
import type { Lot } from '../marketplace/Lot';
import { Lots } from '../marketplace/Lots';
import { Sales } from '../marketplace/Sales';
import { pageBefore } from '../paging';
import type { Domain } from '../server/Domain';
import type { Asked, Route } from '../server/Route';
import type { World } from '../World';
import { withCommas } from '../wording';
import { activityOf, lineOf } from './activityOf';
import { Comparison } from './Comparison';
import { chartsOf, medianOf, perRatingOf, summaryOf } from './figures';

function marketDataRoutes(route: Route, world: World): void {
  // `cardId` is a pass's id if `listingType` names one of the pass types, and a card's id if it is
  // missing.
  const byCard = ({ params, query }: Asked<'/:cardId'>) =>
    new Comparison(world, world.of(Lots).asked(query.listingType, params.cardId), query);
  // The lot is taken from the listing whatever its status, so this works for an ended auction too.
  const byListing = ({ params, query }: Asked<'/:listingId'>) =>
    new Comparison(world, world.of(Listings).asked(params.listingId).lot, query);

  function dataOf(
    comparison: Comparison,
    asked: Pick<Asked, 'query' | 'viewer'>,
    ids: FmvData['recentListingActivity'],
  ): FmvData {
    // `ids` repeats the card or listing id of the request. The listing type comes from the lot, so
    // it is filled in even if the query had none.
    return {
      ...comparison.pickers,
      cardHeader: headerOf(comparison.lot),
      summaryInfo: summaryOf(comparison),
      charts: chartsOf(comparison),
      recentListingActivity: {
        ...ids,
        listingType: comparison.lot.listingType,
        ...activityOf(world, comparison, asked),
      },
    };
  }

  route('GET /marketplace/fmv/:cardId', (asked): FmvData => dataOf(byCard(asked), asked, asked.params));

  route(
    'GET /marketplace/fmv/listing/:listingId',
    (asked): FmvData => dataOf(byListing(asked), asked, asked.params),
  );

  // The comparison is made anew from this query. The rows match the figures of the full answer
  // only if the same `tier` and `windowDays` are sent again.
  route(
    'GET /marketplace/fmv/:cardId/recent-activity',
    (asked): FmvActivity => activityOf(world, byCard(asked), asked),
  );

  route(
    'GET /marketplace/fmv/listing/:listingId/recent-activity',
    (asked): FmvActivity => activityOf(world, byListing(asked), asked),
  );

  route('GET /marketplace/fmv/:cardId/median-preview', (asked): { medianPreview?: MedianPreview } => {
    const comparison = byCard(asked);
    const median = medianOf(comparison);
    // Without sales the answer is an empty object instead of a price of 0.
    if (median === undefined) return {};
    return {
      medianPreview: {
        label: 'Median',
        value: withCommas(median),
        zibPerRating: perRatingOf(comparison.lot, median),
      },
    };
  });

  route(
    'GET /cardauctionhistory/:cardId',
    ({ params, query }): { auctionHistory: CardAuctionHistoryEntry[] } => {
      const card = world.of(Cards).asked(params.cardId);
      // Keeps the auctions of this very card, not of other copies, and leaves out sales that have
      // no listing. `createdAt` is there for `pageBefore`, as the records below read `soldAt`.
      const auctions = world
        .of(Sales)
        .of(card.moment)
        .filter(({ lot, listingId }) => lot.card === card && listingId)
        .map((sale) => ({ ...sale, createdAt: sale.soldAt }));
      return {
        auctionHistory: pageBefore(auctions, query.before).map(({ id, buyer, seller, amount, soldAt }) => ({
          ...{ id, user: briefRecord(buyer), amountDisplay: withCommas(amount), endsAt: soldAt },
          from: { user: briefRecord(seller) },
        })),
      };
    },
  );
}

/**
 * The rows of the activity take both texts as plain strings, while the header wants each wrapped
 * in an object.
 */
function headerOf(lot: Lot): FmvData['cardHeader'] {
  const { rarityLabel, serialDisplay, ...line } = lineOf(lot);
  return { ...line, rarityLabel: { text: rarityLabel }, serialDisplay: { text: serialDisplay } };
}

/** What cards are worth, all of it worked out from the marketplace's log of sales. */
export const marketDataDomain: Domain = { routes: [marketDataRoutes] };
