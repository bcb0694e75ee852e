/*
 * Draws a PagedList of members as feed rows. PagedListView hands over the loaded users together
 * with options for the list, and each user becomes a feed item that carries the row buttons along.
 */
import { observer } from 'mobx-react';
import type { UserRecord } from '@/api/records/users';
import type { PagedList } from '@/core/screens/PagedList';
import { WindowStore } from '@/core/stores/WindowStore';
import type { UserItemChoice, UserItemOption } from '@/shared/people/UserItem';
import { Feed } from '@/ui/lists/feed/Feed';
import type { FeedItem } from '@/ui/lists/feed/FeedItem';
import { PagedListView } from '@/ui/lists/PagedListView';

/**
 * Answer is the type of a fetched page. It is only passed through, so lists with different server
 * answers fit without a cast.
 */
interface UserListProps<User, Answer> {
  list: PagedList<User, Answer>;
  /** The buttons of every row. */
  options?: readonly UserItemOption[];
  onConfirm: (choice: UserItemChoice) => unknown;
}

/** Members, one to a row. A press beside the buttons opens the profile. */
export const UserList = observer(function UserList<User extends UserRecord, Answer>({
  list,
  ...buttons
}: UserListProps<User, Answer>) {
  // The rest props hold options and onConfirm, which every row receives alike. Without options the
  // rows get no buttons from here.
  const rowOf = (user: User): FeedItem => ({ type: 'User', id: user.id, user, isPadded: true, ...buttons });
  return (
    <PagedListView
      list={list}
      canRefresh={false}
      contentContainerStyle={WindowStore.BottomInsetPaddingWithBuffer}
    >
      {(users, options) => <Feed {...options} items={users.map(rowOf)} neverHolds />}
    </PagedListView>
  );
});
