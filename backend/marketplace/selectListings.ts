/*
 * Answers a feed's query with the listings that match it, sorted. `selectListings` works out which
 * sport and season are meant, has `listingsIn` bring up their listings, then filters by status, by
 * `isFollowedBy` and by the finer filters, and sorts by one of `sorts`. `listingsIn` may return
 * more than was asked for, so the filtering cannot be left out.
 */
import { orderBy } from 'es-toolkit';
import { ActivityEntities, SportTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { SetKey } from '../cards/CardSet';
import { setKeyOf } from '../cards/setKeyOf';
import { Passes } from '../passes/Passes';
import type { Asked } from '../server/Route';
import type { World } from '../World';
import { isOpen, type Listing, priceOf } from './Listing';
import { Listings } from './Listings';
import { factsOf, type Lot } from './Lot';

const { NBA, WNBA, NFL, MLB, NHL, Soccer, UFC } = SportTypes;

/** Those in which fans have something to sell. */
const busySports = [NBA, WNBA, NFL, MLB, NHL, Soccer, UFC];

/** The first is the default. Each puts its lowest measure first. */
export const sorts: { value: string; label: string; measure: (listing: Listing) => number }[] = [
  {
    value: 'ending',
    label: 'Ending soon',
    // Negating the time of those that have ended reverses their order, so a sold view starts with
    // the latest to end.
    measure: (each) => Date.parse(each.endsAt) * (isOpen(each) ? 1 : -1),
  },
  { value: 'newest', label: 'Newest', measure: (each) => -Date.parse(each.createdAt) },
  { value: 'lowest', label: 'Lowest price', measure: priceOf },
  { value: 'highest', label: 'Highest price', measure: (each) => -priceOf(each) },
];

/**
 * A filter that is missing, empty or "all" lets everything through. Values are compared as text,
 * so a numeric season matches its digits in the query.
 */
const is = (asked: string | undefined, value: string | number) =>
  !asked || asked === 'all' || asked === String(value);

/** By what a feed's connection says of it. */
export function isFollowedBy(lot: Lot, query: Asked['query']): boolean {
  const { sport, season, entityType, entityId } = factsOf(lot);
  return (
    is(query.sport, sport) &&
    is(query.season, season) &&
    is(query.listingType, lot.listingType) &&
    is(query.entityType, entityType) &&
    is(query.entityId, entityId)
  );
}

/** All that are known, with the running ones of a sport, or else of every sport. */
export function listingsIn(world: World, sport?: string, season?: SetKey['season']): Listing[] {
  const listings = world.of(Listings);
  // Called for its effect on `listings.all`; the result is not used here.
  for (const each of sport ? [sport as SportTypes] : busySports) listings.of({ sport: each, season });
  return listings.all;
}

/** Those that the query of a feed asks for, in its order. "Owned" is whom the viewer has a pass of. */
export function selectListings(world: World, query: Asked['query'], viewer: Account | undefined): Listing[] {
  const { filterCustomType, filterEntityType, filterEntityId, filterRatingMin, filterRatingMax } = query;
  const ownedType = filterCustomType === 'ownedTeams' ? ActivityEntities.Team : ActivityEntities.Player;
  // Without a viewer this is empty, so an "owned" filter then finds nothing.
  const owned = (viewer ? world.of(Passes).of(viewer) : []).filter(
    ({ entityType }) => entityType === ownedType,
  );
  const fits = ({ lot }: Listing) => {
    const { season, entityType, rarity, prestige, serialNumber, value, makers } = factsOf(lot);
    // Makers with a `position` count as players. If the lot has no maker of the wanted kind, the
    // empty id below passes only when no entity was asked for.
    const named = makers.find((who) => 'position' in who === (filterEntityType === ActivityEntities.Player));
    return (
      isFollowedBy(lot, query) &&
      is(query.rarity, rarity) &&
      is(query.prestige, prestige) &&
      is(query.cohort, entityType) &&
      serialNumber <= Number(query.maxSerialNumber ?? Infinity) &&
      value >= Number(filterRatingMin ?? -Infinity) &&
      value <= Number(filterRatingMax ?? Infinity) &&
      is(filterEntityId, named?.id ?? '') &&
      (!filterCustomType || owned.some((pass) => pass.season === season && makers.includes(pass.who)))
    );
  };
  const status = query.view === 'sold' ? 'sold' : 'open';
  const { measure } = sorts.find(({ value }) => value === query.sort) ?? sorts[0];
  // A query for one entity takes its sport and season from that entity, not from its own fields.
  const set = query.entityType && query.entityId ? setKeyOf(world, query.entityType, query.entityId) : query;
  const found = listingsIn(world, set.sport, set.season).filter(
    (each) => each.status === status && fits(each),
  );
  // The id settles ties, so listings of equal measure keep a steady order.
  return orderBy(found, [measure, 'id'], ['asc', 'asc']);
}
