import { edition } from '@/platform/app/edition';
import { buyerTokenOf, type StoreListeners, type StoreOrder, type StorePurchase } from './storePurchase';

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

export async function buyProduct({ sku, buyerId }: StoreOrder): Promise<StorePurchase | null> {
  let purchase = unfinished().find(({ productId }) => productId === sku);
  if (!purchase) {
    const question = `Buy ${sku}? This store is make-believe: nothing is charged.`;
    if (!knownSkus.has(sku) || !window.confirm(question)) return null;
    const id = String(Date.now());
    const appAccountToken = buyerTokenOf(buyerId).toUpperCase();
    const bought = { id, transactionId: id, productId: sku, purchaseToken: `receipt-${id}`, appAccountToken };
    purchase = bought as StorePurchase;
    keep([...unfinished(), purchase]);
  }
  listeners?.onPurchase(purchase);
  return purchase;
}
