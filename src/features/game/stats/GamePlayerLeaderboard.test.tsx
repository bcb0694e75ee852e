/*
 * Shows the leaderboard with a hand-made manager and reads the order of names and headings from
 * the page's text. One test follows a search from focus to cancel, including the delay before
 * typed text takes effect. The other fixes when an empty list may say that there is no leaderboard
 * yet.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { GamePageProps } from '@/features/game/GamePageProps';
import { sport } from '@/features/game/testing';
import { GamePlayerLeaderboard } from './GamePlayerLeaderboard';
import type { GameStatsManager } from './GameStatsManager';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The index is the id, so the followed player 1 is Bo Nash.
 */
const field = ['Ann Lee', 'Bo Nash', 'Cy Leeds'].map((name, id) => {
  const [firstName, lastName] = name.split(' ');
  return { playerId: id, player: { id, sport, firstName, lastName } };
});

function show(leaderboard: object[], load = { HasLoaded: true, HasFailed: false }, isScheduled = true) {
  // An index of 1 puts the cut line after the first entry, between Lee and Nash.
  const manager = { leaderboard, cutLine: { index: 1, displayText: 'Cut' }, Fetching: {}, Load: () => load };
  render(
    <GamePlayerLeaderboard
      {...({ sport, game: { sport, isScheduled } } as GamePageProps)}
      gameStatsManager={manager as unknown as GameStatsManager}
      onViewInTracker={jest.fn()}
    />,
  );
}

/**
 * Leeds stands before Lee in the pattern, or every Leeds would be read as Lee.
 */
const lines = () => document.body.textContent?.match(/Favorites|Cut|Leeds|Lee|Nash/g)?.join(' ');
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const type = (value: string) =>
  fireEvent.change(screen.getByPlaceholderText('Search'), { target: { value } });

test('a search hides favourites and cut line, and "Cancel" also drops what was typed last', () => {
  jest.spyOn(AuthStore, 'GetIsFollowing').mockImplementation(({ entityId }) => entityId === 1);
  show(field);
  const whole = 'Favorites Nash Lee Cut Nash Leeds';
  expect(lines()).toBe(whole);

  act(() => screen.getByPlaceholderText('Search').focus());
  type(' LEE ');
  // Favourites go at once, but the list is not filtered yet and keeps its cut line.
  expect(lines()).toBe('Lee Cut Nash Leeds');
  wait(200);
  // Spaces around the text and its case do not count, and 'lee' is found in Leeds as well.
  expect(lines()).toBe('Lee Leeds');

  // Matches across first and last name, but is cancelled before it takes effect; the wait shows
  // that it does not come back.
  type('o na');
  fireEvent.click(screen.getByText('Cancel'));
  wait(1000);
  expect(lines()).toBe(whole);
});

// The message needs both a load that succeeded and a game still to be played.
test.each([
  [{ HasLoaded: true, HasFailed: false }, true, true],
  [{ HasLoaded: false, HasFailed: true }, true, false],
  [{ HasLoaded: true, HasFailed: false }, false, false],
])(
  'without entries, after %j and if scheduled is %j, "No leaderboard yet" is %j',
  (load, isScheduled, isSaid) => {
    show([], load, isScheduled);
    expect(screen.queryByText('No leaderboard yet') !== null).toBe(isSaid);
  },
);
