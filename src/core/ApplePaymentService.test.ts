/** @jest-environment node */
import { buyerTokenOf, type StoreListeners, type StorePurchase } from '@/platform/services/storePurchase';
import { testBackend } from '../../backend/testBackend';
import { TestClient, until } from '../../backend/testing';
import type { Account } from './accounts/storedAccounts';

/** What the phone keeps while the app is closed. */
const mockPhone = {
  accounts: [] as object[],
  /** Paid for, and handed over at each start until it is finished. */
  unfinished: new Map<string, Partial<StorePurchase>>(),
  cancelPurchase: () => {},
  handOver: async (_purchase: Partial<StorePurchase>) => {},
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
    mockPhone.handOver = onPurchase as typeof mockPhone.handOver;
    return () => {};
  },
  finishPurchase: async ({ id }: StorePurchase) => mockPhone.unfinished.delete(id),
  buyProduct: async ({ sku }: { sku: string }) => {
    if (sku === 'gone') throw new Error('not for sale');
    return sku === 'awaits consent' ? null : { productId: sku };
  },
}));

const backend = testBackend();

const signIn = async (login: string) => {
  const credentials = { login, password: `${login}-plays` };
  const { user, token, deviceId } = (await new TestClient(backend).signIn('POST /login', credentials)).body;
  return { info: user, authInfo: { userId: user.id, deviceId, token } };
};
let mara: Account;
let ines: Account;

beforeAll(async () => {
  process.env.EXPO_PUBLIC_API_ENDPOINT = backend.apiUrl;
  mara = await signIn('mara');
  ines = await signIn('ines');
});

const balance = (name = 'mara') => backend.world.accounts.find(name)?.user.virtualCurrencyBalance ?? 0;

/** Starts the app, and tells what the user has of it once an attempt to buy has ended. */
async function startApp({ refusal }: { refusal?: { success: false; message?: string } } = {}) {
  jest.resetModules();
  const { VirtualCurrencyDal } = jest.requireActual<typeof import('@/api/domains/VirtualCurrencyDal')>(
    '@/api/domains/VirtualCurrencyDal',
  );
  if (refusal) VirtualCurrencyDal.prototype.Post = async () => refusal as never;
  const { AuthStore } = jest.requireActual<typeof import('./accounts/AuthStore')>('./accounts/AuthStore');
  const { ApplePaymentService } =
    jest.requireActual<typeof import('./ApplePaymentService')>('./ApplePaymentService');
  const { ToastStore } = jest.requireActual<typeof import('./stores/ToastStore')>('./stores/ToastStore');

  const { tellOfReturn } = jest.requireActual<typeof import('./returns')>('./returns');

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
    AuthStore,
    tellOfReturn,
    endings,
    // The last that comes of a payment. Whatever came later would meet the next test's app.
    isThanked: () => ToastStore.toasts.some(({ message }) => message?.startsWith('Thank you')),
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
  mockPhone.accounts = [mara];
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

test('a payment whose receipt got lost is credited when the connection returns, however often it was tried', async () => {
  backend.switches.set({ on: 'POST /appleinapppurchase', drop: 'request', times: 2 });
  const before = balance();
  const again = { ...purchase, id: '7004', transactionId: '7004' };
  mockPhone.unfinished = new Map([['7004', again]]);
  const { outcome, tellOfReturn, endings, isThanked } = await startApp();
  expect(outcome.unfinished).toBe(1);
  void mockPhone.handOver(again);
  await until(() => endings.mock.calls.length === 2);
  backend.requests.clear();
  tellOfReturn();
  await until(isThanked);
  expect(mockPhone.unfinished.size).toBe(0);
  expect(balance()).toBe(before + 500);
  const receipts = backend.requests.all.filter(({ path }) => path === '/appleinapppurchase');
  expect(receipts).toHaveLength(1);
});

test('a purchase is credited to its buyer alone, who may have to sign in first', async () => {
  const begunBy = (userId: string) => ({ ...purchase, appAccountToken: buyerTokenOf(userId).toUpperCase() });
  const before = [balance('mara'), balance('ines')];
  mockPhone.unfinished = new Map([['7002', { ...begunBy(mara.info.id), id: '7002', transactionId: '7002' }]]);
  mockPhone.accounts = [ines, mara];
  expect((await startApp()).outcome).toEqual({
    credited: 500,
    unfinished: 0,
    toast: 'mara has got the Zib.',
  });

  mockPhone.unfinished = new Map([['7003', { ...begunBy(mara.info.id), id: '7003', transactionId: '7003' }]]);
  mockPhone.accounts = [ines];
  const { outcome, AuthStore, endings, isThanked } = await startApp();
  expect([outcome, endings.mock.calls.length]).toEqual([{ credited: 0, unfinished: 1, toast: undefined }, 1]);
  AuthStore.Login(mara);
  await until(isThanked);
  expect(mockPhone.unfinished.size).toBe(0);
  expect([balance('mara'), balance('ines')]).toEqual([before[0] + 1000, before[1]]);
});

test.each([
  ['in the words of the server', 'Not sold here', 'Not sold here'],
  ['without a word', undefined, 'There was an issue. Please check your connection or try again later.'],
])('a payment that the server refuses %s stays unfinished', async (_, message, toast) => {
  const { outcome, endings } = await startApp({ refusal: { success: false, message } });
  expect(outcome).toEqual({ credited: 0, unfinished: 1, toast });
  expect(endings).toHaveBeenCalledTimes(1);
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
  mockPhone.accounts = [];
  const { outcome } = await startApp();
  expect(outcome).toEqual({ credited: 0, unfinished: 1, toast: undefined });
  expect(backend.requests.all).toEqual([]);
});
