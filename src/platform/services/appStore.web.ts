import { edition } from '@/platform/app/edition';
import type { StoreListeners, StorePurchase } from './storePurchase';

// A browser has no store: what is on sale is paid for on a web page. Only where it stands in for an iPhone, in
// development, does it make one up: that asks as the real one does, and charges nothing.

const StorageKey = 'unfinishedPurchases';

let listeners: StoreListeners | null = null;
const knownSkus = new Set<string>();

const unfinished = (): StorePurchase[] => JSON.parse(sessionStorage.getItem(StorageKey) ?? '[]');
const keep = (purchases: StorePurchase[]) => sessionStorage.setItem(StorageKey, JSON.stringify(purchases));

export async function connectToStore(given: StoreListeners): Promise<(() => void) | null> {
  if (edition !== 'ios') return null;
  listeners = given;
  for (const purchase of unfinished()) given.onPurchase(purchase);
  return () => {
    listeners = null;
  };
}

export async function finishPurchase({ id }: StorePurchase) {
  keep(unfinished().filter((purchase) => purchase.id !== id));
}

export async function getProducts({ skus }: { skus: string[] }): Promise<unknown> {
  if (!listeners) throw new Error('Store purchases are not available in a browser');
  for (const sku of skus) knownSkus.add(sku);
  return skus;
}

export async function buyProduct({ sku }: { sku: string }): Promise<unknown> {
  const paid = unfinished().find(({ productId }) => productId === sku);
  if (paid) return listeners?.onPurchase(paid);
  const question = `Buy ${sku}? This store is make-believe: nothing is charged.`;
  if (!knownSkus.has(sku) || !window.confirm(question)) return listeners?.onError();
  const id = String(Date.now());
  const purchase = { id, transactionId: id, productId: sku, purchaseToken: `receipt-${id}` } as StorePurchase;
  keep([...unfinished(), purchase]);
  return listeners?.onPurchase(purchase);
}
