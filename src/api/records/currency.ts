import type { SportTypes, VirtualCurrencyBalanceHoldTypes } from '@/constants/SharedConstants';
import type { Day, Id, Timestamp } from './common';

export interface CurrencyInfo {
  products?: CurrencyProduct[];
  enableInAppPurchases?: boolean;
  /** The user chooses between the phone's store and the web checkout. */
  allowPaymentChoice?: boolean;
  useExternalBrowser?: boolean;
  purchaseDisabledMessage?: string | null;
  holdValueDisplay?: string | null;
  detailText?: string | null;
  upsell?: string | null;
}

export interface CurrencyProduct {
  priceId: Id;
  amountLabel: string;
  /** In dollars, without the sign. */
  price: string;
  /** Without it the pack is sold on the web alone. */
  appleProductInfo?: { sku: string };
  bestLabel?: string | null;
  discountDisplay?: string | null;
}

export interface CurrencyTransaction {
  id: Id;
  /** "prediction" items are paged by `createdAt`, "vc" items by `id`. */
  type: 'vc' | 'prediction';
  createdAt: Timestamp;
  value: number;
  display: string;
  transactedAt: Timestamp;
  additionalInfo?: {
    gameId?: Id;
    sport?: SportTypes;
    path?: string;
    targetModal?: string;
    day?: Day;
    emojiId?: string;
  };
}

/** A part of the balance that a bid, an offer or a prediction ties up. */
export interface BalanceHold {
  id: Id;
  type: VirtualCurrencyBalanceHoldTypes;
  holdId: Id;
  value: Id;
  updatedAt: Timestamp;
}
