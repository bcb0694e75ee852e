import { uuid } from 'expo';
import type { PurchaseIOS } from 'expo-iap';

/** A payment in the App Store, as it reports it and wants it back. */
export type StorePurchase = PurchaseIOS;

export interface StoreListeners {
  onPurchase: (purchase: StorePurchase) => void;
  /** An attempt ended without a purchase. */
  onError: () => void;
}

export interface StoreOrder {
  sku: string;
  buyerId: string;
}

/** Any UUID will do, as long as it stays this one: purchases that are still unfinished name their buyer by it. */
const BuyerNamespace = '5f0d6c1e-3a74-4b0c-9d6e-7a52c8e1b943';

/**
 * What a purchase carries to tell its buyer by, on every device and after a new installation. The store takes nothing
 * but a UUID, drops any other text without a word, and must not learn who the buyer is.
 */
export const buyerTokenOf = (userId: string) => uuid.v5(userId, BuyerNamespace);

/** One that an older version began names nobody, and is anyone's. The store writes the letters in capitals. */
export const isBoughtBy = (userId: string, { appAccountToken }: StorePurchase) =>
  !appAccountToken || appAccountToken.toLowerCase() === buyerTokenOf(userId);
