import { action, actionBound, observable } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { CurrencyInfo, CurrencyProduct } from '@/api/records/currency';
import { ApplePaymentService } from '@/core/ApplePaymentService';
import { AuthStore } from '@/core/accounts/AuthStore';
import { PlatformInfo } from '@/core/PlatformInfo';
import { oneAtATime } from '@/core/screens/oneAtATime';
import { send } from '@/core/screens/send';
import { ToastStore } from '@/core/stores/ToastStore';
import { isWebAddress, tryOpenUrl } from '@/core/tools/tryOpenUrl';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { openNewTab } from '@/platform/app/newTab';

export type PurchaseTerms = Pick<
  CurrencyInfo,
  'products' | 'enableInAppPurchases' | 'allowPaymentChoice' | 'useExternalBrowser'
>;

/** Buys one pack of currency at a time, in the phone's store or on the web. The new balance comes from the server. */
export class CurrencyPurchase {
  @observable accessor isReady = false;
  /** From when the way of paying is settled. */
  @observable accessor isPurchasingPriceId: Id | null = null;

  private isApplePurchaseEnabled = false;

  /** Asks the store about the packs, where it may be used. Answers how to stop listening to it. */
  SetUp({ products = [], enableInAppPurchases }: PurchaseTerms): () => void {
    if (!PlatformInfo.IsIOS || !enableInAppPurchases) {
      this.setReady();
      return () => {};
    }
    let isWanted = true;
    const skus = products.flatMap(({ appleProductInfo }) => appleProductInfo?.sku || []);
    ApplePaymentService.GetProducts({ skus })
      .then(() => {
        if (!isWanted) return;
        ApplePaymentService.Register(this.end);
        this.isApplePurchaseEnabled = ApplePaymentService.IsApplePurchaseEnabled;
      })
      // Without the store, everything is sold on the web.
      .catch(() => {})
      .then(this.setReady);
    return () => {
      isWanted = false;
      ApplePaymentService.Unregister(this.end);
    };
  }

  readonly Buy = oneAtATime(async (product: CurrencyProduct, terms: PurchaseTerms): Promise<void> => {
    if (!(await AuthStore.VerifyLoggedIn()) || this.isPurchasingPriceId !== null) return;
    const { priceId, amountLabel, price, appleProductInfo } = product;
    let sku = this.isApplePurchaseEnabled ? appleProductInfo?.sku : undefined;
    if (sku && terms.allowPaymentChoice) {
      const choice = await ModalStore.Modals.PaymentOptionSelector({ amountLabel, price });
      if (!choice.confirmed) return;
      if (choice.type !== 'inapppurchase') sku = undefined;
    }
    this.begin(priceId);
    // The store tells of the end, also of a failure, through the callback.
    if (sku) void ApplePaymentService.RequestPurchase({ sku });
    else await this.checkOut(priceId, terms).finally(this.end);
  });

  private async checkOut(priceId: Id, { useExternalBrowser }: PurchaseTerms) {
    const tab = useExternalBrowser ? openNewTab() : null;
    const answer = await send(Api.VirtualCurrency.GetPurchaseUrl({ priceId }));
    if (!answer || !isWebAddress(answer.url)) {
      tab?.close();
      if (answer) ToastStore.Error();
      return;
    }
    const { url } = answer;
    if (tab) tab.show(url);
    else if (useExternalBrowser) void tryOpenUrl(url);
    else await ModalStore.Modals.VirtualCurrencyPurchase({ url, isFullScreen: true });
  }

  @actionBound private setReady() {
    this.isReady = true;
  }

  @action private begin(priceId: Id) {
    this.isPurchasingPriceId = priceId;
  }

  @actionBound private end() {
    this.isPurchasingPriceId = null;
  }
}
