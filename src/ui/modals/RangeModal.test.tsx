/*
 * Checks what the two range modals answer, both untouched and after their sliders are moved by
 * keys. The sliders are found by their labels, which here are the defaults `karma`, `min` and
 * `max`.
 */
import { fireEvent, screen } from '@testing-library/react';
import { RangeModal } from './RangeModal';
import { SingleRangeModal } from './SingleRangeModal';
import { press, showModal } from './testing';

const slide = (name: string, key: string) => fireEvent.keyDown(screen.getByRole('slider', { name }), { key });

test.each([
  [{}, 'Submit', { rangeValue: 20 }],
  [{ rangeMin: 0 }, 'Submit', { rangeValue: 0 }],
  [{ rangeMax: 10 }, 'Submit', { rangeValue: 10 }],
  [{ defaultValue: 30 }, 'Clear', { rangeValue: null, isClear: true }],
])('an untouched number %j answers "%s" with %j', async (props, name, values) => {
  const { answer } = showModal(SingleRangeModal, props);
  press(name);
  expect(await answer).toEqual(values);
});

test.each([
  [1.5, 15, 'Wins 38'],
  [1.1, 40, 'Wins 55'],
])('winnings at %d follow the slider, rounded up', (multiplier, defaultValue, line) => {
  // Two steps of 5 take 15 to 25, and 25 × 1.5 = 37.5 shows as 38. In the other row 40 becomes 50,
  // and 50 × 1.1 must show 55 and not 56.
  const rangeIncrement = 5;
  showModal(SingleRangeModal, { multiplier, defaultValue, rangeMin: 5, rangeIncrement });
  slide('karma', 'ArrowRight');
  slide('karma', 'ArrowRight');
  expect(screen.queryByText(line)).not.toBeNull();
});

test.each([
  [
    [
      ['min', 'End'],
      ['max', 'Home'],
    ],
    [6, 7],
  ],
  [
    [
      ['min', 'Home'],
      ['max', 'Home'],
      ['min', 'End'],
    ],
    [0, 1],
  ],
])('the ends of a range stay a step apart: %j', async (moves, rangeValues) => {
  // From [2, 7], End takes the low end to 7 - 1 = 6, and Home then takes the high end to 6 + 1 =
  // 7. In the other case the low end goes to 0 and the high end to 1, which leaves the low end no
  // room to move.
  const { answer } = showModal(RangeModal, { defaultValues: [2, 7] });
  for (const [name, key] of moves) slide(name, key);
  press('Submit');
  expect(await answer).toEqual({ rangeValues });
});
