/*
 * Decides who hears of a bid or of an auction's end, and in what words. Every notice goes through
 * `tell`, which drops it when the person's settings for that listing have the option off. The ids
 * of the options are also the keys of the settings, so the two must stay the same.
 */
import type {
  ListingNotificationOption,
  ListingNotificationSettings,
} from '../../src/api/records/marketplace';
import { RoutingTypes } from '../../src/constants/LinkIds';
import { ActivityTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import { Activities } from '../activity/Activities';
import { pathTo } from '../links';
import type { World } from '../World';
import { withCommas } from '../wording';
import { type Bid, type Listing, priceOf, topBidOf } from './Listing';
import { titleOf } from './Lot';

const ended = { id: 'ended', label: 'Auction ends', icon: 'alarmClock', defaultValue: true };

export const sellersOptions: ListingNotificationOption[] = [
  { id: 'bid', label: 'New bids', icon: 'gavel', defaultValue: true },
  ended,
];
const biddersOptions: ListingNotificationOption[] = [
  { id: 'outbid', label: 'Outbid', defaultValue: true },
  ended,
];

export const optionsFor = ({ seller }: Listing, account: Account) =>
  account === seller ? sellersOptions : biddersOptions;

/** Until they choose, people hear of the auctions that they sell or bid in. */
export function settingsOf(listing: Listing, account: Account): ListingNotificationSettings {
  const takesPart = listing.seller === account || listing.bids.some(({ bidder }) => bidder === account);
  // Someone who sells or bids starts with all of their options on. An onlooker starts with
  // `outbid` alone, which only matters once they bid.
  const unchosen = optionsFor(listing, account).map(({ id }) => [id, takesPart || id === 'outbid']);
  // A stored choice is taken as it is and not merged with the defaults, so an option missing from
  // it is off.
  return listing.settings.get(account) ?? Object.fromEntries(unchosen);
}

function tell(world: World, listing: Listing, account: Account, optionId: string, display: string): void {
  if (!settingsOf(listing, account)[optionId]) return;
  const additionalInfo = { display, path: pathTo(RoutingTypes.CardMarketplaceListing, listing.id) };
  world.of(Activities).notify(account, { type: ActivityTypes.General, additionalInfo }, display);
}

export function tellOfBid(world: World, listing: Listing, outbid?: Bid): void {
  const title = titleOf(listing.lot);
  // A bid that reaches the target wins at once, and the seller hears of the sale instead.
  if (priceOf(listing) < listing.target)
    tell(
      world,
      listing,
      listing.seller,
      'bid',
      `New bid of ${withCommas(priceOf(listing))} Zib on your ${title}`,
    );
  // Call this when the new bid is already on top. Someone who raises their own bid, from 40 to 60,
  // say, is not told that they were outbid.
  if (outbid && outbid.bidder !== topBidOf(listing)?.bidder)
    tell(world, listing, outbid.bidder, 'outbid', `You were outbid on the ${title}`);
}

export function tellOfEnd(world: World, listing: Listing): void {
  const { seller, status, bids, settings } = listing;
  const title = titleOf(listing.lot);
  const price = `for ${withCommas(priceOf(listing))} Zib`;
  const winner = status === 'sold' ? topBidOf(listing)?.bidder : undefined;
  const newsFor = (account: Account) => {
    if (account === winner) return `You won the ${title} ${price}`;
    if (account === seller) return `Your ${title} ${winner ? `sold ${price}` : 'was not sold'}`;
    return `The auction of the ${title} has ended`;
  };
  // The set tells each person once, however often they bid. Those who merely chose settings are
  // included, and `tell` then goes by their choice.
  const concerned = new Set([seller, ...bids.map(({ bidder }) => bidder), ...settings.keys()]);
  // Only sellers can cancel, so they need no notice of it.
  if (status === 'cancelled') concerned.delete(seller);
  for (const account of concerned) tell(world, listing, account, 'ended', newsFor(account));
}
