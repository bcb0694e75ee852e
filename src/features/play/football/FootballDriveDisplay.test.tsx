/*
 * Renders the real display with hand-made plays and checks what ends up on the screen. Each test
 * fills in only the part of expandedInfo it needs, so the other sections stay away by their own
 * conditions.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { PlayRecord } from '@/api/records/content';
import type { FootballExpandedInfo } from '@/api/records/footballPlays';
import { SportTypes } from '@/constants/SharedConstants';
import { PlayModel } from '@/models/sports/PlayModel';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { Navigation } from '@/navigation/Navigation';
import { FootballDriveDisplay } from './FootballDriveDisplay';

// The width has to exceed both paddings and both end zones, or the display returns null.
jest.mock('@/core/stores/WindowStore', () => ({ WindowStore: { Width: 390 } }));

jest.useFakeTimers();

const show = (expandedInfo: FootballExpandedInfo) =>
  render(
    <FootballDriveDisplay
      play={new PlayModel({ id: 2, gameId: 9, sport: SportTypes.NFL, expandedInfo } as PlayRecord)}
    />,
  );

test('a bar opens its play, unless that is the one shown', async () => {
  const push = jest.spyOn(Navigation.Play, 'Push').mockImplementation();
  show({
    playsInDrive: [
      { id: 1, yardsToEndzone: 75, distance: 12 },
      { id: 2, yardsToEndzone: 63, distance: -4 },
    ],
  });
  // Play 2 is the one shown, so its bar must add no call; the comparison below would reveal one.
  fireEvent.click(screen.getByLabelText('4-yard loss'));
  fireEvent.click(screen.getByLabelText('12-yard gain'));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(push.mock.calls).toEqual([[{ playId: 1 }]]);
  expect(screen.queryByText(/Replay|Snap/)).toBeNull();
});

// Play 2 of three is shown: the third bar and the label with the drive's total would both give
// away what follows.
test('in slow mode the drive ends with the play', () => {
  SlowmodeStore.SetSlowmode({ day: 'today', gameId: 9, sport: SportTypes.NFL, seconds: 60 });
  show({
    driveLabel: '3 plays, 75 yards',
    playsInDrive: [12, -4, 67].map((distance, index) => ({ id: index + 1, yardsToEndzone: 75, distance })),
  });
  expect(screen.getAllByLabelText(/-yard/).map((bar) => bar.ariaLabel)).toEqual([
    '12-yard gain',
    '4-yard loss',
  ]);
  expect(screen.queryByText(/75 yards/)).toBeNull();
});

test('a player without a place is left out of the snap, and spoils it for nobody else', () => {
  show({ playParticipation: { players: [{ jersey: '7', x: 50, y: 20 }, { jersey: '8' }] } });
  // The only placed player stands at the middle of the cropped window, hence about 50%.
  expect(screen.getByText('7').parentElement?.style.top).toMatch(/^(50|49\.99)/);
  // The label of x = 50: min(50, 70) - 10 = 40.
  expect(screen.getByText('40')).toBeTruthy();
  expect(screen.queryByText('8')).toBeNull();
});
