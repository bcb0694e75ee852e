/*
 * Checks the month layout and how the calendar moves between months. The two listed days lie in
 * January and March, so February has to be skipped.
 */
import { screen } from '@testing-library/react';
import { layOutMonth } from '@/ui/pickers/calendarMonths';
import { DayCalendarPickerModal } from './DayCalendarPickerModal';
import { isDisabled, press, showModal } from './testing';

// Its day starts in February wherever the test runs.
const firstOfMarch = { day: '2025-03-01', dateTime: '2025-02-28T05:00:00Z', count: 0 };
const days = [{ day: '2025-01-31', count: 2 }, firstOfMarch];

// March 2025 starts on a Saturday: 6 blanks and 31 days make 37 cells, hence six weeks. February
// 2026 starts on a Sunday and fills exactly four.
test.each([
  ['2025-03', 6, 6],
  ['2026-02', 4, 0],
])('%s has %d weeks and starts after %d blanks', (month, weekCount, blanks) => {
  const { weeks } = layOutMonth(month);
  expect(weeks).toHaveLength(weekCount);
  expect(weeks[0].findIndex(({ isInMonth }) => isInMonth)).toBe(blanks);
});

test('opens on the selected month, skips empty ones, and offers only listed days', async () => {
  const { answer } = showModal(DayCalendarPickerModal, { days, selectedDay: '2025-01-31' });
  expect(isDisabled('Previous month')).toBe(true);
  press('Next month');
  await screen.findByText('March 2025');
  expect([isDisabled('Next month'), isDisabled('March 2')]).toEqual([true, true]);
  press('March 1');
  expect(await answer).toEqual({ day: firstOfMarch });
});

// December 2024 is not among the months, so the calendar falls back to the newest one.
test('a selected day in a month without any opens the newest', () => {
  showModal(DayCalendarPickerModal, { days, selectedDay: '2024-12-24' });
  expect(screen.getByRole('heading').textContent).toBe('March 2025');
});
