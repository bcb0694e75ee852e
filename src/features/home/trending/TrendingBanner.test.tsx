/*
 * Drives the banner through a mocked socket and reads which activity is on show before the first
 * slide and after each of three intervals.
 */
import { act, render, screen } from '@testing-library/react';
import { connections } from '@/api/sockets/testing';
import { TrendingBanner } from './TrendingBanner';

jest.mock('socket.io-client', () => require('@/api/sockets/testing'));
jest.useFakeTimers();

/** An activity for each letter. */
const push = (event: string, letters: string) =>
  connections[0].push(event, {
    trendingActivities: [...letters].map((entityId) => ({
      entityData: { entityId, displayMessage: entityId },
    })),
  });
/**
 * The incoming item is `aria-hidden`, which the role query skips, so a slide never yields two
 * buttons. A dash means that no banner is drawn.
 */
const shown = () => screen.queryByRole('button')?.textContent ?? '-';

// In the third row A is on show when B, A, C arrives: C follows A, then the list wraps to B and A,
// hence ACBA.
test.each([
  ['goes round', 'ABC', null, '', 'ABCA'],
  ['stands still with one', 'A', null, '', 'AAAA'],
  ['goes on from its place in a new list', 'ABC', 'ActivitiesUpdated', 'BAC', 'ACBA'],
  ['starts over when its item has dropped out', 'AB', 'ActivitiesUpdated', 'CD', 'ACDC'],
  ['stops at the only item of a new list', 'AB', 'ActivitiesUpdated', 'C', 'ACCC'],
  ['starts when a second item comes', 'A', 'ActivitiesUpdated', 'AB', 'ABAB'],
  ['hides with an empty list', 'AB', 'ActivitiesUpdated', '', '----'],
  ['keeps the only item that a new connection brings', 'AB', 'InitialData', 'C', 'CCCC'],
])('the banner %s', async (_, first, event, then, expected) => {
  render(<TrendingBanner />);
  push('InitialData', first);
  if (event) push(event, then);
  let seen = shown();
  // Each look falls between two slides.
  for (const ms of [5500, 4500, 4500]) {
    // The looks come at 5500, 10000 and 14500 ms. Slides start at 4500, 9000 and 13500 and take
    // 400 ms.
    await act(() => jest.advanceTimersByTimeAsync(ms));
    seen += shown();
  }
  expect(seen).toBe(expected);
});
