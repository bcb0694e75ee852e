import type { ListingNotificationSettings } from '../../src/api/records/marketplace';
import { CardMarketplaceOfferStatuses } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';
import type { Lot } from '../marketplace/Lot';

/** Only `Offers` changes one. */
export interface Offer {
  readonly id: number;
  readonly lot: Lot;
  /** What the lot was called then: a serial number that has moved on is no longer what was asked for. */
  readonly title: string;
  readonly buyer: Account;
  readonly seller: Account;
  /** What the buyer would pay. */
  readonly offered: number;
  /** What the seller asks instead. */
  counter?: number;
  status: CardMarketplaceOfferStatuses;
  changedAt: string;
  expiresAt: string;
  /** The buyer's. */
  readonly settings: ListingNotificationSettings;
}

export const isOpen = ({ status }: Offer) => status === CardMarketplaceOfferStatuses.Open;

export const amountOf = ({ counter, offered }: Offer) => counter ?? offered;

export const isPartyTo = ({ buyer, seller }: { buyer?: Account; seller: Account }, account?: Account) =>
  account !== undefined && (account === buyer || account === seller);

/** Who has named the amount and may take it back, and who is to answer. A counter turns them round. */
export const sidesOf = ({ buyer, seller, counter }: Offer) =>
  counter ? { proposer: seller, answerer: buyer } : { proposer: buyer, answerer: seller };
