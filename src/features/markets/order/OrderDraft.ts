import { debounce } from 'es-toolkit';
import { action, actionBound, computed, observable, observableRef } from 'mobx';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { OrderMode, OrderQuote, OrderRecord, QuoteRequest } from '@/api/records/predictions';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { DefaultErrorMessage, getUserMessage } from '@/core/stores/ToastStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { StringTools } from '@/core/tools/StringTools';
import { AnimationTools } from '@/ui/AnimationTools';

interface OrderSubject {
  marketId: Id;
  outcomeId: Id;
  mode: OrderMode;
}

type AskForQuote = (request: QuoteRequest, onAnswer: (quote: OrderQuote) => unknown) => void;

const TypingPauseMs = 300;

const UnconfirmedMessage = 'Your order could not be confirmed. You can try again: it fills only once.';

/**
 * One order, from its first quote to its end. Quotes, the request's reply and the live result may come in any order:
 * it goes out only under a quote for its very amount, and only the live result says that it has filled.
 */
export class OrderDraft {
  /** Every try carries it, so that the server fills at most one. */
  readonly orderInstanceId = StringTools.GetRandomString(12);

  /** Null while a quote is awaited, and after one that failed. */
  @observable accessor expectedPayout: number | null = 0;
  @observable accessor isExpectedPayoutLoading = false;
  @observable accessor isPlacingPosition = false;
  @observable accessor warningMessage: string | null = null;
  @observable accessor errorMessage: string | null = null;
  @observable accessor showZibUpsell = false;
  /** Once it has filled. */
  @observableRef accessor order: OrderRecord | null = null;

  /** Zib to buy with, or the percentage to cash out. */
  private amount = 0;
  private quoteNumber = 0;
  private tryNumber = 0;
  private reply?: Promise<{ error?: unknown } | null>;
  private readonly subject: OrderSubject;
  private readonly askForQuote: AskForQuote;

  constructor(subject: OrderSubject, askForQuote: AskForQuote) {
    this.subject = subject;
    this.askForQuote = askForQuote;
  }

  @computed get isSubmitDisabled() {
    return Boolean(this.warningMessage) || !this.expectedPayout;
  }

  @actionBound SetAmount(amount: number) {
    this.amount = amount;
    this.errorMessage = null;
    this.renewQuote();
  }

  @actionBound async Submit() {
    // Who has just signed in has not seen the balance that the order would draw on.
    if (!AuthStore.LoggedIn) return void (await AuthStore.VerifyLoggedIn());
    if (this.isPlacingPosition || this.isSubmitDisabled) return;
    this.isPlacingPosition = true;
    this.errorMessage = null;
    HapticFeedbackTools.MediumImpact();

    const { amount } = this;
    const tryNumber = ++this.tryNumber;
    this.reply = this.post().then(
      ({ success }) => (success === false ? {} : null),
      (error: unknown) => ({ error }),
    );
    const refusal = await this.reply;
    if (refusal && tryNumber === this.tryNumber) this.refuse(refusal, amount);
  }

  @actionBound TakeResult(order: OrderRecord) {
    if (!order.success) return this.fail(order.error);
    AnimationTools.LayoutDefault();
    this.order = order;
  }

  /** The answer that is still awaited went with the last connection, and so may have an order's result. */
  async HandleConnect() {
    if (this.isExpectedPayoutLoading) this.quoteSoon();
    if (!this.isPlacingPosition) return;
    const { tryNumber } = this;
    await this.reply;
    // The server tells again of an order that has filled, and does so before it answers anything.
    this.ask(
      () => tryNumber === this.tryNumber && this.TakeResult({ success: false, error: UnconfirmedMessage }),
    );
  }

  /** Of other refusals, and of an order without an answer, a new balance says nothing. */
  @actionBound HandleBalanceChange() {
    if (!this.showZibUpsell || this.amount > AuthStore.Balance) return;
    this.showZibUpsell = false;
    this.errorMessage = null;
  }

  Dispose() {
    this.quoteSoon.cancel();
  }

  private async post() {
    const { marketId, outcomeId, mode } = this.subject;
    const { amount, orderInstanceId } = this;
    const order = { marketId, outcomeId, orderInstanceId };
    const quoted = this.expectedPayout ?? 0;
    if (mode === 'buy') return Api.Prediction.AddPosition({ ...order, amount, minSharesExpected: quoted });
    return Api.Prediction.RemovePosition({
      ...order,
      sharesPct: amount,
      expectedVirtualCurrency: quoted,
      acceptAllPriceChanges: ProductStore.AcceptPredictionPriceChanges,
    });
  }

  @action private refuse({ error }: { error?: unknown }, amount: number) {
    this.fail(getUserMessage(error));
    this.showZibUpsell = !this.order && this.subject.mode === 'buy' && amount > AuthStore.Balance;
  }

  /** The old quote may be why it failed. */
  private fail(message?: string | null) {
    if (this.order || !this.isPlacingPosition) return;
    this.errorMessage = message || DefaultErrorMessage;
    this.isPlacingPosition = false;
    this.renewQuote();
  }

  private renewQuote() {
    this.quoteNumber += 1;
    this.expectedPayout = null;
    this.isExpectedPayoutLoading = true;
    this.warningMessage = null;
    this.quoteSoon();
  }

  private readonly quoteSoon = debounce(() => {
    const { quoteNumber } = this;
    // An answer does not say which question it is for.
    this.ask((quote) => quoteNumber === this.quoteNumber && this.takeQuote(quote));
  }, TypingPauseMs);

  private ask(onAnswer: (quote: OrderQuote) => unknown) {
    const { amount } = this;
    const { marketId, outcomeId, mode } = this.subject;
    const size = mode === 'buy' ? { amount, sharesPct: null } : { amount: null, sharesPct: amount };
    this.askForQuote({ marketId, outcomeId, ...size }, onAnswer);
  }

  @action private takeQuote({ expectedPayout, warningMessage, error }: OrderQuote) {
    this.isExpectedPayoutLoading = false;
    if (error) return;
    this.expectedPayout = expectedPayout ?? null;
    this.warningMessage = warningMessage ?? null;
  }
}
