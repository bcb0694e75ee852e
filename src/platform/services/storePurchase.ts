import type { PurchaseIOS } from 'expo-iap';

/** A payment in the App Store, as it reports it and wants it back. */
export type StorePurchase = PurchaseIOS;

export interface StoreListeners {
  onPurchase: (purchase: StorePurchase) => void;
  /** An attempt ended without a purchase. */
  onError: () => void;
}
