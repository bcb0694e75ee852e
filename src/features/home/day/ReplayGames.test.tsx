/*
 * Checks with fake timers that a replay starts shortly before its time, although the store knows
 * its score from the beginning.
 */
import { act, render } from '@testing-library/react';
import type { GameRecord } from '@/api/records/content';
import { GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { GameStore } from '@/models/sports/GameStore';
import { ReplayGames } from './ReplayGames';

jest.useFakeTimers();

test('a replay keeps its score back until just before its time', async () => {
  const dateTime = new Date(Date.now() + 4500).toISOString();
  const game = {
    id: 1,
    sport: SportTypes.NBA,
    status: GameStatuses.Scheduled,
    dateTime,
  } as GameRecord;
  GameStore.AddGames({
    games: [{ ...game, status: GameStatuses.InProgress, display: { homeScoreDisplay: '77' } }],
  });
  render(<ReplayGames games={[game]} />);
  // The ticks at 1000 and 2000 ms find 3500 and 2500 ms left, more than the lead of 2000. The tick
  // at 3000 finds 1500 and starts the replay.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(document.body.textContent).not.toContain('77');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(document.body.textContent).toContain('77');
});
