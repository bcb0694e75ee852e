/*
 * Tests the bid drawer and the listing menu as a user meets them, through visible text, roles and
 * toasts, while spies stand in for the server calls. Each bid test sets the server's reply, opens
 * the drawer for listing 7 and presses Place Bid; the menu tests start from an open menu. Toasts
 * and the balance live outside the components, so they are set anew before each test.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import { UnconfirmedError } from '@/api/RequestError';
import type { BidInfo } from '@/api/records/marketplace';
import { DefaultErrorMessage, ToastStore } from '@/core/stores/ToastStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { haveBalance } from '@/shared/currency/testing';
import { press, showModal } from '@/ui/modals/testing';
import { CardMarketplaceBidModal } from './CardMarketplaceBidModal';
import { CardMarketplaceListingMenuModal } from './CardMarketplaceListingMenuModal';

const { Collecting } = Api;
const toast = () => ToastStore.toasts[0]?.message;
/**
 * Bid limits for a given lowest bid: infoFrom(10) has a last bid of 9 and allows 10 to 100. The
 * quick bid of 90 is within that range but below the minimum of infoFrom(95).
 */
const infoFrom = (least: number): BidInfo => ({
  ...{ lastBidAmountDisplay: String(least - 1), quickBidOptions: [{ amount: 90, display: 'Ninety' }] },
  ...{ minCustomBid: least, maxCustomBid: 100, increment: 1, startingBidPrice: least },
});

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  haveBalance(500);
  // A toast left by an earlier test would otherwise be the one that toast() reads.
  ToastStore.Remove(ToastStore.toasts[0]?.id);
});

describe('a bid', () => {
  const place = jest.spyOn(Collecting, 'PlaceCardMarketplaceListingBid');

  // Waits for the Place Bid button, which shows that the mocked bid info has arrived and the
  // drawer can be used.
  async function open() {
    jest.spyOn(Collecting, 'GetCardMarketplaceListingBidInfo').mockResolvedValue({ info: infoFrom(10) });
    showModal(CardMarketplaceBidModal, { listingId: 7 });
    await screen.findByText('Place Bid');
  }

  test('that is too low by now moves the amount to the new price', async () => {
    // The reset clears earlier calls, because the test compares the whole call list. The refusal
    // brings a minimum of 95, above the 90 that was bid.
    place.mockReset().mockResolvedValue({ success: false, message: 'Too low', updatedInfo: infoFrom(95) });
    await open();
    press('Ninety');
    // The slider has to show the quick amount before the bid is placed, or another amount could be
    // sent.
    await waitFor(() => expect(screen.getByRole('slider').getAttribute('aria-valuenow')).toBe('90'));
    press('Place Bid');
    expect((await screen.findByRole('alert')).textContent).toBe('Too low');
    expect(place.mock.calls).toEqual([[{ listingId: 7, bidAmount: 90 }]]);
    // 90 is no longer allowed, so the amount has been raised to the new minimum without the user
    // touching it.
    expect(screen.getByRole('slider').getAttribute('aria-valuenow')).toBe('95');
  });

  // Neither a refusal without a message nor a raw network error gives text fit to show, so both
  // must end in the default message.
  test.each([
    ['refused without a word', async () => ({ success: false })],
    ['lost on the way', () => Promise.reject(new Error('Failed to fetch'))],
  ])('%s says so in words for people', async (_name, reply) => {
    place.mockImplementation(reply);
    await open();
    press('Place Bid');
    expect((await screen.findByRole('alert')).textContent).toBe(DefaultErrorMessage);
  });

  // The balance starts at 500. A refusal for lack of funds stays when it falls to 400 and goes
  // when it rises to 600; a bid without an answer stays at 600 too, since more money does not
  // settle whether it was placed.
  test.each([
    ['refused for too little Zib', 400, async () => ({ success: false, showInlinePurchase: true }), true],
    ['refused for too little Zib', 600, async () => ({ success: false, showInlinePurchase: true }), false],
    ['left without an answer', 600, () => Promise.reject(new UnconfirmedError(null)), true],
  ])('%s says so, also once the balance is %d: %#', async (_name, balance, reply, stays) => {
    place.mockImplementation(reply);
    await open();
    press('Place Bid');
    await screen.findByRole('alert');
    haveBalance(balance);
    await screen.findByText(String(balance));
    expect(screen.queryAllByRole('alert')).toHaveLength(stays ? 1 : 0);
  });

  test('that is refused after its drawer has gone comes as a toast', async () => {
    place.mockImplementation(async () => {
      // Unmounts the drawer while the request is still pending, so the refusal finds no place for
      // an inline alert.
      await Promise.resolve().then(cleanup);
      return { success: false, message: 'Too late' };
    });
    await open();
    press('Place Bid');
    await waitFor(() => expect(toast()).toBe('Too late'));
  });
});

describe('the menu', () => {
  const onCancelled = jest.fn();

  beforeEach(async () => {
    jest.spyOn(Collecting, 'GetCardMarketplaceListingMenuOptions').mockResolvedValue({
      notificationOptions: [{ id: 'outbid', label: 'Outbid' }],
      canCancel: true,
    });
    showModal(CardMarketplaceListingMenuModal, { listingId: 7, onCancelled });
    await screen.findByText('Manage');
  });

  // The click sends the setting as on; after a refusal the box must read false again and the
  // default error must appear.
  test.each([true, false])('keeps a notification on only if the server has it: %s', async (success) => {
    const save = jest.spyOn(Collecting, 'UpdateCardMarketplaceListingNotificationSettings');
    save.mockReset().mockResolvedValue({ success });
    fireEvent.click(screen.getByText('Outbid'));
    await waitFor(() => expect(save).toHaveBeenCalledWith({ listingId: 7, settings: { outbid: true } }));
    // The wait above ends as soon as the call is made; this lets the reply and its updates go
    // through before the box is read.
    await act(async () => {});
    expect(screen.getByText('Outbid').closest('[aria-checked]')?.getAttribute('aria-checked')).toBe(
      String(success),
    );
    expect(toast()).toBe(success ? undefined : DefaultErrorMessage);
  });

  test('offers no second cancel, and tells the card, also after a success without a message', async () => {
    // Answers the confirmation with yes, without drawing it.
    jest.spyOn(ModalStore, 'Open').mockResolvedValueOnce({ confirmed: true });
    jest.spyOn(Collecting, 'CancelCardMarketplaceListing').mockResolvedValue({ success: true });
    fireEvent.click(screen.getByText('Cancel'));
    // The menu closes itself after the cancellation, so Cancel cannot be pressed twice.
    await waitFor(() => expect(screen.queryByText('Manage')).toBeNull());
    expect([onCancelled.mock.calls.length, toast()]).toEqual([1, undefined]);
  });
});
