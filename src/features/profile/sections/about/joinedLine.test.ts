/*
 * Checks the joined line for ages in days, in hours and below an hour, and for a date still to
 * come.
 */
import { joinedLine } from './joinedLine';

// Noon on July 20, local time, as months count from 0. The ages below are measured from here.
jest.useFakeTimers({ now: new Date(2025, 6, 20, 12) });

test.each([
  [new Date(2025, 6, 21), 'Joined Jul 21, 2025 · Just now'],
  [new Date(2025, 6, 20, 11, 30), 'Joined Jul 20, 2025 · Just now'],
  [new Date(2025, 6, 20, 7), 'Joined Jul 20, 2025 · 5 hours ago'],
  [new Date(2025, 6, 19, 11), 'Joined Jul 19, 2025 · 1 day ago'],
  [new Date(2021, 5, 11, 11), 'Joined Jun 11, 2021 · 1,500 days ago'],
])('%s reads "%s"', (createdAt, line) => {
  expect(joinedLine(createdAt.toISOString())).toBe(line);
});
