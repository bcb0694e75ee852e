/*
 * Checks the keypad's arithmetic on a bare `NumberEntry`, then the whole drawer from key presses
 * to its answer.
 */
import { screen } from '@testing-library/react';
import { press, showModal } from '@/ui/modals/testing';
import { NumberEntry, type NumberKey } from './NumberEntry';
import { NumberEntryControlModal } from './NumberEntryControlModal';

// A key may overshoot before the limit cuts it: 95 and a 0 make 950, which becomes 100. A limit of
// 0 counts as none, so 9999999 is cut to the default million. With no key pressed, 250 stays above
// its limit of 100.
test.each<[start: number | string, keys: NumberKey[], limit: number | undefined, expected: string]>([
  ['abc', [0, 0, 5], undefined, '5'],
  [95, [0], 100, '100'],
  [999_999, [9], 0, '1000000'],
  [250, [], 100, '250'],
  [7, ['backspace', 'backspace'], undefined, '0'],
  [75, ['clear', 3], undefined, '3'],
  [25, [{ label: '+10', value: 10 }], undefined, '35'],
  [25, [{ label: 'Half', value: 50, isDirectSet: true }], undefined, '50'],
])('from %s, the keys %j under a limit of %s give %s', (start, keys, limit, expected) => {
  const entry = new NumberEntry(start);
  for (const key of keys) entry.Press(key, limit);
  expect(entry.value).toBe(expected);
});

// The heading reads "Select" until a digit makes the number other than 0.
test('the drawer shows what is typed, and answers with it', async () => {
  const { answer } = showModal(NumberEntryControlModal, { maxValue: 30 });
  screen.getByText('Select');
  press('2');
  press('4');
  screen.getByText('24');
  press('Confirm');
  expect(await answer).toEqual({ value: 24 });
});
