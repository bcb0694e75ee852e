/*
 * Gathers what happened to lots like the compared one and turns it into rows for the client.
 * Closed sales come ready from the `Comparison`, while open auctions and offers are read from
 * `Listings` and `Offers` and put through the same comparison. All three take one common shape,
 * which is then filtered by the query, cut to a limit and made into rows. What a row shows in
 * colour and where it leads depend on the viewer's part in it.
 */
import { groupBy, orderBy } from 'es-toolkit';
import type { FmvActivity, FmvActivityItem } from '../../src/api/records/marketplace';
import { CardMarketplaceOfferStatuses } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { rarityOf } from '../cards/rarities';
import { isOpen, priceOf, topBidOf } from '../marketplace/Listing';
import { Listings } from '../marketplace/Listings';
import { factsOf, type Lot } from '../marketplace/Lot';
import type { Deal } from '../marketplace/Sale';
import { amountOf, isPartyTo } from '../offers/Offer';
import { Offers } from '../offers/Offers';
import type { Asked } from '../server/Route';
import type { World } from '../World';
import { withCommas } from '../wording';
import type { Comparison } from './Comparison';
import { perRatingOf } from './figures';

/**
 * The common shape of a sale, an auction and an offer. `buyer` is optional because an auction
 * without bids has none. `at` is when it was sold, listed or last changed, and serves both the
 * window and the sorting.
 */
type Happening = Omit<Deal, 'buyer'> & { status: string; at: string; buyer?: Account };

const mostPerStatus = 100;

const filterOptions = [
  { key: 'sold', label: 'Sold' },
  { key: 'open', label: 'Listed' },
  { key: 'offer', label: 'Offers' },
];

/** How a header or a row names a lot. A team stands in for the player, by its name and colour. */
export function lineOf(lot: Lot) {
  const { sport, makers, label, prestige, value, rarity, serialNumber } = factsOf(lot);
  // `factsOf` puts the player before the team for a card, and a pass has one maker only, so the
  // first is the one to name.
  const [who] = makers;
  const player =
    'position' in who
      ? { ...who, backgroundColor: lot.card?.moment.team.primaryColorKivo }
      : { id: who.id, sport, displayName: label, lastName: label, backgroundColor: who.primaryColorKivo };
  return { player, prestige, value, rarityLabel: rarityOf(rarity).label, serialDisplay: `#${serialNumber}` };
}

function happeningsOf(world: World, comparison: Comparison): Happening[] {
  // The amount is the top bid, or the asking price while there is none. The top bidder stands as
  // buyer, so an auction that the viewer leads can count as theirs.
  const listed = world
    .of(Listings)
    .of(factsOf(comparison.lot))
    .filter(isOpen)
    .map((listing) => ({
      ...{ status: 'open', at: listing.createdAt, listingId: listing.id, lot: listing.lot },
      ...{ amount: priceOf(listing), seller: listing.seller, buyer: topBidOf(listing)?.bidder },
    }));
  // The offer's own status is read by the filter before the mapping replaces it with 'offer'.
  const offered = world
    .of(Offers)
    .all.filter(({ status }) => status !== CardMarketplaceOfferStatuses.Accepted)
    .map((offer) => ({
      ...offer,
      status: 'offer',
      at: offer.changedAt,
      offerId: offer.id,
      amount: amountOf(offer),
    }));
  // The sales passed `takesIn` when the comparison was built, the others have yet to. An auction
  // listed 10 days ago is left out of a 7 day window, even if it is still open.
  return [
    ...comparison.sales.map((sale) => ({ ...sale, status: 'sold', at: sale.soldAt })),
    ...[...listed, ...offered].filter(({ lot, at }) => comparison.takesIn(lot, at)),
  ];
}

/** Green is what the viewer bought, red what they sold, grey their part in anything else. */
function accentOf(happening: Happening, viewer: Account | undefined): FmvActivityItem['mineAccentColor'] {
  if (!isPartyTo(happening, viewer)) return undefined;
  if (happening.status !== 'sold') return 'secondary';
  return viewer === happening.buyer ? 'green' : 'red';
}

/** Only its two sides may open an offer. */
function navigationTo(happening: Happening, viewer: Account | undefined): FmvActivityItem['navigation'] {
  const { listingId, offerId = 0 } = happening;
  if (listingId) return { kind: 'listing', listingId };
  return isPartyTo(happening, viewer) ? { kind: 'offer', offerId } : undefined;
}

/** Newest first. */
export function activityOf(
  world: World,
  comparison: Comparison,
  { query, viewer }: Pick<Asked, 'query' | 'viewer'>,
): FmvActivity {
  const asked = happeningsOf(world, comparison)
    .filter(({ status }) => query.statuses?.split(',').includes(status) ?? true)
    .filter((each) => query.mineOnly !== 'true' || isPartyTo(each, viewer));
  // Sorting before grouping makes the cut drop the oldest of each status. The limit is per status,
  // so that many sales cannot push out the offers: 250 sales and 3 offers give 103 rows.
  const items = Object.values(groupBy(orderBy(asked, ['at'], ['desc']), ({ status }) => status))
    .flatMap((ofStatus) => ofStatus.slice(0, mostPerStatus))
    .map((each): FmvActivityItem => {
      const { lot, amount, listingId, offerId = 0 } = each;
      return {
        ...lineOf(lot),
        id: listingId ? `listing-${listingId}` : `offer-${offerId}`,
        navigation: navigationTo(each, viewer),
        listingStatus: each.status,
        mineAccentColor: accentOf(each, viewer),
        amountDisplay: withCommas(amount),
        zibPerRatingDisplay: perRatingOf(lot, amount),
        soldAt: each.at,
      };
    });
  return { items, filterOptions };
}
