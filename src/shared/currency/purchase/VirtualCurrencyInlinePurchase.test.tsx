/*
 * Follows the inline panel from a failed load, through its retry button, to a pack with its price.
 */
import { render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { haveBalance } from '@/shared/currency/testing';
import { press } from '@/ui/modals/testing';
import { VirtualCurrencyInlinePurchase } from './VirtualCurrencyInlinePurchase';

test('packs that failed to load can be asked for again', async () => {
  // Without a signed-in user the row would offer a login instead of packs.
  haveBalance(0);
  jest.spyOn(console, 'log').mockImplementation();
  // Fails once, then answers, so the second request must come from the press.
  jest
    .spyOn(Api.VirtualCurrency, 'GetVirtualCurrencyInfo')
    .mockRejectedValueOnce(new Error('Down'))
    .mockResolvedValue({ info: { products: [{ priceId: 1, amountLabel: '500', price: '4.99' }] } });
  render(<VirtualCurrencyInlinePurchase />);
  await screen.findByText('Try again');
  press('Try again');
  await screen.findByText('$4.99');
});
