import { act, render, screen } from '@testing-library/react';
import { observable, runInAction } from 'mobx';
import type { MarketRecord } from '@/api/records/predictions';
import { AuthStore } from '@/core/accounts/AuthStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { sport } from '@/features/game/testing';
import type { GameModel } from '@/models/sports/GameModel';
import type { KivoTouchableProps } from '@/ui/buttons/KivoTouchable';
import { GameInteractionControl } from './GameInteractionControl';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockDrawn: unknown[] = [];
jest.mock('@/ui/buttons/KivoTouchable', () => ({
  KivoTouchable: ({ 'aria-label': label }: KivoTouchableProps) => {
    mockDrawn.push(label);
    return <button type="button" aria-label={label} />;
  },
}));

/**
 * Only the first price varies. The draw stays at 9%, so its button must not be drawn again.
 */
const marketAt = (priceLabel: string): MarketRecord => ({
  id: 1,
  label: 'Winner',
  outcomes: [
    { id: 1, label: 'HOM', priceLabel },
    { id: 2, label: 'Draw', priceLabel: '9%' },
  ],
});
const usual = { hasMarket: true, isSettled: false, isSlowmode: false, isAllowed: true, isWanted: true };
const withPolls = ['Polls', 'Game chat', 'Game settings'];
const withMarket = (price: string) => ['Game chat', `HOM ${price}`, 'Draw 9%', 'Game settings'];

test.each([
  ['a market', {}, withMarket('60%'), ['HOM 61%']],
  ['no market', { hasMarket: false }, withPolls, withMarket('61%')],
  ['a market that the end of the game has settled', { isSettled: true }, withPolls, withMarket('61%')],
  ['slow mode', { isSlowmode: true }, withPolls, []],
  ['an account that may not predict', { isAllowed: false }, withPolls, []],
  ['predictions turned off', { isWanted: false }, withPolls, []],
])('the buttons with %s, and those that a new price draws', (_, differences, buttons, redrawn) => {
  const { hasMarket, isSettled, isSlowmode, isAllowed, isWanted } = { ...usual, ...differences };
  // Not deep, so the market changes only by being replaced as a whole, as it does on the screen.
  const market = observable.box<MarketRecord | null>(hasMarket ? { ...marketAt('60%'), isSettled } : null, {
    deep: false,
  });
  jest.spyOn(AuthStore, 'PredictionsEnabled', 'get').mockReturnValue(isAllowed);
  jest.spyOn(StatsStore, 'PredictionsEnabled', 'get').mockReturnValue(isWanted);
  render(
    <GameInteractionControl
      gameId={900}
      sport={sport}
      game={{ isSlowmode } as GameModel}
      getMarket={() => market.get()}
      liveActivityEnabled={false}
      screenShotRef={{ current: null }}
    />,
  );
  expect(screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'))).toEqual(buttons);

  // Forgets the first drawing, so that what follows counts redraws alone.
  mockDrawn.length = 0;
  act(() => runInAction(() => market.set(marketAt('61%'))));
  // From 60% to 61% an open market redraws just 'HOM 61%'. Where there was none, or a settled one,
  // the new market is open and the whole row is drawn. Where predicting is barred, nothing is.
  expect(mockDrawn).toEqual(redrawn);
});
