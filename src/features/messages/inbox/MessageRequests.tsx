/*
 * Lists the conversations that wait for an account's consent, as the same rows the inbox uses but
 * flagged as requests. Each first page also resets the shared count that the inbox's button shows.
 * Focus brings the list up to date, and closing the screen marks the requests as seen.
 */
import { useEffect, useState } from 'react';
import { Api } from '@/api/Api';
import type { MessageChannelRecord } from '@/api/records/messages';
import { FeedItemTypes } from '@/constants/FeedItemTypes';
import { AuthStore } from '@/core/accounts/AuthStore';
import { type Cursor, PagedList } from '@/core/screens/PagedList';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { AnimationTools } from '@/ui/AnimationTools';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Feed } from '@/ui/lists/feed/Feed';
import { PagedListView } from '@/ui/lists/PagedListView';
import { channelsOf } from './channelsOf';

interface MessageRequestsProps extends Pick<ScreenProps<'MessageRequests'>, 'navigation'> {
  userId: string;
}

/**
 * Made outside the component, so the list depends on nothing but the account it is given.
 */
const requestsOf = (userId: string) =>
  new PagedList({
    request: ({ last }: Cursor<MessageChannelRecord>) =>
      Api.Message.GetMessageChannelRequests({ userId, before: last?.bumpedAt }),
    // Only a first page sets the count: a later one holds just the older rest, and its length
    // would replace the number with a smaller or unrelated one. A first page of 4 gives "4
    // requests" above the inbox.
    itemsOf: ({ channels }, { isFirst }) => {
      if (isFirst) {
        MessageChannelStore.SetMessageChannelRequestCount(channels.length);
        AnimationTools.LayoutDefault();
      }
      return channels;
    },
  });

/** The conversations that one account has yet to accept: key it by the account. They count as seen once it closes. */
export function MessageRequests({ userId, navigation }: MessageRequestsProps) {
  const [requests] = useState(() => requestsOf(userId));

  // Refresh needs something loaded to build on. Without it, as after a failed first load, the
  // focus tries that load again.
  useEffect(
    () => navigation.addListener('focus', () => (requests.HasLoaded ? requests.Refresh() : requests.Retry())),
    [navigation, requests],
  );
  useEffect(
    () => () => {
      // When the account changes, this cleanup may run with the next one already signed in, whose
      // requests must not be marked.
      if (AuthStore.UserId === userId) void ActivityStore.MarkMessageChannelRequestsSeen();
    },
    [userId],
  );

  return (
    <PagedListView
      list={requests}
      empty={<EmptyState displayType="emptyEncouraging" displayPhrase="No more message requests!" />}
    >
      {(listed, options) => (
        <Feed
          {...options}
          items={channelsOf(listed).map((channel) => ({
            type: FeedItemTypes.MessageChannel,
            id: channel.id,
            channel,
            isRequest: true,
          }))}
        />
      )}
    </PagedListView>
  );
}
