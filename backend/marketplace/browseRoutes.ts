/*
 * Serves the pages on which auctions are looked through, together with the filters and sort orders
 * that those pages offer. The filter options are fixed when the module loads, while the seasons
 * are read from the world's schedule on each request. Listings are picked either by the query, in
 * `selectListings`, or by the person they concern, and both ways end in `recordsOf`, which words
 * each record for its viewer. The public list pages by offset, and a person's own list by the end
 * time of the last one seen.
 */
import { difference, orderBy, pick } from 'es-toolkit';
import type { OptionRecord } from '../../src/api/records/common';
import type { CardListing, MarketplaceInfo } from '../../src/api/records/marketplace';
import {
  ActivityEntities,
  CardMarketplaceListingTypes,
  SportTypes,
} from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { wordsOf } from '../cards/gridRoutes';
import { rarities } from '../cards/rarities';
import { Fans } from '../comments/Fans';
import { playedSports } from '../games/simulator/createMatch';
import { pageAfter, timeOf } from '../paging';
import { seeded } from '../seeded';
import type { Route } from '../server/Route';
import type { World } from '../World';
import { isOpen, type Listing, topBidOf } from './Listing';
import { Listings } from './Listings';
import { listingRecordOf } from './listingRecords';
import { listingsIn, selectListings, sorts } from './selectListings';

type Facets = Record<`${'rarity' | 'listingType' | 'prestige' | 'cohort'}Options`, OptionRecord[]>;

const pageSize = 20;
const all = { id: 'all', label: 'All' };

/**
 * The ids are what the feed's query sends back, as in `rarity=3` or `listingType=UserPassFull`.
 * Prestige counts from 1, so the first level, I, has the id 1.
 */
const facets: Facets = {
  rarityOptions: [all, ...rarities.map(({ level, label }) => ({ id: level, label }))],
  listingTypeOptions: [
    all,
    { id: CardMarketplaceListingTypes.Card, label: 'Plays and performances' },
    { id: CardMarketplaceListingTypes.UserPassFull, label: 'Players and teams' },
    { id: CardMarketplaceListingTypes.UserPassSerial, label: 'Serial numbers' },
  ],
  prestigeOptions: [
    all,
    ...['I', 'II', 'III'].map((level, place) => ({ id: place + 1, label: `Prestige ${level}` })),
  ],
  cohortOptions: [
    all,
    { id: ActivityEntities.Play, label: 'Plays' },
    { id: ActivityEntities.PlayerBoxScore, label: 'Performances' },
  ],
};

function marketplaceInfo({ schedule }: World): MarketplaceInfo {
  const seasons = schedule.archive.years.map((year) => ({ id: year, label: String(year) }));
  // Builds an object with one entry for each sport that is played, its value worked out by the
  // function given.
  const bySport = <Value>(valueFor: (sport: SportTypes) => Value) =>
    Object.fromEntries(playedSports.map((sport) => [sport, valueFor(sport)]));
  // Every sport has the same seasons. A sport is excluded when it is not played, and NCAABB is
  // excluded in any case.
  return {
    sportSeasonMap: bySport(() => seasons),
    excludedSports: [...difference(Object.values(SportTypes), playedSports), SportTypes.NCAABB],
    sportsExcludeAll: [SportTypes.Golf],
    teamOnlySports: playedSports.filter((sport) => wordsOf(sport).isTeamBasedCollectingSport),
    sportToTeamDisplay: bySport((sport) => wordsOf(sport).teamDisplay),
  };
}

/** The lists of auctions: everybody's, a play's, a person's. */
export function browseRoutes(route: Route, world: World): void {
  // The viewer is passed on because a record says whether this person may bid, leads or is the
  // seller.
  const recordsOf = (page: Listing[], viewer?: Account) =>
    page.map((each) => listingRecordOf(world, each, viewer));

  /** Only fans have running auctions in the sports that nobody has asked for yet. */
  const concerning = (person: Account) =>
    listingsIn(world, world.of(Fans).all.includes(person) ? undefined : seeded.sport);

  route('GET /cardmarketplaceconfiguration', (): { info: MarketplaceInfo } & Facets => ({
    info: marketplaceInfo(world),
    ...facets,
  }));

  route(
    'GET /cardmarketplacelistings/entityconfiguration',
    (): { info: { viewOptions: OptionRecord[]; sortOptions: OptionRecord[] } } => ({
      info: {
        viewOptions: [
          { value: 'active', label: 'Active' },
          { value: 'sold', label: 'Sold' },
        ],
        sortOptions: sorts.map((sort) => pick(sort, ['value', 'label'])),
      },
    }),
  );

  route(
    'GET /cardmarketplacelistings',
    ({ query, viewer }): { listings: CardListing[]; listingCount: number } => {
      const found = selectListings(world, query, viewer);
      // The count is of everything found, not of the page, so a client can tell how much is left.
      return {
        listings: recordsOf(pageAfter(found, query.offset, pageSize), viewer),
        listingCount: found.length,
      };
    },
  );

  route('GET /cardmarketplacelistings/:listingId', ({ params, viewer }): { listing?: CardListing } => {
    // `find` may come back with nothing, and the answer then simply has no listing.
    const listing = world.of(Listings).find(params.listingId);
    return { listing: listing && listingRecordOf(world, listing, viewer) };
  });

  route('GET /cardmarketplace/user/listings', (asked): { listings: CardListing[] } => {
    const { userId, view, status, beforeEndsAt } = asked.query;
    // Whose the bids are is nobody else's business.
    const person = userId && view !== 'bids' ? world.accounts.asked(userId) : asked.account;
    // Apart from bids, a listing belongs to its seller. In the view of bids, a running auction
    // counts for everyone who has bid, outbid or not, but a closed one only for its winner. With
    // bids by theo and then ines, both see it while it runs, and ines alone once it is sold.
    const isTheirs = (listing: Listing) => {
      if (view !== 'bids') return listing.seller === person;
      if (isOpen(listing)) return listing.bids.some(({ bidder }) => bidder === person);
      return listing.status === 'sold' && topBidOf(listing)?.bidder === person;
    };
    // Those that end next, or have ended last, come first.
    const placeOf = (endsAt?: string) => timeOf(endsAt) * (status === 'open' ? 1 : -1);
    // The end times are negated for closed auctions, so one comparison serves both directions.
    // With ends at 100 and 200, the open order is 100, 200, and the closed one is -200, -100, the
    // latest first. `beforeEndsAt` goes through the same sign, so the next page starts strictly
    // after it in either order.
    const rest = concerning(person)
      .filter((listing) => isOpen(listing) === (status === 'open') && isTheirs(listing))
      .filter(({ endsAt }) => !beforeEndsAt || placeOf(endsAt) > placeOf(beforeEndsAt));
    const page = orderBy(rest, [({ endsAt }) => placeOf(endsAt)], ['asc']).slice(0, pageSize);
    return { listings: recordsOf(page, asked.viewer) };
  });

  route('GET /useropenlistingcount/:userId', ({ params }): { count: number } => {
    const person = world.accounts.asked(params.userId);
    // Only auctions that the person is selling are counted, not those they bid in.
    return { count: concerning(person).filter((each) => isOpen(each) && each.seller === person).length };
  });
}
