/*
 * Runs the phones' `connectToStore` against a mocked `expo-iap`, to check that it listens before
 * it connects and removes its listeners when stopped, refused or failing.
 */
import { initConnection } from 'expo-iap';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
const mockListeners = new Set<(event: object) => void>();

jest.mock('expo-iap', () => {
  const listen = (listener: () => void) => {
    mockListeners.add(listener);
    return { remove: () => mockListeners.delete(listener) };
  };
  return { purchaseUpdatedListener: listen, purchaseErrorListener: listen, initConnection: jest.fn() };
});

// The phones' module: without its ending the name stands for the browser's.
const { connectToStore } = jest.requireActual<typeof import('./appStore')>('./appStore.ts');

test('hears of the payments that the store hands over as it connects', async () => {
  jest.mocked(initConnection).mockImplementation(async () => {
    // Fires while the connection is still being made, so a listener added after `initConnection`
    // would miss it. The set holds the error listener too, which is called as well.
    for (const listener of mockListeners) listener({ id: '7001' });
    return true;
  });
  const onPurchase = jest.fn();
  const stopListening = await connectToStore({ onPurchase, onError: () => {} });
  expect(onPurchase).toHaveBeenCalledWith({ id: '7001' });
  stopListening?.();
  expect(mockListeners.size).toBe(0);
});

test('leaves no listener behind where it cannot connect', async () => {
  jest.mocked(initConnection).mockResolvedValue(false);
  expect(await connectToStore({ onPurchase: () => {}, onError: () => {} })).toBeNull();
  jest.mocked(initConnection).mockRejectedValue(new Error('no store'));
  await expect(connectToStore({ onPurchase: () => {}, onError: () => {} })).rejects.toThrow('no store');
  expect(mockListeners.size).toBe(0);
});
