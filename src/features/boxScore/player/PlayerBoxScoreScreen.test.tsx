/*
 * Checks the player box score screen by the text it puts on the page: after a failed load, after
 * an answer without a box score, and when a golfer changes mode and round. The open helper
 * replaces the API call with a fixed answer or error before it renders, and press clicks a text
 * and then moves the fake clock on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Api } from '@/api/Api';
import type { PlayerBoxScoreRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PlayerBoxScoreScreen } from './PlayerBoxScoreScreen';

// Jest hoists this above the imports, so the screen's decorator already gives the class back
// unchanged when its module loads, and no socket is needed.
jest.mock('@/core/screens/SocketEnabled', () => ({ SocketEnabled: () => (Class: unknown) => Class }));
jest.mock('@/shared/comments/section/EntityCommentsWrapper', () => ({
  EntityCommentsWrapper: ({ children }: { children: ReactNode }) => children,
}));
jest.useFakeTimers();

const shows = (text: string) => screen.queryByText(text) !== null;
const press = (text: string) =>
  act(async () => {
    // A text may be on the page more than once; the first match is clicked.
    fireEvent.click(screen.getAllByText(text)[0]);
    await jest.advanceTimersByTimeAsync(100);
  });

async function open(
  id: number,
  answer: Partial<Awaited<ReturnType<typeof Api.Player.GetPlayerBoxScore>>> | Error,
) {
  jest.spyOn(Api.Player, 'GetPlayerBoxScore').mockImplementation(async () => {
    // Throwing in an async function rejects its promise, as a failed request would.
    if (answer instanceof Error) throw answer;
    return answer as never;
  });
  await act(async () => void render(<PlayerBoxScoreScreen playerBoxScoreId={String(id)} />));
}

afterEach(() => jest.restoreAllMocks());

// Only golf in progress hides its figures, since PlayerStats waits for the load there. Each case
// has its own id, so what one leaves in the shared store cannot answer for another.
test.each([
  [1, SportTypes.NBA, GameStatuses.InProgress, true],
  [2, SportTypes.Golf, GameStatuses.InProgress, false],
  [3, SportTypes.Golf, GameStatuses.Final, true],
])('when the load fails, what a list holds shows (%i: %s, %s)', async (id, sport, status, hasFigures) => {
  jest.spyOn(console, 'log').mockImplementation();
  const held = { id, sport, status, statValues: [{ type: 'pts', label: 'PTS', value: 31 }] };
  PlayerBoxScoreStore.Process({ registrationId: 'list', items: [held] });
  await open(id, new Error('Offline'));
  expect([shows('PTS'), shows('Try again')]).toEqual([hasFigures, true]);
});

test('an answer without a box score says so', async () => {
  await open(4, {});
  expect(shows('Content not found')).toBe(true);
});

test("a golfer's card offers the modes that its round has, and leaves one that the next round lacks", async () => {
  const modes = ['scores', 'putts', 'drives'].map((value) => ({ value, label: `By ${value}` }));
  // Round 1 has scores and round 2 also putts, but neither has drives, so the menu gets the first
  // two of the three modes.
  const breakouts = [
    { period: 1, scoreCard: { modes, firstNine: { holes: [] } } },
    { period: 2, scoreCard: { modes, firstNine: { holes: [], putts: { holes: [] } } } },
  ];
  const playerBoxScore: PlayerBoxScoreRecord = { id: 5, sport: SportTypes.Golf, numBreakouts: 2 };
  const menu = jest.fn(async () => ({ confirmed: true, value: 'putts' }));
  jest.replaceProperty(ModalStore, 'Modals', { Menu: menu } as never);
  await open(5, { playerBoxScore, breakouts, scoreCardDefaultBreakout: breakouts[1] });

  await press('By scores');
  expect(menu).toHaveBeenCalledWith({ selectedValue: 'scores', options: modes.slice(0, 2) });
  expect(shows('By putts')).toBe(true);
  await press('R1');
  expect(shows('By scores')).toBe(true);
});
