/*
 * Holds a replay to its place on screen: while the covered context is true its timers move
 * nothing, and uncovering lets it run to the end.
 */
import { act, render } from '@testing-library/react';
import { aPlay, sport } from '@/features/game/testing';
import { PlayModel } from '@/models/sports/PlayModel';
import { CoveredContext } from '@/ui/CoveredContext';
import { Replay } from './Replay';
import { ReplayClock } from './ReplayClock';

jest.useFakeTimers();

test('a replay waits under another screen, also for its plays, and goes on where it was', () => {
  const replay = new Replay(
    { plays: [3, 2, 1].map((id) => new PlayModel(aPlay(id))) },
    { sport, numPlays: 1 },
  );
  const clock = (isCovered: boolean) => (
    <CoveredContext value={isCovered}>
      <ReplayClock replay={replay} />
    </CoveredContext>
  );
  const { rerender } = render(clock(true));
  act(() => replay.Start());
  jest.advanceTimersByTime(60_000);
  // One of three plays is replayed, so it stands at play 2, and a covered minute has not moved it.
  expect(replay.play?.id).toBe(2);
  rerender(clock(false));
  jest.advanceTimersByTime(1000);
  expect(replay.isOver).toBe(true);
});
