/*
 * Lists the users who picked one poll option, page by page, with the poll and the option taken
 * from the route.
 */
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { UserRecord } from '@/api/records/users';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { PagedListView } from '@/ui/lists/PagedListView';

const rowOf = (user: UserRecord): FeedItem => ({
  type: 'User',
  id: user.id,
  user,
  isFloat: true,
  isPadded: true,
});

/** Those who have picked one option. */
export function PollResultUserList({ route }: ScreenProps<'PollResultUserList'>) {
  const { pollId, pollOptionId } = route.params;
  // The initializer runs on the first render only, which keeps the loaded pages through later
  // ones. New route parameters on a mounted screen would not change the list.
  const [voters] = useState(
    () =>
      new PagedList({
        // The next page starts before the `createdAt` of the last user loaded; with no last user,
        // `before` is undefined and the request has no such bound.
        request: ({ last }: Cursor<UserRecord>) =>
          Api.Poll.UserVotesByPollOption({ pollId, pollOptionId, before: last?.createdAt }),
        itemsOf: ({ users }) => users,
      }),
  );
  return (
    <PagedListView list={voters} canRefresh={false}>
      {(users, options) => <Feed {...options} items={users.map(rowOf)} />}
    </PagedListView>
  );
}
