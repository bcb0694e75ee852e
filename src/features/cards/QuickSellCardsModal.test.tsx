/*
 * Plays the server's part in a card sale and checks what the drawer, the toasts and the
 * surrounding page make of each ending. A shared helper loads the price, presses "Sell" and leaves
 * the request pending, so that a test can inspect the running state or unmount the drawer before
 * it settles the answer. The counts of onSold and onConfirm tell the two listeners apart: the
 * first hears of a sale even after a dismissal, the second only while the drawer is open.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { Api } from '@/api/Api';
import { RequestError, UnconfirmedError } from '@/api/RequestError';
import type { EntityCard } from '@/api/records/cards';
import type { RefusableAnswer } from '@/api/records/common';
import { ToastStore, UnconfirmedMessage } from '@/core/stores/ToastStore';
import { GoneCardStore } from '@/models/cards/GoneCardStore';
import { EntityCardDisplay } from '@/shared/cards/EntityCardDisplay';
import { haveBalance } from '@/shared/currency/testing';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { isDisabled, press } from '@/ui/modals/testing';
import { QuickSellCardsModal } from './QuickSellCardsModal';

const info = { text: 'Sell these?', amountDisplay: '40' };

/** Opens the drawer and presses "Sell"; the test gives the server's answer. */
async function startSale(cardIds = [1, 2]) {
  jest.spyOn(console, 'log').mockImplementation();
  const [onSold, onConfirm] = [jest.fn(), jest.fn()];
  let resolve: (answer: RefusableAnswer | Promise<never>) => void;
  jest.spyOn(Api.Collecting, 'GetCardQuickSellBulkInfo').mockResolvedValue({ info });
  // Stays pending until the test calls answer, so a test can act in the middle of the sale.
  const sell = jest.spyOn(Api.Collecting, 'QuickSellCardsBulk').mockReturnValue(
    new Promise((settle) => {
      resolve = settle;
    }),
  );
  const modal = { onConfirm, onCancel: jest.fn() } as unknown as ModalProps;
  const { unmount } = render(<QuickSellCardsModal {...modal} cardIds={cardIds} onSold={onSold} />);
  await screen.findByText('40');
  press('Sell');
  await waitFor(() => expect(sell).toHaveBeenCalledWith({ cardIds }));
  // Resolving with a rejected promise makes the pending call reject, so one function serves both
  // replies and lost answers. The async act lets the drawer's follow-up work finish before the
  // test goes on.
  const answer = (reply: RefusableAnswer | Promise<never>) => act(async () => resolve(reply));
  return {
    answer,
    unmount,
    calls: () => ({ sold: onSold.mock.calls.length, confirmed: onConfirm.mock.calls.length }),
  };
}

afterEach(() => jest.restoreAllMocks());

test('a sale cannot be cancelled while it runs, and needs no message to count', async () => {
  const { answer, calls } = await startSale();
  await waitFor(() => expect(isDisabled('Cancel')).toBe(true));
  await answer({ success: true });
  expect(calls()).toEqual({ sold: 1, confirmed: 1 });
});

test('a refusal stands under the amount, and the drawer can be left', async () => {
  const { answer, calls } = await startSale();
  await answer({ success: false, message: 'One is locked.' });
  expect(screen.getByRole('alert').textContent).toBe('One is locked.');
  expect([isDisabled('Cancel'), calls()]).toEqual([false, { sold: 0, confirmed: 0 }]);
});

const ownedBy = (userId: string) => ({ card: { userId } as EntityCard });

// The last column is the number of sales expected: 1 when the lookup fails with 404 or names
// another owner, 0 when the owner is still 'mara'.
test.each([
  ['gone', () => Promise.reject(new RequestError(404)), 1],
  ["somebody else's by now", async () => ownedBy('theo'), 1],
  ["still the seller's, though another device may have locked them", async () => ownedBy('mara'), 0],
])('a sale whose answer is lost counts if the cards are %s', async (_, find, sold) => {
  haveBalance(500);
  jest.spyOn(Api.Collecting, 'GetCardById').mockImplementation(find);
  const { answer, calls } = await startSale();
  // An UnconfirmedError leaves open whether the cards were sold, so the drawer looks one up before
  // it decides.
  await answer(Promise.reject(new UnconfirmedError(null)));
  expect([ToastStore.toasts[0].message, calls()]).toEqual([
    sold ? 'Sold' : UnconfirmedMessage,
    { sold, confirmed: sold },
  ]);
});

test.each([
  [{ success: true, message: 'Sold' }, 1],
  [{ success: false, message: 'One is locked.' }, 0],
] as const)('after the drawer was dismissed, %j is still told', async (reply, sold) => {
  const { answer, unmount, calls } = await startSale();
  unmount();
  await answer(reply);
  // The host gets no confirmation, since the drawer is unmounted, but a completed sale still
  // reaches onSold.
  expect([ToastStore.toasts[0].message, calls()]).toEqual([reply.message, { sold, confirmed: 0 }]);
});

test('whoever shows a card hears of its sale, also where it was sold on a page above', async () => {
  const onCardQuickSold = jest.fn();
  const face = { design: {}, traits: [], attributionInfo: {} };
  const cards = [7, 8].map((id) => ({ id, ...face }) as unknown as EntityCard);
  render(
    cards.map((card) => <EntityCardDisplay key={card.id} card={card} onCardQuickSold={onCardQuickSold} />),
  );
  const { answer } = await startSale([7, 9]);
  await answer({ success: true });
  // Card 8 was not sold and card 9 is not on display, so only the display of card 7 reports.
  expect(onCardQuickSold.mock.calls).toEqual([[7]]);
  // Bought back, and given away.
  act(() => GoneCardStore.Add([7]));
  // Adding the same id again is a new event and is not swallowed as a duplicate.
  expect(onCardQuickSold.mock.calls).toEqual([[7], [7]]);
});

test('nothing is offered for sale without a price', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(Api.Collecting, 'GetCardQuickSellInfo').mockRejectedValue(new RequestError(500));
  render(<QuickSellCardsModal {...({} as ModalProps)} cardId={1} />);
  // With an error and no price, the drawer renders the alert and leaves out both buttons.
  await screen.findByRole('alert');
  expect(screen.queryByRole('button')).toBeNull();
});
