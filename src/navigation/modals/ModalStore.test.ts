/*
 * Checks what ModalStore hands to navigation when a modal is opened, and when it sends the user to
 * the app store instead. Navigation.Push is replaced by a spy, so no screen is drawn and the route
 * parameters can be read from its last call.
 */
import { AppConfig } from '@/core/AppConfig';
import { BrowserTools } from '@/core/tools/BrowserTools';
import { Navigation } from '@/navigation/Navigation';
import { ModalStore } from './ModalStore';

process.env.EXPO_PUBLIC_ENVIRONMENT = 'Prod';

/**
 * The mock must resolve to a promise, since the store chains `then` on the push.
 */
const push = jest.spyOn(Navigation, 'Push').mockResolvedValue();
/**
 * The second argument of Push holds the route parameters. They can be read right after an opener
 * is called, without awaiting it, because Open runs synchronously up to its wait for an answer.
 */
const pushed = () => push.mock.lastCall?.[1];

test('modals are presented as their opener asks, but what is paid for or entered cannot be swiped away', () => {
  ModalStore.Modals.CreateAccount({}, { type: 'sheet' });
  expect(pushed()).toMatchObject({
    modalType: 'sheet',
    modalDirection: 'vertical',
    isGestureDisabled: false,
  });
  ModalStore.Modals.Menu({ options: [] }, { type: 'overlay' });
  expect(pushed()).toMatchObject({ modalDirection: 'horizontal' });
  ModalStore.Modals.PackPurchase(
    { packIdentifer: 'general', sport: 'NBA', season: 2025 },
    { isGestureDisabled: false },
  );
  // The store combines the option with its own list by "or", so passing false cannot give
  // PackPurchase its swipe back.
  expect(pushed()).toMatchObject({ isGestureDisabled: true });
});

test("a phone's browser is sent to the app if that has an address, and the opener gets an answer", async () => {
  jest.spyOn(BrowserTools, 'GetIsMobile').mockReturnValue(true);
  const redirect = jest.spyOn(BrowserTools, 'RedirectToAppStore').mockReturnValue(undefined);
  push.mockClear();
  ModalStore.Modals.CreateAccount();
  expect(push).toHaveBeenCalled();
  expect(redirect).not.toHaveBeenCalled();

  jest.replaceProperty(AppConfig as { AppStoreUrl: string | null }, 'AppStoreUrl', 'https://store.example');
  // Confirmation is exempt from the redirect, so it is pushed even now: the second push since the
  // mock was cleared.
  ModalStore.Modals.Confirmation({ header: 'Logout' });
  expect(push).toHaveBeenCalledTimes(2);
  expect(redirect).not.toHaveBeenCalled();
  // Can be awaited because a redirect answers at once; a presented modal would wait for Confirm or
  // Close.
  expect(await ModalStore.Modals.CreateAccount()).toEqual({ confirmed: false });
  expect(redirect).toHaveBeenCalled();
});
