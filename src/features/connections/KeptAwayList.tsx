/*
 * Lists the members whom the user has blocked or muted, with one component that two small screens
 * supply with a request, a button and the call that undoes it. Everybody arrives in a single page,
 * and a row leaves only once its undo has resolved with true.
 */
import { useState } from 'react';
import { Api } from '@/api/Api';
import type { UserRecord } from '@/api/records/users';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ClientUserService } from '@/shared/people/ClientUserService';
import type { UserItemChoice } from '@/shared/people/UserItem';
import { UserList } from './UserList';

interface KeptAwayListProps {
  request: () => Promise<{ users: UserRecord[] }>;
  value: string;
  /** Resolves with whether the member was let back in. */
  undo: (member: { userId: string }) => Promise<boolean>;
}

/** The members whom the user keeps away, each with a button that ends it. */
function KeptAwayList({ request, value, undo }: KeptAwayListProps) {
  const [list] = useState(
    () =>
      new PagedList({
        // The cursor goes unused because the answer is not paged. Without isLast the list could
        // ask again and get the same members twice.
        request: (_: Cursor<UserRecord>) => request(),
        itemsOf: ({ users }) => users,
        isLast: () => true,
      }),
  );
  // If undo resolves with false the row stays, so the press can be repeated.
  const lift = async ({ user }: UserItemChoice) => {
    if (await undo({ userId: user.id })) list.Remove(user.id);
  };
  return <UserList list={list} options={[{ value, icon: 'repeat' }]} onConfirm={lift} />;
}

export const BlockedUsersScreen = () => (
  <KeptAwayList request={Api.User.GetBlockedUsers} value="unblock" undo={ClientUserService.UnblockUser} />
);

export const MutedUsersScreen = () => (
  <KeptAwayList request={Api.User.GetMutedUsers} value="unmute" undo={ClientUserService.UnmuteUser} />
);
