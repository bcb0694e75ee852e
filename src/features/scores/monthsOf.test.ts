/*
 * Checks that days are merged by calendar month, sorted, and counted even if a count arrives as
 * text: 2 and '3' make 5.
 */
import { monthsOf } from './monthsOf';

test('days add up to their month, and two Octobers stay two', () => {
  const days = [
    { day: '2025-10-01', count: 1 },
    { day: '2024-10-01', count: 2 },
    { day: '2024-10-31', count: '3' as never },
  ];
  expect(monthsOf(days)).toMatchObject([
    { day: '2024-10-01', detail: '5 games', days: ['2024-10-01', '2024-10-31'] },
    { day: '2025-10-01', detail: '1 game' },
  ]);
});
