/*
 * Checks the portfolio from its arithmetic up to the whole feed. The figures and the chart are
 * tested with tables of numbers; the feed is rendered with a stubbed API and driven through its
 * pills, buttons and visibility. The game and slow mode stores are real, so a test that fills them
 * has to mind what it leaves behind.
 */
import { act, render, screen, waitFor } from '@testing-library/react';
import { range } from 'es-toolkit';
import { Api } from '@/api/Api';
import type { PositionRecord } from '@/api/records/predictions';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { ToastStore } from '@/core/stores/ToastStore';
import { GameStore } from '@/models/sports/GameStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { RoutingTools } from '@/navigation/links/RoutingTools';
import { RoutingTypes } from '@/navigation/links/RoutingTypes';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { haveBalance } from '@/shared/currency/testing';
import { press } from '@/ui/modals/testing';
import { PredictionPortfolioFeed } from './PredictionPortfolioFeed';
import { ProfitFigures } from './ProfitFigures';
import { profitChart } from './profitChart';

// The order modal is a bare mock, so a test decides how an order ends by the value it resolves to.
jest.mock('@/navigation/modals/ModalStore', () => ({
  ModalStore: {
    modalKeys: [],
    Modals: { PredictionMarketOrder: jest.fn(), PredictionOutcomeFeedModal: jest.fn() },
  },
}));

/**
 * It has no default timeframe, so the summary starts at 1w.
 */
const portfolioConfig = { timeframeOptions: ['1d', '1w'].map((id) => ({ id, label: id })) };

const aPosition = (id: number, fields?: Partial<PositionRecord>): PositionRecord => ({
  id,
  sharedPositionId: id,
  marketId: id,
  outcomeId: 1,
  transactedAt: '',
  details: [],
  ...fields,
});

/**
 * The empty history draws no chart and the zero percent no percentage, leaving the amount as the
 * text to look for.
 */
const profitOf = (pnl: number) => ({ summary: { pnl, pnlPercent: 0 }, history: [] });

beforeEach(() => {
  haveBalance(0);
  jest.spyOn(console, 'log').mockImplementation();
  // Finding 77 on the screen tells a test that the summary has loaded.
  jest.spyOn(Api.Prediction, 'GetPortfolioPerformance').mockResolvedValue(profitOf(77));
});
afterEach(() => jest.restoreAllMocks());

// In turn: a loss that rounds to nothing, a loss without a percentage, a gain with one, and a
// scrubbed loss measured against the stake of 1000 that 250 at 25 percent implies.
test.each([
  [-0.5, 0, null, '0'],
  [-1234.6, -10, null, '1,235'],
  [250, 25, null, '250(25%)'],
  [250, 25, -40, '40(4%)'],
])('a profit of %d at %d percent, scrubbed to %s, reads %s', (pnl, pnlPercent, scrubbed, text) => {
  render(<ProfitFigures summary={{ pnl, pnlPercent }} getScrubValue={() => scrubbed} />);
  expect(screen.getByTestId('profit').textContent).toBe(text);
});

// For 10 and 30 the axis runs from 0 to 30 with a margin of 3 on both sides, so zero lies at 80 *
// (1 - 3 / 36), about 73.3. Two zeros put the line halfway, at 40.
test.each([
  [[10, 30], 73.3],
  [[-20, -5], 6.7],
  [[-10, 20], 51.1],
  [[0, 0], 40],
])('the chart of %j has its zero at %d', (values, zeroY) => {
  expect(
    profitChart(
      values.map((v, t) => ({ t, v })),
      100,
    )?.zeroY,
  ).toBeCloseTo(zeroY, 1);
});

test('a failed load is not taken for no predictions, and a cash-out changes its own ticket alone', async () => {
  // Nine positions, one more than the feed draws at first, which is why eight tickets are expected
  // below. Only the second can be cashed out, so there is a single button to press.
  const positions = range(1, 10).map((id) => aPosition(id, { canCashOut: id === 2 }));
  // The first request fails and the later ones succeed, so the retry has something to show.
  jest
    .spyOn(Api.Prediction, 'GetOpenPositions')
    .mockRejectedValueOnce(new Error('Down'))
    .mockResolvedValue({ positions, portfolioConfig });
  const order = { updatedOutcome: { canCashOut: false, rightFooterText: 'Gone' } };
  jest.mocked(ModalStore.Modals.PredictionMarketOrder).mockResolvedValue({ confirmed: true, order });
  const openTicket = jest.mocked(ModalStore.Modals.PredictionOutcomeFeedModal);
  render(<PredictionPortfolioFeed isVisible />);
  await screen.findByText('Try again');
  // An error must not look like an empty portfolio.
  expect(screen.queryByText('No active predictions')).toBeNull();
  press('Try again');
  await screen.findByText('77');

  press('Cash out');
  await screen.findByText('Gone');
  expect(screen.getAllByTestId('ticket').map((ticket) => ticket.textContent)).toEqual([
    '',
    'Gone',
    '',
    '',
    '',
    '',
    '',
    '',
  ]);
  // The button sits on a ticket, and pressing it must not open the ticket's own modal too.
  expect(openTicket).not.toHaveBeenCalled();
});

test('what was bought in another tab is there on the way back', async () => {
  const load = jest
    .spyOn(Api.Prediction, 'GetOpenPositions')
    .mockResolvedValue({ positions: [], portfolioConfig });
  const { rerender } = render(<PredictionPortfolioFeed isVisible />);
  await screen.findByText('No active predictions');
  rerender(<PredictionPortfolioFeed isVisible={false} />);
  // Changed while the feed is hidden, so the ticket can come only from the request made when it is
  // visible again.
  load.mockResolvedValue({ positions: [aPosition(1)], portfolioConfig });
  rerender(<PredictionPortfolioFeed isVisible />);
  await screen.findByTestId('ticket');
});

test('a prediction on a game that is seen late is open, and in its place, until its end has been seen', async () => {
  const [sport, gameId] = [SportTypes.NBA, 9];
  GameStore.AddGames({ games: [{ id: gameId, sport, status: GameStatuses.InProgress }] });
  // With a delay of 60 seconds, what happened 10 seconds ago is still ahead of the user and what
  // happened 70 seconds ago is not.
  SlowmodeStore.SetSlowmode({ day: 'today', gameId, sport, seconds: 60 });
  const path = RoutingTools.GetPath({ type: RoutingTypes.Game, params: { id: gameId, sport } });
  const pick = (id: number, secondsAgo: number) =>
    aPosition(id, {
      outcomeLabel: `Pick ${id}`,
      gameDisplay: { display: 'Final', path },
      rightFooterText: `Pays ${id}`,
      isSettled: [1, 2].includes(id),
      transactedAt: new Date(Date.now() - 1000 * secondsAgo).toISOString(),
    });
  jest
    .spyOn(Api.Prediction, 'GetOpenPositions')
    .mockResolvedValue({ positions: [pick(3, 300), pick(0, 400)], portfolioConfig });
  // Pick 2 settled within the delay and belongs among the open ones; pick 1 is past it and belongs
  // among the settled.
  jest
    .spyOn(Api.Prediction, 'GetHistory')
    .mockResolvedValue({ items: [pick(2, 10), pick(1, 70)], hasMore: false });
  jest.spyOn(Api.Prediction, 'GetPortfolioPerformance').mockResolvedValue({
    summary: { pnl: 300, pnlPercent: 100 },
    history: [70, 10].map((secondsAgo) => ({ t: Date.now() - 1000 * secondsAgo, v: 1000 / secondsAgo })),
  });
  const { rerender } = render(<PredictionPortfolioFeed isVisible />);
  await screen.findByText('Pick 2');
  // 1000 / 70 rounds to 14. The later value of 100 is held back, and the percentage of the full
  // history goes with it.
  expect((await screen.findByTestId('profit')).textContent).toBe('14');
  // Picks of the delayed game are ordered by key, not as the answers had them, so settling doesn't
  // move pick 2.
  expect(screen.getAllByText(/Pick/).map(({ textContent }) => textContent)).toEqual([
    'Pick 0',
    'Pick 2',
    'Pick 3',
  ]);
  act(() => screen.getByText('Settled').click());
  await screen.findByText('Pays 1');
  expect(screen.queryByText('Pick 2')).toBeNull();

  act(() => screen.getByText('Open').click());
  await screen.findByText('Pick 2');
  // Pick 4 is in the history alone and settled 5 seconds ago, so it has to turn up among the open
  // ones.
  jest.mocked(Api.Prediction.GetHistory).mockResolvedValue({ items: [pick(4, 5)], hasMore: false });
  rerender(<PredictionPortfolioFeed isVisible={false} />);
  rerender(<PredictionPortfolioFeed isVisible />);
  await screen.findByText('Pick 4');

  // Now the history fails and pick 3 is missing from the open answer. It must stay, since nothing
  // tells yet whether it has settled.
  jest.mocked(Api.Prediction.GetHistory).mockRejectedValue(new Error('Down'));
  jest
    .mocked(Api.Prediction.GetOpenPositions)
    .mockResolvedValue({ positions: [pick(5, 2)], portfolioConfig });
  rerender(<PredictionPortfolioFeed isVisible={false} />);
  rerender(<PredictionPortfolioFeed isVisible />);
  await screen.findByText('Pick 5');
  expect(screen.getByText('Pick 3')).toBeTruthy();
  // Takes the delay off again, as restoring the mocks does not undo what was set in a real store.
  act(() => SlowmodeStore.SetSlowmode({ day: 'today', gameId, sport }));
});

test('a timeframe that fails to load gives its pill back', async () => {
  jest.spyOn(Api.Prediction, 'GetOpenPositions').mockResolvedValue({ positions: [], portfolioConfig });
  const toast = jest.spyOn(ToastStore, 'Error').mockImplementation();
  render(<PredictionPortfolioFeed isVisible />);
  // The first timeframe has to be on show before the next one fails, or there would be nothing to
  // go back to.
  await screen.findByText('77');
  jest.mocked(Api.Prediction.GetPortfolioPerformance).mockRejectedValue(new Error('Down'));
  act(() => screen.getByText('1d').click());
  await waitFor(() => expect(toast).toHaveBeenCalled());
  await screen.findByRole('tab', { name: '1w', selected: true });
});
