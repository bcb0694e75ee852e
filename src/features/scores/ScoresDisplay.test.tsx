/*
 * Checks that the scores display opens on the right month, follows live updates and recovers from
 * a failed load. The socket, the game rows and the day strip are mocked, so the tests push socket
 * messages, read scores as plain text and pick a month by calling the strip's onChange.
 */
import { act, render, screen } from '@testing-library/react';
import { Api } from '@/api/Api';
import { connections } from '@/api/sockets/testing';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import type { GameModel } from '@/models/sports/GameModel';
import { ScoresDisplay } from './ScoresDisplay';

jest.mock('socket.io-client', () => require('@/api/sockets/testing'));
// Still an observer, so that a score changed in the model reaches the text without new props.
jest.mock('@/shared/games/GameItem', () => ({
  GameItem: require('mobx-react').observer(
    ({ game }: { game: GameModel }) => `${game.id}: ${game.homeTeamScore}`,
  ),
}));
/**
 * Holds the strip's latest props. The mock prefix is what lets a jest.mock factory refer to a
 * variable outside it.
 */
let mockStrip: { onChange(day: string): void; selectedDay: string };
jest.mock('@/shared/days/DaySelector', () => ({
  DaySelector: (props: typeof mockStrip) => {
    mockStrip = props;
    return null;
  },
}));

const sport = SportTypes.NBA;
const game = (id: number, homeTeamScore = 1) => ({
  id,
  sport,
  status: GameStatuses.InProgress,
  homeTeamScore,
});

async function show() {
  // Two days in each of two months: the strip is expected to stand for a month by its first listed
  // day.
  const days = ['2025-10-21', '2025-10-30', '2025-11-01', '2025-11-09'].map((day) => ({ day, count: 1 }));
  jest
    .spyOn(Api.Game, 'GetGameDays')
    .mockResolvedValue({ sport, days, games: [game(2)], latestDay: '2025-11-09' } as never);
  await act(async () => render(<ScoresDisplay sport={sport} teamId={7} />));
}

test('it opens the month that holds the latest day, whose scores stay live', async () => {
  await show();
  expect(mockStrip.selectedDay).toBe('2025-11-01');
  connections.at(-1)?.push('GamesUpdated', { games: [game(2, 5)] });
  expect(screen.getByText('2: 5')).toBeTruthy();
});

test('a month that fails says so, and is asked for again', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const load = jest.spyOn(Api.Game, 'GetGamesByDay').mockRejectedValueOnce(new Error('offline'));
  await show();
  await act(async () => mockStrip.onChange('2025-10-21'));
  // The day and beforeDay are the first and last October days listed above.
  expect(load).toHaveBeenCalledWith({ sport, teamId: 7, day: '2025-10-21', beforeDay: '2025-10-30' });

  // Set before the retry, as only the first call was made to fail.
  load.mockResolvedValue({ day: '2025-10-21', games: [game(1)] } as never);
  screen.getByText('Try again').click();
  expect(await screen.findByText('1: 1')).toBeTruthy();
});
