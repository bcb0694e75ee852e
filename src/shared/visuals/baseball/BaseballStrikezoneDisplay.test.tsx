/*
 * Renders the strike zone in a window of 200 by 240 pixels, and checks which markers and flights
 * appear and where. `show` has to lay the view out after rendering, because the zone draws nothing
 * until it has been measured.
 */
import { render, screen } from '@testing-library/react';
import type { PitchRecord } from '@/api/records/playDetails';
import { AnimationTools } from '@/ui/AnimationTools';
import { layOut } from '@/ui/lists/testing';
import { BaseballStrikezoneDisplay } from './BaseballStrikezoneDisplay';

const zone = (pitches: PitchRecord[]) => <BaseballStrikezoneDisplay pitches={pitches} />;

/** A foot is 50 pixels. */
function show(pitches: PitchRecord[]) {
  const shown = render(zone(pitches));
  layOut(screen.getByTestId('strikezone'), { width: 200, height: 240 });
  return shown;
}

test('a pitch that was never thrown has no marker and no flight', () => {
  show([
    { number: 2, arc: [0, 4, 0, 3] },
    { number: 1, x: 0, y: 2 },
  ]);
  expect(screen.getByTestId('strikezone').textContent).toBe('1');
  expect(screen.queryByTestId('flight')).toBeNull();
});

test('a corrected pitch moves with the end of its flight, and does not pop in again', () => {
  const popIn = jest.spyOn(AnimationTools, 'SpringToValue');
  const pitch = { number: 1, x: -1, y: 2.4, arc: [0, 4.8, 0, 3.6] };
  const { rerender } = show([pitch]);
  // A marker is 16 pixels wide and centred: x of -1 foot gives (0.5 - 1/4) * 200 - 8 = 42, and x
  // of 1 gives 142. The flight ends at the centre itself, 150 across and 120 down.
  const left = () => screen.getByText('1').parentElement?.style.left;
  expect(left()).toBe('42px');
  rerender(zone([{ ...pitch, x: 1 }]));
  expect(left()).toBe('142px');
  expect(screen.getByTestId('flight').querySelector('path')?.getAttribute('d')).toMatch(/ 150 120$/);
  expect(popIn).toHaveBeenCalledTimes(1);
});
