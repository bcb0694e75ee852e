import { when } from 'mobx';
import { Api } from '@/api/Api';
import { buyProduct, connectToStore, finishPurchase, getProducts } from '@/platform/services/appStore';
import type { StorePurchase } from '@/platform/services/storePurchase';
import { AuthStore } from './accounts/AuthStore';
import { ToastStore } from './stores/ToastStore';
import { ArrayTools } from './tools/ArrayTools';

type Callback = () => void;

const UnconfirmedNotice = {
  message:
    'No need to pay again: we could not confirm your purchase yet, and will when you next start the app.',
  delay: 8000,
};

function log(data: Record<string, unknown>) {
  Api.VirtualCurrency.LogPurchaseData({ data }).catch(() => {});
}

/**
 * Sells virtual currency through the App Store. A purchase that the server has not credited stays unfinished:
 * the store hands it over again at the next start.
 */
class ApplePaymentServiceClass {
  private isInitialized = false;
  private stopListening: (() => void) | null = null;
  private callbacks: readonly Callback[] = [];

  get IsApplePurchaseEnabled() {
    return this.stopListening !== null;
  }

  async Initialize() {
    if (this.isInitialized) return;
    this.isInitialized = true;
    try {
      this.stopListening = await connectToStore({
        onPurchase: this.handlePurchase,
        onError: this.endAttempt,
      });
    } catch (error) {
      this.isInitialized = false;
      // JSON leaves an error's own message out.
      log({ type: 'initializationError', error: { ...(error as Error), message: (error as Error).message } });
    }
  }

  Breakdown() {
    this.stopListening?.();
    this.stopListening = null;
    this.isInitialized = false;
  }

  /** The callback runs each time an attempt to buy has ended, well or not. */
  Register(callback: Callback) {
    this.callbacks = ArrayTools.Dedupe([callback, ...this.callbacks]);
  }

  Unregister(callback: Callback) {
    this.callbacks = this.callbacks.filter((each) => each !== callback);
  }

  readonly GetProducts = getProducts;

  /** What comes of it, the registered callbacks learn. */
  readonly RequestPurchase = async (product: { sku: string }) => {
    // Of an attempt that it turns down at once, or that a parent has yet to allow, the store tells no listener.
    const purchase = await buyProduct(product).catch(() => null);
    if (!purchase) this.endAttempt();
  };

  private readonly handlePurchase = async (purchase: StorePurchase) => {
    // What an earlier run left unfinished arrives while the accounts are still loading.
    await when(() => AuthStore.Initialized);
    try {
      if (AuthStore.LoggedIn) await this.credit(purchase);
    } catch {
      // The purchase stays unfinished.
    } finally {
      this.endAttempt();
    }
  };

  private async credit(purchase: StorePurchase) {
    log({ type: 'purchase', purchase });
    const { purchaseToken: receipt, productId, transactionId } = purchase;
    if (!receipt) return;
    const { success, message } = await Api.VirtualCurrency.ProcessApplePurchaseReceipt({
      receipt,
      productId,
      transactionId,
    }).catch((error) => {
      // The money has gone: whoever hears nothing pays a second time, some other way.
      ToastStore.Info(UnconfirmedNotice);
      throw error;
    });
    if (success) {
      await finishPurchase(purchase);
      await AuthStore.GetMe();
      if (message) ToastStore.Success({ message });
    } else if (message) {
      ToastStore.Info({ message });
    } else {
      ToastStore.Error();
    }
  }

  private readonly endAttempt = () => {
    for (const callback of this.callbacks) callback();
  };
}

export const ApplePaymentService = new ApplePaymentServiceClass();
