import { randomUUID } from 'node:crypto';
import type { CurrencyInfo, CurrencyProduct } from '../../src/api/records/currency';
import { AllEmojis } from '../../src/constants/Emojis';
import type { Account } from '../accounts/Account';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';
import { withCommas } from '../wording';
import { Balances } from './Balances';

interface CurrencyPack extends CurrencyProduct {
  amount: number;
}

export interface Checkout {
  account: Account;
  pack: CurrencyPack;
  isPaid: boolean;
}

export type ShopTerms = Omit<CurrencyInfo, 'products' | 'holdValueDisplay'>;

const pack = (amount: number, price: string, fields?: Partial<CurrencyProduct>): CurrencyPack => ({
  priceId: `price_${amount}`,
  amount,
  amountLabel: withCommas(amount),
  price,
  appleProductInfo: { sku: `zib.${amount}` },
  ...fields,
});

export const currencyPacks = [
  pack(500, '4.99'),
  pack(1100, '9.99', { discountDisplay: '+10%' }),
  pack(2400, '19.99', { discountDisplay: '+20%', bestLabel: 'Popular' }),
  pack(6500, '49.99', { discountDisplay: '+30%', appleProductInfo: undefined }),
];

export const purchaseOf = ({ amount, amountLabel }: CurrencyPack) => ({
  value: amount,
  display: `Bought ${amountLabel} Zib`,
  additionalInfo: { emojiId: AllEmojis.Money },
});

/** Sells the currency. However often a receipt is shown or "Pay" is pressed, a purchase is credited once. */
export class CurrencyShop {
  readonly terms: ShopTerms = {
    enableInAppPurchases: true,
    allowPaymentChoice: true,
    useExternalBrowser: false,
    detailText: 'Zib has no cash value and cannot be refunded.',
    upsell: 'Spend it on packs, cards and auctions.',
  };
  private readonly checkouts = new Map<string, Checkout>();
  private readonly creditedReceipts = new Set<string>();
  private readonly balances: Balances;

  constructor(world: World) {
    this.balances = world.of(Balances);
  }

  infoFor(viewer?: Account): CurrencyInfo {
    const held = viewer ? this.balances.held(viewer) : 0;
    const holdValueDisplay = held > 0 ? withCommas(held) : null;
    return { ...this.terms, products: currencyPacks, holdValueDisplay };
  }

  /**
   * Stores hand a purchase over again until it is finished. False for a product that is not sold there.
   *
   * The store here is make-believe, so any receipt counts. A real server has to ask the store about it, and credits
   * only what that confirms: a transaction of this app, for this product, that was paid and not taken back.
   */
  redeem(account: Account, sku: string, transactionId: string): boolean {
    const pack = currencyPacks.find(({ appleProductInfo }) => appleProductInfo?.sku === sku);
    if (!pack) return false;
    if (!this.creditedReceipts.has(transactionId)) this.credit(account, pack);
    this.creditedReceipts.add(transactionId);
    return true;
  }

  /** Answers its id, which is all that the page has to tell who pays. */
  beginCheckout(account: Account, priceId: unknown): string {
    if (this.terms.purchaseDisabledMessage) throw new Refusal(403, this.terms.purchaseDisabledMessage);
    const pack = currencyPacks.find((each) => each.priceId === priceId);
    if (!pack) throw new Refusal(400, 'That pack is not for sale.');
    const id = randomUUID();
    this.checkouts.set(id, { account, pack, isPaid: false });
    return id;
  }

  checkout(id: string): Checkout {
    const checkout = this.checkouts.get(id);
    if (!checkout) throw new Refusal(404, 'That checkout has expired.');
    return checkout;
  }

  pay(id: string): Checkout {
    const checkout = this.checkout(id);
    if (!checkout.isPaid) this.credit(checkout.account, checkout.pack);
    checkout.isPaid = true;
    return checkout;
  }

  private credit(account: Account, pack: CurrencyPack) {
    const { value, display, additionalInfo } = purchaseOf(pack);
    this.balances.book(account, value, display, additionalInfo);
  }
}
