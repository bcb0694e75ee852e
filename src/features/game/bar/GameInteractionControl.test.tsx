import { render, screen } from '@testing-library/react';
import type { MarketRecord } from '@/api/records/predictions';
import { AuthStore } from '@/core/accounts/AuthStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { sport } from '@/features/game/testing';
import type { GameModel } from '@/models/GameModel';
import { GameInteractionControl } from './GameInteractionControl';

const market: MarketRecord = {
  id: 1,
  label: 'Winner',
  outcomes: [{ id: 1, label: 'HOM', priceLabel: '60%' }],
};
const usual = { market: market as MarketRecord | null, isSlowmode: false, isAllowed: true, isWanted: true };
const withPolls = ['Polls', 'Game chat', 'Game settings'];

test.each([
  ['a market', {}, ['Game chat', 'HOM 60%', 'Game settings']],
  ['no market', { market: null }, withPolls],
  ['slow mode', { isSlowmode: true }, withPolls],
  ['an account that may not predict', { isAllowed: false }, withPolls],
  ['predictions turned off', { isWanted: false }, withPolls],
])('the buttons with %s', (_, differences, buttons) => {
  const { market, isSlowmode, isAllowed, isWanted } = { ...usual, ...differences };
  jest.spyOn(AuthStore, 'PredictionsEnabled', 'get').mockReturnValue(isAllowed);
  jest.spyOn(StatsStore, 'PredictionsEnabled', 'get').mockReturnValue(isWanted);
  render(
    <GameInteractionControl
      gameId={900}
      sport={sport}
      game={{ isSlowmode } as GameModel}
      market={market}
      liveActivityEnabled={false}
      screenShotRef={{ current: null }}
    />,
  );
  expect(screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'))).toEqual(buttons);
});
