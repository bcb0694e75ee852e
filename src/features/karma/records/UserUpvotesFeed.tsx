/*
 * Pages through the karma events of one user's comments and hands each batch of rows to the
 * history view.
 */
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { KarmaEventRecord } from '@/api/records/achievements';
import type { UserRecord } from '@/api/records/users';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { KarmaHistory } from '@/features/karma/history/KarmaHistory';
import { PagedListView } from '@/ui/lists/PagedListView';

const upvotesOf = ({ id: userId }: UserRecord) =>
  new PagedList({
    // The cursor is the id of the last event held so far. On the first page there is none, so
    // "before" is undefined.
    request: ({ last }: Cursor<KarmaEventRecord>) =>
      Api.User.GetCommentKarmaFeed({ userId, before: last?.id }),
    itemsOf: ({ items }) => items,
  });

export function UserUpvotesFeed({ user }: { user: UserRecord }) {
  // The list is built once per mount and keeps its pages across renders. A different user needs a
  // new mount.
  const [upvotes] = useState(() => upvotesOf(user));
  return (
    <PagedListView list={upvotes} canRefresh={false} empty={null}>
      {(events, options) => <KarmaHistory {...options} events={events} />}
    </PagedListView>
  );
}
