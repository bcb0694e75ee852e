import {
  fetchProducts,
  finishTransaction,
  initConnection,
  purchaseErrorListener,
  purchaseUpdatedListener,
  requestPurchase,
} from 'expo-iap';
import { buyerTokenOf, type StoreListeners, type StoreOrder, type StorePurchase } from './storePurchase';

/** Answers how to stop listening; null when this phone cannot buy anything. */
export async function connectToStore({ onPurchase, onError }: StoreListeners): Promise<(() => void) | null> {
  // Listens first: with the connection, the store hands over what was paid for and never finished.
  const listeners = [
    purchaseUpdatedListener((purchase) => onPurchase(purchase as StorePurchase), {
      // Whoever buys again what is still unfinished gets the same transaction once more.
      dedupeTransactionIOS: false,
    }),
    purchaseErrorListener(onError),
  ];
  const stopListening = () => {
    for (const listener of listeners) listener.remove();
  };
  let isConnected = false;
  try {
    isConnected = await initConnection();
  } finally {
    if (!isConnected) stopListening();
  }
  return isConnected ? stopListening : null;
}

/** Until then the store hands the purchase over again at every start. */
export async function finishPurchase(purchase: StorePurchase) {
  await finishTransaction({ purchase, isConsumable: true });
}

/** Comes first: the store sells only what it was asked about. */
export function getProducts({ skus }: { skus: string[] }): Promise<unknown> {
  return fetchProducts({ skus, type: 'in-app' });
}

/** Gives the purchase that the listeners hear of, or else fails or gives none: they may not have heard of that. */
export async function buyProduct({ sku, buyerId }: StoreOrder): Promise<StorePurchase | null> {
  const apple = { sku, appAccountToken: buyerTokenOf(buyerId) };
  return (await requestPurchase({ request: { apple }, type: 'in-app' })) as StorePurchase | null;
}
