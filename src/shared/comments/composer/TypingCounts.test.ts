/*
 * Checks by fake clock how reported counts add up and expire, and that a replay's invented crowd
 * ends with stop.
 */
import { TypingCounts } from './TypingCounts';

jest.useFakeTimers();

test("the groups' counts add up, and each fades five seconds after its last report", () => {
  const counts = new TypingCounts();
  counts.report({ amount: 9, groupId: 1 });
  counts.report({ amount: 3, groupId: 2 });
  jest.advanceTimersByTime(3000);
  // Replaces the 9 rather than adding to it, and restarts that group's five seconds: 2 + 3 = 5.
  // Group 2 then expires at 5000 ms and group 1 at 8000.
  counts.report({ amount: 2, groupId: 1 });
  expect(counts.numUsersTyping).toBe(5);
  jest.advanceTimersByTime(2000);
  expect(counts.numUsersTyping).toBe(2);
  jest.advanceTimersByTime(3000);
  expect(counts.numUsersTyping).toBe(0);
});

test('a replay has a crowd that never fades, and leaves no timer behind', () => {
  const counts = new TypingCounts();
  counts.startReplay();
  jest.advanceTimersByTime(9000);
  expect(counts.numUsersTyping).toBeGreaterThanOrEqual(50);
  counts.stop();
  expect(jest.getTimerCount()).toBe(0);
});
