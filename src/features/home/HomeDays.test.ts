/*
 * Stores thirteen days: 'today' and 'chosen' are held by their roles, '1' to '10' by recency,
 * which leaves '0' as the one dropped.
 */
import { range } from 'es-toolkit';
import { HomeDays } from './HomeDays';

test('the latest day, the chosen one and the last ten are kept', () => {
  const home = new HomeDays();
  home.SetLatest('today');
  home.Select('chosen');
  const days = ['today', 'chosen', ...range(11).map(String)];
  for (const day of days) home.Store(day, { day, items: [] });
  const isGone = (day: string) => {
    home.Select(day);
    return !home.selectedDayContent;
  };
  expect(days.filter(isGone)).toEqual(['0']);
});
