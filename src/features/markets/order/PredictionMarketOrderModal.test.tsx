/*
 * Renders the real modal with a stubbed socket and a spied API, and takes it through two purchases
 * with a change of account between them. It shows that the finished order leaves with the first
 * account and that the second order carries a new instance id.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { Api } from '@/api/Api';
import type { MarketRecord, OrderQuote } from '@/api/records/predictions';
import { haveBalance } from '@/shared/currency/testing';
import { isDisabled, press } from '@/ui/modals/testing';
import { PredictionMarketOrderModal } from './PredictionMarketOrderModal';

jest.mock('@/core/screens/SocketEnabled', () => ({
  SocketEnabled: () => (Screen: { prototype: object }) => {
    Object.assign(Screen.prototype, {
      SendSocketEvent: (_event: string, _request: object, answer: (quote: OrderQuote) => void) =>
        answer({ expectedPayout: 90 }),
    });
  },
}));

jest.mock('@/ui/modals/takeBackButton');

const market = {
  id: 1,
  label: 'A @ B',
  outcomes: [{ id: 2, label: 'A', priceLabel: '55%' }],
} as MarketRecord;
const settings = { presets: [], maxValue: 100, initialValue: 50 };

test('another account starts an order of its own, whatever had become of the last', async () => {
  haveBalance(500);
  jest.spyOn(Api.Prediction, 'GetMarketOrderInfo').mockResolvedValue({ market, settings });
  const post = jest.spyOn(Api.Prediction, 'AddPosition').mockResolvedValue({ success: true });
  const modal = createRef<PredictionMarketOrderModal>();
  const props = { marketId: 1, selectedOutcomeId: 2 } as PredictionMarketOrderModal['props'];
  render(<PredictionMarketOrderModal ref={modal} {...props} />);
  const buy = async (times: number) => {
    // The button is enabled only after the typing pause has run out and the quote has been
    // answered, so the press has to wait for it.
    await waitFor(() => expect(isDisabled('Buy A')).toBe(false));
    press('Buy A');
    await waitFor(() => expect(post).toHaveBeenCalledTimes(times));
  };

  await buy(1);
  // No socket delivers the live result here, so the handler is called directly; the reply alone
  // would never bring up the ticket.
  act(() => void modal.current?.SocketHandlers.OrderUpdated?.({ order: { success: true, details: [] } }));
  screen.getByText('Bought A');

  act(() => haveBalance(500, 'theo'));
  expect(screen.queryByText('Bought A')).toBeNull();
  await buy(2);
  const [first, second] = post.mock.calls.map(([order]) => order.orderInstanceId);
  expect(second).not.toBe(first);
  // The ref now leads to the modal that is mounted for the second account, and its Params must
  // name the same order that was posted.
  expect(second).toBe(modal.current?.Params.orderInstanceId);
});
