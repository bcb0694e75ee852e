import type { StoreListeners } from './storePurchase';

// A browser has no store: what is on sale is paid for on a web page.

export async function connectToStore(_listeners: StoreListeners): Promise<(() => void) | null> {
  return null;
}

const unavailable = async (_request: object): Promise<never> => {
  throw new Error('Store purchases are not available in a browser');
};

export const finishPurchase = unavailable;
export const getProducts = unavailable;
export const buyProduct = unavailable;
