import { act, render, screen } from '@testing-library/react';
import type { GameRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { GameStore } from '@/models/GameStore';
import { ReplayGames } from './ReplayGames';

jest.useFakeTimers();

test('a replay keeps its score back until just before its time', async () => {
  const dateTime = new Date(Date.now() + 4500).toISOString();
  const game = {
    id: 1,
    sport: SportTypes.NBA,
    status: GameStatuses.Scheduled,
    dateTime,
    homeTeamId: 1,
    awayTeamId: 2,
    homeTeam: { id: 1 },
    awayTeam: { id: 2 },
  } as GameRecord;
  GameStore.AddGames({
    games: [{ ...game, status: GameStatuses.InProgress, homeTeamScore: 77, awayTeamScore: 70 }],
  });
  render(<ReplayGames games={[game]} />);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.queryByText('77')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryAllByText('77')).not.toEqual([]);
});
