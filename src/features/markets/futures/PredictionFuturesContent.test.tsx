/*
 * Checks how many markets a futures group shows and when a press leads to an order. The modal
 * store is replaced by a stub, so the order modal can be answered at once and its calls counted.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { range } from 'es-toolkit';
import type { FuturesGroup } from '@/api/records/predictions';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PredictionFuturesContent } from './PredictionFuturesContent';

jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: { modalKeys: [], Modals: { PredictionMarketOrder: jest.fn() } },
}));

/**
 * Eight markets with ids 0 to 7, of which the first is locked. The initial count of 5 is below 8,
 * so a cut list can be told from a full one.
 */
const group: FuturesGroup = {
  id: 1,
  name: 'Champion',
  initialMarketsCount: 5,
  showViewMore: true,
  markets: range(8).map((marketId) => ({
    marketId,
    label: `Team ${marketId}`,
    isLocked: marketId === 0,
    outcomes: [{ id: 1, label: 'Yes', priceLabel: '9%' }],
  })),
};

// Each case gives props, changed group fields, the expected rows and whether "View more" appears.
// The last one shows that maxMarkets still cuts when all markets are asked for.
test.each([
  [{}, {}, 5, true],
  [{ isEmbed: true }, {}, 3, false],
  [{}, { initialMarketsCount: undefined, showViewMore: false }, 8, false],
  [{}, { isSettled: true }, 0, true],
  [{ showAllMarkets: true }, { isSettled: true }, 8, false],
  [{ showAllMarkets: true, maxMarkets: 3 }, {}, 3, false],
])('%j of a group with %j: %d rows, more offered: %s', (props, fields, rows, offersMore) => {
  render(<PredictionFuturesContent {...props} futuresGroup={{ ...group, ...fields }} />);
  // Every row's label starts with "Team", so counting those texts counts the rows; a settled group
  // shows none.
  expect([screen.queryAllByText(/^Team/).length, screen.queryByText('View more') !== null]).toEqual([
    rows,
    offersMore,
  ]);
});

test('an outcome opens an order unless its market is locked', async () => {
  const open = jest
    .mocked(ModalStore.Modals.PredictionMarketOrder)
    .mockResolvedValue({ confirmed: true, order: {} });
  const onOrder = jest.fn();
  render(<PredictionFuturesContent futuresGroup={group} onOrder={onOrder} />);
  // The first two buttons belong to market 0, which is locked, and market 1.
  for (const outcome of screen.getAllByRole('button', { name: 'Yes 9%' }).slice(0, 2))
    fireEvent.click(outcome);
  // The order is awaited before onOrder runs, so the callback comes some time after the click.
  await waitFor(() => expect(onOrder).toHaveBeenCalled());
  // Comparing the full list of calls also proves that the locked market opened nothing.
  expect(open.mock.calls).toEqual([[{ marketId: 1, selectedOutcomeId: 1 }]]);
});
