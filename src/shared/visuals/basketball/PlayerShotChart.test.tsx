/*
 * Checks which period buttons `PlayerShotChart` offers for a sport, and how its buttons change the
 * filter that it passes on. The chart itself is replaced by a mock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SportTypes } from '@/constants/SharedConstants';
import { PlayerShotChart } from './PlayerShotChart';
import { ShotChart } from './ShotChart';

// Drawing nothing, the mock leaves the filter's buttons as the only ones on the screen, and it
// records the props of its last render.
jest.mock('./ShotChart', () => ({ ShotChart: jest.fn(() => null) }));
jest.useFakeTimers();

const shotIn = (period: number) => [{ id: 1, teamId: 1, period, isMadeShot: true, x: 10, y: 50 }];

test.each([
  [SportTypes.NBA, 4, 'All Q1 Q2 Q3 Q4'],
  [undefined, 6, 'All Q1 Q2 Q3 Q4 OT'],
  [SportTypes.NCAAM, 4, 'All H1 H2 OT'],
])('%s with a shot in period %i offers %s', (sport, period, periods) => {
  render(<PlayerShotChart sport={sport} shots={shotIn(period)} hideAssists />);
  const buttons = screen.getAllByRole('button').map(({ textContent }) => textContent);
  expect(buttons.join(' ')).toBe(`${periods} Makes Misses`);
});

test('from the assists, "Makes" turns the makes on and leaves the misses as they were', async () => {
  render(<PlayerShotChart shots={shotIn(1)} />);
  // The first press turns the misses off and the second turns to the assists. "Makes" then counts
  // as off, though `showMakes` is still true, so the third press turns it on and leaves the
  // assists.
  for (const name of ['Misses', 'Assists', 'Makes']) {
    await act(async () => {
      fireEvent.click(screen.getByRole('button', { name }));
      await jest.advanceTimersByTimeAsync(100);
    });
  }
  const shown = jest.mocked(ShotChart).mock.lastCall?.[0];
  expect(shown).toMatchObject({ showMakes: true, showMisses: false, showAssists: false });
});
