/*
 * Renders the team tab with a plain object in place of the manager and checks its headings, its
 * placeholders and how many numbers it draws. `show` mounts the tab and gets it past its first
 * frame, and returns a function that renders it again with changed manager fields. Each row's
 * number is labelled with the row's id, so a test can tell whose numbers were drawn.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import type { GameRecord, PlayerBoxScoreRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { testAs } from '@/core/testAs';
import { aGame } from '@/features/game/testing';
import { GameModel } from '@/models/sports/GameModel';
import { PlayerBoxScoreModel } from '@/models/sports/PlayerBoxScoreModel';
import { Navigation } from '@/navigation/Navigation';
import * as chartStatValue from '@/shared/stats/ChartStatValue';
import { GameTeamStats } from './GameTeamStats';

// The tab fills only after an animation frame. With fake timers, advancing by 20 ms runs that
// frame without real waiting.
jest.useFakeTimers();

const { NBA, NFL, NHL } = SportTypes;
const loaded = { HasLoaded: true, HasFailed: false, Retry: jest.fn() };
const pointsOf = (id: number, value = 0) => [{ type: 'pts', label: `PTS${id}`, value }];

/**
 * Ids start at 1, and `fields` is spread last so that a test can override any default of a row.
 */
const rowsOf = (count: number, fields?: (id: number) => Partial<PlayerBoxScoreRecord>) =>
  Array.from({ length: count }, (_, index) => {
    const id = index + 1;
    const player = { id, sport: NBA, displayName: `Player ${id}` };
    return new PlayerBoxScoreModel({
      id,
      sport: NBA,
      teamId: 2,
      player,
      statValues: pointsOf(id),
      ...fields?.(id),
    });
  });

/**
 * The `teamId` prop is the string '2' while the rows carry the number 2, so the tests also cover
 * ids of different types.
 */
function show(fields: Partial<GameRecord>, held: object) {
  const game = new GameModel(aGame(fields));
  const categoryTabs = ['Offense', 'Defense'].map((id) => ({ id, label: id }));
  const tabOf = (more?: object) => {
    // Later spreads win: `held` overrides the defaults, and what a rerender passes overrides
    // `held`.
    const manager = { gameBoxScore: {}, teamBoxScores: [], stats: {}, Load: () => loaded, ...held, ...more };
    const props = {
      game,
      sport: game.sport,
      teamId: '2',
      categoryTabs,
      onScrollResetTab() {},
      gameStatsManager: manager,
    };
    return <GameTeamStats {...(props as unknown as ComponentProps<typeof GameTeamStats>)} />;
  };
  const { rerender } = render(tabOf());
  act(() => jest.advanceTimersByTime(20));
  return (more: object) => rerender(tabOf(more));
}

function press(text: string) {
  fireEvent.click(screen.getByText(text));
  act(() => jest.advanceTimersByTime(20));
}

const texts = (pattern: RegExp) => screen.queryAllByText(pattern).map(({ textContent }) => textContent);

// Only player 6 did not play. The headings for those on the field and on the bench need an
// `onFieldAmount` and a game that isn't final; the sport decides between court and ice.
test.each([
  [{ sport: NBA, onFieldAmount: 5 }, ['On court', 'Bench', 'Has not played']],
  [{ sport: NHL, onFieldAmount: 6 }, ['On ice', 'Bench', 'Has not played']],
  [{ sport: NBA }, ['Has not played']],
  [{ sport: NBA, onFieldAmount: 5, status: GameStatuses.Final }, ['Did not play']],
])('a game with %j reads %j', (fields, expected) => {
  show(fields, { playerBoxScores: rowsOf(7, (id) => ({ didNotPlay: id === 6 })) });
  expect(texts(/^On |Bench|not play/)).toEqual(expected);
});

test('a press leads through all rows, also those whose numbers still wait for a drag', () => {
  const open = jest.spyOn(Navigation.PlayerBoxScoreSwitcher, 'Push').mockImplementation();
  show({}, { playerBoxScores: rowsOf(12) });
  // Proves that the numbers are still capped, as otherwise the press below would show nothing
  // special: fewer than nine are drawn, yet all twelve rows are handed to the next screen.
  expect(texts(/^PTS/).length).toBeLessThan(9);
  press('Player 12');
  const [[params]] = open.mock.calls;
  expect(params.playerBoxScoreId).toBe(12);
  expect(params.playerBoxScoreInfos).toHaveLength(12);
});

test('an update draws the numbers of one row', () => {
  const draw = jest.spyOn(chartStatValue, 'ChartStatValue');
  const playerBoxScores = rowsOf(5, () => ({ value: 1 }));
  const push = show({}, { playerBoxScores });
  // Forgets the first draw, so that the calls counted below come from the update alone.
  draw.mockClear();
  act(() => {
    for (const row of playerBoxScores) {
      // Every row gets a new `statValues` array, but only row 3 gets different content: its value
      // goes from 1 to 4.2 and its points from 0 to 2. Drawing by array identity would redraw all
      // five.
      row.update({
        value: row.id === 3 ? 4.2 : 1,
        statValues: pointsOf(Number(row.id), row.id === 3 ? 2 : 0),
      });
    }
  });
  // The new array and the changed figures make the tab itself render again, which must not reach
  // the other rows' numbers.
  push({ playerBoxScores: [...playerBoxScores], stats: { leadChanges: 1 } });
  expect(draw.mock.calls.map(([{ stat }]) => stat.label)).toEqual(['PTS3']);
});

// A null box score leads to the placeholder, whose text then follows from what `Load` returns.
test.each([
  [{ HasLoaded: false, HasFailed: true }, 'Try again'],
  [{ HasLoaded: true }, 'No stats yet'],
])('without a box score, a load that ends as %j says "%s"', (load, text) => {
  show({}, { gameBoxScore: null, Load: () => ({ ...loaded, ...load }) });
  expect(screen.getByText(text)).toBeTruthy();
});

describe('on the web', () => {
  testAs('web');

  // Of the twelve rows one is QB, one is LS and ten are LB. The first category draws only the QB's
  // number, the defense draws ten without any drag, and the LS is in neither.
  test('the defense has all its numbers, and nobody else', () => {
    const playerBoxScores = rowsOf(12, (id) => ({ position: { 1: 'QB', 2: 'LS' }[id] ?? 'LB' }));
    show({ sport: NFL }, { playerBoxScores });
    expect(texts(/^PTS/)).toEqual(['PTS1']);
    press('Defense');
    expect(texts(/^PTS/)).toHaveLength(10);
  });
});
