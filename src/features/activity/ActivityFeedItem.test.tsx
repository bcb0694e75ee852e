import { render, screen } from '@testing-library/react';
import type { ActivityRecord } from '@/api/records/activity';
import { ActivityFeedItem } from './ActivityFeedItem';

const bumpedAt = '2025-03-01T12:00:00Z';
const reply: ActivityRecord = { id: 1, type: 'Reply', bumpedAt, createdBy: { id: '2', userName: 'theo' } };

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

test.each([
  [{ bumpedAt }, true],
  [{ bumpedAt: '2025-03-01T12:00:01Z' }, false],
  [{ bumpedAt, seenActivityIds: [1] }, false],
  [{ bumpedAt: null }, false],
])('with %j a row has a dot: %s', (extras, hasDot) => {
  render(<ActivityFeedItem activity={reply} {...extras} />);
  expect(screen.queryByTestId('unseen') !== null).toBe(hasDot);
});
