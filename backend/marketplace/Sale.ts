import type { Account } from '../accounts/Account';
import type { Card } from '../cards/Card';
import type { Lot } from './Lot';

/** Made by a listing or by an offer. */
export interface Deal {
  lot: Lot;
  seller: Account;
  buyer: Account;
  amount: number;
  listingId?: number;
  offerId?: number;
}

export interface Sale extends Deal {
  id: number;
  soldAt: string;
  /** What went with a pass. */
  cardsAlong?: Card[];
}
