/*
 * Checks what `ShotChart` shows under different filters, how it marks the play in view, and where
 * `placeShot` puts a marker. The markers are counted by label or test id, one kind at a time.
 */
import { render, screen } from '@testing-library/react';
import type { ShotRecord } from '@/api/records/boxScores';
import { placeShot } from './court';
import { ShotChart } from './ShotChart';

const shot = (id: number, fields?: Partial<ShotRecord>) => ({
  id,
  teamId: 1,
  period: 1,
  isMadeShot: true,
  x: 10,
  y: 25,
  ...fields,
});
/**
 * Id 1 appears twice, as a make and as the assist on it, so an id alone does not tell two entries
 * apart.
 */
const shots = [
  shot(1),
  shot(1, { isAssist: true }),
  shot(2, { isMadeShot: false }),
  shot(3, { period: 5, teamId: 2 }),
  shot(4, { period: 7, isMadeShot: false }),
];
const both = { showMakes: true, showMisses: true };

// Unfiltered, shots 1 and 3 are the makes, 2 and 4 the misses. Period 5 also takes in the shot
// from period 7, as overtimes count together. The team '2' matches the number 2, and the assists
// push out makes and misses even when both are on.
test.each([
  [both, [2, 2, 0]],
  [{ ...both, period: 5 }, [1, 1, 0]],
  [{ ...both, teamId: '2' }, [1, 0, 0]],
  [{ ...both, showAssists: true }, [0, 0, 1]],
  [{ showMisses: true, period: 1 }, [0, 1, 0]],
])('%j shows makes, misses and assists: %j', (filter, counts) => {
  render(<ShotChart shots={shots} {...filter} />);
  const found = [
    screen.queryAllByLabelText('Made shot'),
    screen.queryAllByTestId('miss'),
    screen.queryAllByLabelText('Assist'),
  ];
  expect(found.map(({ length }) => length)).toEqual(counts);
});

test('the play in view cannot be opened again, and a shot without a value has its size', () => {
  // The highlight is the text "1" and the shot's id a number, and they still match.
  render(<ShotChart shots={[shot(1), shot(2, { value: 9 })]} showMakes shotHighlightId="1" />);
  const markers = screen.getAllByLabelText('Made shot');
  expect(markers.map((marker) => [marker.getAttribute('aria-disabled'), marker.style.transform])).toEqual([
    ['true', 'scale(1)'],
    [null, 'scale(1.7)'],
  ]);
});

// 46 and 16 put the centre of a marker 8 pixels wide at 50 across and 20 up.
test('x runs up the court and y across it', () => {
  expect(placeShot(shot(1), { courtWidth: 200, courtHeight: 100, isLarge: true }, 8)).toEqual({
    left: 46,
    bottom: 16,
  });
});
