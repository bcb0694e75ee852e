/*
 * Checks that game rows and status tiles follow the game store, by rendering them and reading the
 * text of the page. `receive` puts a game into the store and `delay` sets its slow mode, both
 * under the current `gameId`, so a second call within a test updates what is already on screen.
 * `shownText` then lets time pass before it reads.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Profiler } from 'react';
import type { GameRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import type { GameModel } from '@/models/sports/GameModel';
import { GameStore } from '@/models/sports/GameStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { Navigation } from '@/navigation/Navigation';
import { CoveredContext } from '@/ui/CoveredContext';
import { GameItem } from './GameItem';
import { GameStatusDisplay } from './status/GameStatusDisplay';

jest.useFakeTimers();

const sport = SportTypes.NBA;
const scores = { awayScoreDisplay: '98', homeScoreDisplay: '101' };
let gameId = 0;

// The stores outlive a test, so a new id keeps the scores and slow mode of the last one out of the
// next.
beforeEach(() => {
  gameId++;
});

function receive(fields: Partial<GameRecord>) {
  const game = {
    id: gameId,
    sport,
    status: GameStatuses.InProgress,
    awayTeamId: 1,
    homeTeamId: 2,
    display: { primary: '5:07', ...scores },
    ...fields,
  };
  // `act` flushes the renders this update causes before the test goes on.
  act(() => GameStore.AddGames({ games: [game] }));
  return GameStore.GetGame({ sport, gameId }) as GameModel;
}

/**
 * Null seconds end slow mode.
 */
const delay = (seconds: number | null) =>
  act(() => SlowmodeStore.SetSlowmode({ gameId, sport, day: '2025-01-05', seconds }));

function shownText() {
  // Rolling texts need time to settle before the page can be read.
  act(() => jest.advanceTimersByTime(1000));
  return document.body.textContent;
}

test('under another screen a row is not drawn, and it catches up when that moves', () => {
  const game = receive({});
  const onRender = jest.fn();
  const row = (isCovered: boolean) => (
    <CoveredContext value={isCovered}>
      <Profiler id="row" onRender={onRender}>
        <GameItem game={game} />
      </Profiler>
    </CoveredContext>
  );
  const { rerender } = render(row(false));
  rerender(row(true));
  // Forgets the renders from mounting and covering, so that the next check sees only what the
  // update caused.
  onRender.mockClear();
  receive({ display: { primary: '4:50', ...scores } });
  expect(onRender).not.toHaveBeenCalled();
  rerender(row(false));
  // Away score, clock and home score run together: 98, 4:50, 101.
  expect(shownText()).toBe('984:50101');
});

test('a row follows its game, but in slow mode gives away neither score nor winner', () => {
  render(<GameItem game={receive({})} />);
  expect(shownText()).toBe('985:07101');
  delay(30);
  expect(shownText()).toBe('-Slowmode-');

  receive({ status: GameStatuses.Final, display: { primary: 'Final', ...scores, isAwayLoss: true } });
  // The final result has arrived, yet the text must not change while slow mode lasts.
  expect(shownText()).toBe('-Slowmode-');
  expect(screen.queryByTestId('winner')).toBeNull();

  delay(null);
  expect(shownText()).toBe('98Final101');
  // Two levels above the mark lies the side it belongs to, and its text of 101 shows that this is
  // the home team.
  expect(screen.getByTestId('winner').parentElement?.parentElement?.textContent).toBe('101');

  // A draw.
  receive({ status: GameStatuses.Final, display: { primary: 'Final', ...scores } });
  expect(screen.queryByTestId('winner')).toBeNull();
});

test('a recycled row does not roll from the score of the game before', () => {
  const { rerender } = render(<GameItem game={receive({})} />);
  gameId++;
  rerender(<GameItem game={receive({ display: { awayScoreDisplay: '2' } })} />);
  // Read at once and not through `shownText`, since a second later a wrong roll would have
  // finished and gone unnoticed.
  expect(document.body.textContent).not.toMatch(/98|101/);
});

test.each([
  ['Game', false],
  ['GameSwitcher', true],
] as const)('a press opens %s', (name, isTournament) => {
  const push = jest.spyOn(Navigation[name], 'Push').mockImplementation();
  render(<GameItem game={receive({ isTournament })} />);
  fireEvent.click(screen.getByRole('button'));
  act(() => jest.advanceTimersByTime(1000));
  // A tournament opens the switcher with a list that holds just this game.
  const gameInfo = { gameId, sport };
  expect(push).toHaveBeenCalledWith(
    isTournament ? { gameInfos: [gameInfo], gameInfo, sport, isTournament } : gameInfo,
  );
});

const activeRun = { away: 2, home: 12 };

// The situation goes before a run, and a run before channel and value. Slow mode hides the
// situation, the run and the value but leaves the channel.
test.each([
  ['the channel', {}, null, '5:07KSN7.8'],
  ['a run in place of channel and value', { activeRun }, null, '5:0712 - 2'],
  ['the situation in place of a run', { activeRun, context: '3rd & 7' }, null, '5:073rd & 7'],
  ['neither in slow mode', { activeRun, context: '3rd & 7' }, 30, 'SlowmodeKSN'],
])('the status of a tile shows %s', (_, fields, seconds, text) => {
  // Set before the game arrives, so the first render is already in slow mode.
  delay(seconds);
  render(
    <GameStatusDisplay
      game={receive({ channel: 'KSN', value: '7.8', ...fields })}
      detail="time"
      showEphemeralInfo
    />,
  );
  expect(shownText()).toBe(text);
});
