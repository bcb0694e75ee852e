/*
 * Shows one kind of connection as a paged list of members in a modal. The type picks the title and
 * the server operation, PagedList fetches the pages, and UserList draws them. Friend requests do
 * more: opening them clears the notice of new ones, and each row carries buttons whose answer
 * removes the row and updates ConnectionStore.
 */
import { useEffect, useState } from 'react';
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import type { ConnectedUser } from '@/api/records/users';
import { mayFail } from '@/api/tools/mayFail';
import { ConnectionTypes } from '@/constants/SharedConstants';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { ConnectionStore } from '@/models/fans/ConnectionStore';
import type { UserItemChoice, UserItemOption } from '@/shared/people/UserItem';
import type { ModalProps } from '@/ui/modals/ModalProps';
import { TextButtonBar } from '@/ui/modals/TextButtonBar';
import { UserList } from './UserList';

interface ConnectionViewerModalProps extends ModalProps {
  type: ConnectionTypes;
  /** Whose followers or following. Friends and requests are always the signed-in user's. */
  userId?: Id;
}

/**
 * All four operations are called with the same arguments, so one request function can serve every
 * type.
 */
const kinds = {
  [ConnectionTypes.Friend]: { title: 'Friends', operation: 'GetFriends' },
  [ConnectionTypes.Follower]: { title: 'Followers', operation: 'GetFollowers' },
  [ConnectionTypes.Following]: { title: 'Following', operation: 'GetFollowing' },
  [ConnectionTypes.FriendRequest]: { title: 'Friend Requests', operation: 'GetFriendRequests' },
} as const;

/**
 * The value comes back with the press. Only approve is compared by name in answer, so whatever
 * else is added here would count as ignoring.
 */
const answers: readonly UserItemOption[] = [
  { value: 'approve', icon: 'checkmark' },
  { value: 'ignore', icon: 'close', secondary: true },
];

/** Friends, followers, whom somebody follows, or the friend requests that wait for an answer. */
export function ConnectionViewerModal({ type, userId, onClose }: ConnectionViewerModalProps) {
  const { title, operation } = kinds[type];
  const isRequests = type === ConnectionTypes.FriendRequest;
  // The initialiser runs once, so the loaded pages survive each render. The list therefore keeps
  // the type and userId of the first one.
  const [list] = useState(
    () =>
      new PagedList({
        // The first page has no last member and sends before as undefined. Each later page
        // continues from the addedAt of the last member loaded.
        request: ({ last }: Cursor<ConnectedUser>) =>
          Api.Connection[operation]({ userId, before: last?.addedAt }),
        itemsOf: ({ users }) => users,
      }),
  );

  // The local notice is cleared at once, without waiting for the server's answer.
  useEffect(() => {
    if (!isRequests) return;
    ActivityStore.ClearActivityConnectionInfo();
    mayFail(Api.Connection.ClearFriendRequestInfo());
  }, [isRequests]);

  // Approving uses the same call as asking for a friendship. RemoveWith gets the running request
  // together with the row's id, and the store is touched only if connection info comes back.
  const answer = async ({ value, user }: UserItemChoice) => {
    const request = value === 'approve' ? Api.Connection.AddFriend : Api.Connection.IgnoreFriendRequest;
    const connectionInfo = await list.RemoveWith(request({ userId: user.id }), user.id);
    if (connectionInfo) ConnectionStore.Set(user.id, connectionInfo);
  };

  return (
    <>
      <TextButtonBar header={title} headerDetail="Connections" onConfirm={onClose} />
      <UserList list={list} options={isRequests ? answers : undefined} onConfirm={answer} />
    </>
  );
}
