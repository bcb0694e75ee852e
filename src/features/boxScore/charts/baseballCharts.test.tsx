/*
 * Tests the batting and pitch charts through their filter buttons. The batting chart is read from
 * its marker links, while the strike zone is replaced by a mock whose last props tell what the
 * pitch chart passed down.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { SportTypes } from '@/constants/SharedConstants';
import { BaseballStrikezoneDisplay } from '@/shared/visuals/baseball/BaseballStrikezoneDisplay';
import { BattingChart } from './BattingChart';
import { PlayerPitchChart } from './PlayerPitchChart';

// Draws nothing but records its props. Jest hoists this call above the imports, so the chart
// already gets the mock.
jest.mock('@/shared/visuals/baseball/BaseballStrikezoneDisplay', () => ({
  BaseballStrikezoneDisplay: jest.fn(() => null),
}));
jest.useFakeTimers();

/**
 * The clock is faked, so after a click it is moved on by a second, inside act, to let timers and
 * the updates they cause finish before anything is checked.
 */
const press = (name: string) =>
  act(async () => {
    fireEvent.click(screen.getByRole('button', { name }));
    await jest.advanceTimersByTimeAsync(1000);
  });

test('in a game of seven innings "EI" shows the eighth and all after it', async () => {
  const battedBalls = [
    { id: 1, period: 7, x: 50, y: 90, isHit: true },
    { id: 2, period: 8, x: 60, y: 90, isOut: true },
    { id: 3, period: 11, x: 70, y: 90, isError: true },
  ];
  // A function, so that the markers are read anew after each press.
  const markers = () => screen.getAllByRole('link').map((marker) => marker.getAttribute('aria-label'));
  render(<BattingChart sport={SportTypes.NCAABB} battedBalls={battedBalls} extraInningsPeriod={8} />);
  // The eighth is already an extra inning here, so it gets no button of its own.
  expect(screen.queryByRole('button', { name: '8' })).toBeNull();
  await press('EI');
  expect(markers()).toEqual(['Inning 8: out', 'Inning 11: error']);
  // The inning filter stays on, so of its two plays the out goes and the error remains.
  await press('Outs');
  expect(markers()).toEqual(['Inning 11: error']);
});

test('a pressed pitch rests while a filter hides it, and one without a speed does not lower the average', async () => {
  const pitches = [
    { number: 1, speed: 90, isBall: true },
    { number: 2, speed: 92, isStrike: true },
    { number: 3, isStrike: true },
  ];
  // The props of the latest render; a call to their handler stands for a press in the zone.
  const zone = () => jest.mocked(BaseballStrikezoneDisplay).mock.lastCall?.[0];
  const { container } = render(<PlayerPitchChart info={{ pitches }} />);
  // The average is (90 + 92) / 2, though three pitches are counted.
  expect(container.textContent).toContain('3 pitches91.0 mph avg');
  act(() => void zone()?.onPitchPress?.(pitches[0]));
  await press('Strikes');
  // The pressed pitch is a ball, so Strikes hides it and nothing is selected.
  expect(zone()).toMatchObject({ pitches: pitches.slice(1), selectedArcPitch: undefined });
  // The second press on the chosen filter goes back to all, and the selection returns with the
  // pitch.
  await press('Strikes');
  expect(zone()).toMatchObject({ pitches, selectedArcPitch: pitches[0] });
});
