/*
 * Drives a real CurrencyPurchase against mocked store, web and modal calls, and checks which way
 * of paying a press ends in. Each mock pushes a word to the shared `seen` list, so an expected
 * array fixes both what the user meets and the order. The `beforeEach` starts every case with a
 * signed-in user, a working store and Apple as the choice; a test then changes just the part it is
 * about. `setUp` waits for `isReady` before it hands out `buy`, as a press before that would find
 * the store not yet enabled.
 */
import { when } from 'mobx';
import { Linking } from 'react-native';
import { Api } from '@/api/Api';
import { ApplePaymentService } from '@/core/ApplePaymentService';
import { ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { haveBalance } from '@/shared/currency/testing';
import { CurrencyPurchase, type PurchaseTerms } from './CurrencyPurchase';

// Reads find nothing and writes go nowhere, so signing in does not need the device's storage.
jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));

/**
 * `small` can go through the store because it has a sku; `webOnly` has none, so it goes to the web
 * even where the store is enabled.
 */
const small = { priceId: 1, amountLabel: '500', price: '4.99', appleProductInfo: { sku: 'zib.500' } };
const webOnly = { priceId: 2, amountLabel: '6,500', price: '49.99' };
const usual = { products: [small, webOnly], enableInAppPurchases: true, allowPaymentChoice: true };

/** What the user has come to see, in its order. */
let seen: string[];
/**
 * What the payment selector will answer. Undefined stands for closing it without a choice, as
 * `confirmed` is derived from it.
 */
let choice: string | undefined;

/**
 * The word is pushed as soon as the mock is called, not when its promise settles, so the list
 * follows the order of calls.
 */
const sees = (what: string) => async () => void seen.push(what);

beforeEach(() => {
  seen = [];
  choice = 'inapppurchase';
  haveBalance(0);
  // Must come before the spies below, as it would undo them too.
  jest.restoreAllMocks();
  jest.spyOn(ApplePaymentService, 'IsApplePurchaseEnabled', 'get').mockReturnValue(true);
  jest.spyOn(ApplePaymentService, 'GetProducts').mockResolvedValue([]);
  jest.spyOn(ApplePaymentService, 'RequestPurchase').mockImplementation(sees('store'));
  jest.spyOn(Api.VirtualCurrency, 'GetPurchaseUrl').mockResolvedValue({ url: 'https://pay.example/1' });
  jest.spyOn(Linking, 'openURL').mockImplementation(sees('browser'));
  // No tab comes from this, so an external checkout falls through to `Linking.openURL`, seen as
  // 'browser'. The tab tests replace it.
  jest.spyOn(window, 'open').mockReturnValue(null);
  jest.spyOn(ToastStore, 'Error').mockImplementation(sees('error'));
  // Swaps the whole set of modals for the two that a purchase can open.
  jest.replaceProperty(ModalStore, 'Modals', {
    VirtualCurrencyPurchase: sees('checkout'),
    PaymentOptionSelector: async () => {
      seen.push('choice');
      return { confirmed: Boolean(choice), type: choice };
    },
  } as never);
});

/**
 * `changes` override the usual terms, and the same merged terms go to both `SetUp` and `Buy`, as
 * the row of packs does it.
 */
async function setUp(changes?: PurchaseTerms) {
  const terms = { ...usual, ...changes };
  const purchase = new CurrencyPurchase();
  purchase.SetUp(terms);
  await when(() => purchase.isReady);
  return { purchase, buy: (product: typeof webOnly = small) => purchase.Buy(product, terms) };
}

test.each([
  ['Apple is chosen', {}, small, 'inapppurchase', ['choice', 'store']],
  ['a card is chosen', {}, small, 'stripe', ['choice', 'checkout']],
  ['nothing is chosen', {}, small, undefined, ['choice']],
  ['there is no choice', { allowPaymentChoice: false }, small, undefined, ['store']],
  ['the store is not allowed', { enableInAppPurchases: false }, small, undefined, ['checkout']],
  ['the store lacks the pack', {}, webOnly, undefined, ['checkout']],
  ['the system browser is wanted', { useExternalBrowser: true }, webOnly, undefined, ['browser']],
])('the way of paying when %s', async (_, terms, product, chosen, expected) => {
  choice = chosen;
  const { purchase, buy } = await setUp(terms);
  await buy(product);
  expect(seen).toEqual(expected);
  // The mocked store never reports an end, so a store purchase stays under way. The web paths
  // clear the id in `finally`, and a dismissed choice never sets it.
  expect(purchase.isPurchasingPriceId).toBe(expected.includes('store') ? product.priceId : null);
});

test('presses do nothing until the store has ended the purchase under way', async () => {
  const register = jest.spyOn(ApplePaymentService, 'Register');
  const { buy } = await setUp();
  // Three presses at once give a single 'choice'. The later press on `webOnly` meets the other
  // guard: `Buy` has returned by then, but the price id is still set.
  await Promise.all([buy(), buy(), buy(webOnly)]);
  await buy(webOnly);
  expect(seen).toEqual(['choice', 'store']);
  // The first argument of the first `Register` call is the purchase's own `end`. Calling it plays
  // the store's part and frees the next press.
  register.mock.calls[0][0]();
  await buy(webOnly);
  expect(seen).toEqual(['choice', 'store', 'checkout']);
});

test('a store that does not answer leaves the checkout', async () => {
  // `SetUp` swallows the rejection and still becomes ready, with the store left disabled. Hence no
  // 'choice' either: without a sku there is nothing to choose between.
  jest.mocked(ApplePaymentService.GetProducts).mockRejectedValue(new Error('Down'));
  await (await setUp()).buy();
  expect(seen).toEqual(['checkout']);
});

test('a row that has gone before the store answers does not listen to it', async () => {
  const register = jest.spyOn(ApplePaymentService, 'Register');
  const purchase = new CurrencyPurchase();
  // The second pair of parentheses stops listening at once, before the products' promise can
  // settle. Readiness still follows, which is what the wait below relies on.
  purchase.SetUp(usual)();
  await when(() => purchase.isReady);
  expect(register).not.toHaveBeenCalled();
});

test.each([undefined, 'javascript:alert(1)'])(
  'the address %s is an error, and is not opened',
  async (url) => {
    // The cast lets the undefined case through the type of the answer.
    jest.mocked(Api.VirtualCurrency.GetPurchaseUrl).mockResolvedValue({ url: url as string });
    const { purchase, buy } = await setUp({ useExternalBrowser: true });
    await buy(webOnly);
    expect([seen, purchase.isPurchasingPriceId]).toEqual([['error'], null]);
  },
);

test.each([
  ['shows the checkout', { url: 'https://pay.example/1' }, ['tab', 'request', 'https://pay.example/1']],
  ['closes if there is none', { url: '' }, ['tab', 'request', 'closed', 'error']],
])("a browser's tab opens in the turn of the press, and %s", async (_, answer, expected) => {
  // Just the two members of a window that this path touches: `replace` records the address shown,
  // `close` the tab being given up.
  const tab = { location: { replace: (url: string) => seen.push(url) }, close: sees('closed') };
  jest.mocked(window.open).mockImplementation(() => {
    seen.push('tab');
    return tab as never;
  });
  // 'tab' has to come before 'request': `checkOut` opens the tab before it waits for the server,
  // since browsers tend to block a window opened long after the press.
  jest.mocked(Api.VirtualCurrency.GetPurchaseUrl).mockImplementation(async () => {
    seen.push('request');
    return answer;
  });
  const { buy } = await setUp({ useExternalBrowser: true });
  await buy(webOnly);
  expect(seen).toEqual(expected);
});
