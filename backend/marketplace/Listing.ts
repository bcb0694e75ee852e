import type { ListingNotificationSettings } from '../../src/api/records/marketplace';
import type { Account } from '../accounts/Account';
import type { Lot } from './Lot';
import { stepAt } from './prices';

export interface Bid {
  id: number;
  bidder: Account;
  amount: number;
  createdAt: string;
}

/** What the seller decides. */
export interface Terms {
  /** Without it, only the target is taken. */
  startingBid?: number;
  /** A bid of this much wins at once. */
  target: number;
  endsAt: string;
}

/** An auction. Only `Listings` changes one. */
export interface Listing extends Terms {
  readonly id: number;
  readonly lot: Lot;
  readonly seller: Account;
  readonly createdAt: string;
  /** Oldest and lowest first. */
  readonly bids: Bid[];
  /** Of those who have chosen. */
  readonly settings: Map<Account, ListingNotificationSettings>;
  status: 'open' | 'sold' | 'expired' | 'cancelled';
}

export const isOpen = ({ status }: Listing) => status === 'open';

export const topBidOf = ({ bids }: Listing) => bids.at(-1);

export const priceOf = (listing: Listing) =>
  topBidOf(listing)?.amount ?? listing.startingBid ?? listing.target;

export function leastBidOf(listing: Listing): number {
  const price = priceOf(listing);
  return Math.min(listing.target, topBidOf(listing) ? price + stepAt(price) : price);
}
