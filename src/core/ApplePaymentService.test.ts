/** @jest-environment node */
import type { StoreListeners, StorePurchase } from '@/platform/services/storePurchase';
import { testBackend } from '../../backend/testBackend';
import { TestClient, until } from '../../backend/testing';

/** What the phone keeps while the app is closed. */
const mockPhone = {
  accounts: [] as object[],
  /** Paid for, and handed over at each start until it is finished. */
  unfinished: new Map<string, Partial<StorePurchase>>(),
  cancelPurchase: () => {},
};

jest.mock('@/platform/device/secrets', () => ({
  readSecret: async () => {
    await new Promise((resolve) => setTimeout(resolve, 30));
    return JSON.stringify(mockPhone.accounts);
  },
  writeSecret: async () => {},
}));

jest.mock('@/platform/services/appStore', () => ({
  connectToStore: async ({ onPurchase, onError }: StoreListeners) => {
    for (const purchase of mockPhone.unfinished.values()) onPurchase(purchase as StorePurchase);
    mockPhone.cancelPurchase = onError;
    return () => {};
  },
  finishPurchase: async ({ id }: StorePurchase) => mockPhone.unfinished.delete(id),
  buyProduct: async ({ sku }: { sku: string }) => {
    if (sku === 'gone') throw new Error('not for sale');
    return sku === 'awaits consent' ? null : { productId: sku };
  },
}));

const backend = testBackend();

beforeAll(async () => {
  process.env.EXPO_PUBLIC_API_ENDPOINT = backend.apiUrl;
  const credentials = { login: 'mara', password: 'mara-plays' };
  const { user, token, deviceId } = (await new TestClient(backend).signIn('POST /login', credentials)).body;
  mockPhone.accounts = [{ info: user, authInfo: { userId: user.id, deviceId, token } }];
});

const balance = () => backend.world.accounts.find('mara')?.user.virtualCurrencyBalance ?? 0;

/** Starts the app, and tells what the user has of it once an attempt to buy has ended. */
async function startApp({ refusal }: { refusal?: { success: false; message?: string } } = {}) {
  jest.resetModules();
  const { Api } = jest.requireActual<typeof import('@/api/Api')>('@/api/Api');
  const { ApplePaymentService } =
    jest.requireActual<typeof import('./ApplePaymentService')>('./ApplePaymentService');
  const { ToastStore } = jest.requireActual<typeof import('./stores/ToastStore')>('./stores/ToastStore');
  if (refusal) Api.VirtualCurrency.ProcessApplePurchaseReceipt = async () => refusal;

  const before = balance();
  const endings = jest.fn();
  ApplePaymentService.Register(endings);
  await new Promise<void>((resolve) => {
    ApplePaymentService.Register(resolve);
    ApplePaymentService.Register(endings);
    ApplePaymentService.Initialize();
  });
  await new Promise(setImmediate);
  return {
    ApplePaymentService,
    endings,
    outcome: {
      credited: balance() - before,
      unfinished: mockPhone.unfinished.size,
      toast: ToastStore.toasts[0]?.message,
    },
  };
}

const purchase = { id: '7001', transactionId: '7001', productId: 'zib.500', purchaseToken: 'signed' };

beforeEach(() => {
  backend.requests.clear();
  mockPhone.unfinished = new Map([[purchase.id, purchase]]);
});

test('a payment whose receipt got lost is credited at the next start, and once', async () => {
  backend.switches.set({ on: 'POST /appleinapppurchase', drop: 'request', times: 1 });
  const lost = await startApp();
  expect(lost.outcome).toEqual({
    credited: 0,
    unfinished: 1,
    toast: expect.stringContaining('No need to pay'),
  });

  const { outcome, endings, ApplePaymentService } = await startApp();
  expect(outcome).toEqual({ credited: 500, unfinished: 0, toast: 'Thank you! Your balance is up to date.' });
  expect(endings).toHaveBeenCalledTimes(1);

  mockPhone.cancelPurchase();
  ApplePaymentService.Unregister(endings);
  mockPhone.cancelPurchase();
  expect(endings).toHaveBeenCalledTimes(2);
});

test.each([
  ['in the words of the server', 'Not sold here', 'Not sold here'],
  ['without a word', undefined, 'There was an issue. Please check your connection or try again later.'],
])('a payment that the server refuses %s stays unfinished', async (_, message, toast) => {
  const { outcome, endings } = await startApp({ refusal: { success: false, message } });
  expect(outcome).toEqual({ credited: 0, unfinished: 1, toast });
  expect(endings).toHaveBeenCalledTimes(1);
  // Nobody waits for the log of the purchase.
  await until(() => backend.requests.all.length > 0);
});

test.each([
  ['gone', 1],
  ['awaits consent', 1],
  ['zib.500', 0],
])('an attempt to buy %s, of which the listeners hear nothing, has ended %i times', async (sku, times) => {
  const { ApplePaymentService, endings } = await startApp();
  endings.mockClear();
  await ApplePaymentService.RequestPurchase({ sku });
  expect(endings).toHaveBeenCalledTimes(times);
});

test('with nobody signed in, no receipt leaves the phone', async () => {
  const { accounts } = mockPhone;
  mockPhone.accounts = [];
  const { outcome } = await startApp();
  mockPhone.accounts = accounts;
  expect(outcome).toEqual({ credited: 0, unfinished: 1, toast: undefined });
  expect(backend.requests.all).toEqual([]);
});
