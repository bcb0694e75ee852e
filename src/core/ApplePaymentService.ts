import { reaction, when } from 'mobx';
import { Api, ApiDalStore } from '@/api/Api';
import { mayFail } from '@/api/tools/mayFail';
import { buyProduct, connectToStore, finishPurchase, getProducts } from '@/platform/services/appStore';
import { isBoughtBy, type StorePurchase } from '@/platform/services/storePurchase';
import { AuthStore } from './accounts/AuthStore';
import { listenToReturn } from './returns';
import { ToastStore } from './stores/ToastStore';

type Callback = () => void;

const UnconfirmedNotice = {
  message: 'No need to pay again: we could not confirm your purchase yet, and will when you are back online.',
  delay: 8000,
};

const ForeignNotice = {
  message: 'The App Store still holds this pack for another account. Log in to that one to get its Zib.',
  delay: 8000,
};

function log(data: Record<string, unknown>, { VirtualCurrency } = Api) {
  mayFail(VirtualCurrency.LogPurchaseData({ data }));
}

/** Where several are signed in, the active one comes first. */
const buyerOf = (purchase: StorePurchase) =>
  AuthStore.accounts.find(({ authInfo }) => isBoughtBy(authInfo.userId, purchase));

/** The connection returns, or the buyer may have signed in. */
const nextChance = () =>
  new Promise<void>((resolve) => {
    const tryAgain = () => {
      for (const stop of stops) stop();
      resolve();
    };
    const stops = [listenToReturn(tryAgain), reaction(() => AuthStore.UserId, tryAgain)];
  });

/**
 * Sells virtual currency through the App Store. A purchase that the server has not credited stays unfinished: it is
 * tried again when the connection returns, and the store hands it over again at the next start. It is credited to its
 * buyer alone, whoever is active by then.
 */
class ApplePaymentServiceClass {
  private isInitialized = false;
  private stopListening: (() => void) | null = null;
  private readonly callbacks = new Set<Callback>();
  /** The ids of purchases that wait for another try. The store may hand them over again meanwhile. */
  private readonly unsettled = new Set<string>();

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
    this.callbacks.add(callback);
  }

  Unregister(callback: Callback) {
    this.callbacks.delete(callback);
  }

  readonly GetProducts = getProducts;

  /** What comes of it, the registered callbacks learn. */
  readonly RequestPurchase = async ({ sku }: { sku: string }) => {
    const buyerId = AuthStore.UserId;
    // Of an attempt that it turns down at once, or that a parent has yet to allow, the store tells no listener.
    const purchase = buyerId && (await buyProduct({ sku, buyerId }).catch(() => null));
    if (!purchase) this.endAttempt();
    // In place of a second purchase, the store gives the one that is still unfinished.
    else if (!buyerOf(purchase)) ToastStore.Info(ForeignNotice);
  };

  private readonly handlePurchase = async (purchase: StorePurchase) => {
    // What an earlier run left unfinished arrives while the accounts are still loading.
    await when(() => AuthStore.Initialized);
    // The money has gone: whoever hears nothing pays a second time, some other way.
    const isSettled = await this.credit(purchase, UnconfirmedNotice);
    this.endAttempt();
    const { id } = purchase;
    if (isSettled) this.unsettled.delete(id);
    if (isSettled || this.unsettled.has(id)) return;
    this.unsettled.add(id);
    do await nextChance();
    while (this.unsettled.has(id) && !(await this.credit(purchase)));
    this.unsettled.delete(id);
  };

  /** Answers false if another try may help. */
  private async credit(purchase: StorePurchase, failureNotice?: typeof UnconfirmedNotice): Promise<boolean> {
    const account = buyerOf(purchase);
    if (!account) return false;
    const buyer = new ApiDalStore();
    buyer.SetAuthInfo(account.authInfo);
    log({ type: 'purchase', purchase }, buyer);
    const { purchaseToken: receipt, productId, transactionId } = purchase;
    if (!receipt) return true;
    const order = { receipt, productId, transactionId };
    const answer = await buyer.VirtualCurrency.ProcessApplePurchaseReceipt(order).catch(() => null);
    if (!answer) {
      ToastStore.Add(failureNotice);
      return false;
    }
    const { success, message } = answer;
    if (!success) {
      if (message) ToastStore.Info({ message });
      else ToastStore.Error();
      return true;
    }
    // One that stays unfinished is credited no second time.
    await mayFail(finishPurchase(purchase));
    await AuthStore.GetMe();
    const { id, userName } = account.info;
    ToastStore.Success({ message: id === AuthStore.UserId ? message : `${userName} has got the Zib.` });
    return true;
  }

  private readonly endAttempt = () => {
    for (const callback of this.callbacks) callback();
  };
}

export const ApplePaymentService = new ApplePaymentServiceClass();
