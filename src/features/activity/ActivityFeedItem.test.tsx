/*
 * Renders single rows and reads their text or their dot back from the page. The cases vary one
 * reply by theo, bumped at noon: the wording for each type, the words held back while a game is
 * seen late, and the limits of what counts as unseen.
 */
import { render, screen } from '@testing-library/react';
import type { ActivityDetails, ActivityRecord } from '@/api/records/activity';
import { ActivityEntities, GameStatuses, SportTypes } from '@/constants/SharedConstants';
import { GameStore } from '@/models/sports/GameStore';
import { SlowmodeStore } from '@/models/sports/SlowmodeStore';
import { recordOf } from '@/shared/comments/testing';
import { ActivityFeedItem } from './ActivityFeedItem';

const bumpedAt = '2025-03-01T12:00:00Z';
const reply: ActivityRecord = { id: 1, type: 'Reply', bumpedAt, createdBy: { id: '2', userName: 'theo' } };

// 'Hologram' is no known entity, so its row falls back to the wording without one, while 'News'
// reads as "report".
test.each<[Partial<ActivityRecord>, string]>([
  [{ entity: 'News' }, 'theo replied to your report comment: '],
  [{ type: 'Mention', entity: 'Hologram' as never }, 'theo mentioned you: '],
  [
    { type: 'HostRequest', additionalInfo: { type: 'declined' } },
    'theo declined your request to host the game',
  ],
])('%j reads "%s"', (fields, text) => {
  render(<ActivityFeedItem activity={{ ...reply, ...fields }} />);
  expect(screen.getByTestId('activity').textContent).toContain(text);
});

test('what somebody says of a game that is seen late is read as late', async () => {
  const [sport, gameId] = [SportTypes.NBA, 9];
  const sentAt = (secondsAgo: number) => ({
    bumpedAt: new Date(Date.now() - 1000 * secondsAgo).toISOString(),
  });
  const said = { ...reply, sport, entity: ActivityEntities.Play, contentId: 2, commentId: 3 };
  const additionalInfo = { comment: recordOf(7) as ActivityDetails['comment'] };
  GameStore.AddGames({ games: [{ id: gameId, sport, status: GameStatuses.InProgress }] });
  // With 60 seconds of slow mode, what was said 50 seconds ago is still ahead of the user and
  // reads "Slowmode"; what was said 70 seconds ago shows its comment.
  SlowmodeStore.SetSlowmode({ day: 'today', gameId, sport, seconds: 60 });
  for (const secondsAgo of [50, 70]) {
    render(<ActivityFeedItem activity={{ ...said, additionalInfo, ...sentAt(secondsAgo) }} />);
  }
  // Both rows are still on the page, in the order in which they were rendered.
  const texts = screen.getAllByTestId('activity').map(({ textContent }) => textContent);
  expect(texts).toEqual([
    expect.stringContaining('theo replied to your play comment: Slowmode'),
    expect.stringContaining('theo replied to your play comment: text 7'),
  ]);
});

// A row bumped at exactly `bumpedAt` has a dot. It has none if the limit is a second later, if its
// id is among the seen ones, or if there is no limit.
test.each([
  [{ bumpedAt }, true],
  [{ bumpedAt: '2025-03-01T12:00:01Z' }, false],
  [{ bumpedAt, seenActivityIds: [1] }, false],
  [{ bumpedAt: null }, false],
])('with %j a row has a dot: %s', (extras, hasDot) => {
  render(<ActivityFeedItem activity={reply} {...extras} />);
  expect(screen.queryByTestId('unseen') !== null).toBe(hasDot);
});
