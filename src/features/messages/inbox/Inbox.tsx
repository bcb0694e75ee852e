/*
 * Shows one account's conversations under a row of buttons and keeps them fresh while the screen
 * is in use. Focus and changes in message activity both lead to one throttled, silent refresh of
 * the list held by InboxChannels. The rows are built from the shared models through channelsOf, so
 * their order follows the models and not the order of the answers.
 */
import throttle from 'es-toolkit/compat/throttle';
import { reaction } from 'mobx';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { FeedItemTypes } from '@/constants/FeedItemTypes';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { EmptyState } from '@/ui/feedback/EmptyState';
import { Feed } from '@/ui/lists/feed/Feed';
import { PagedListView } from '@/ui/lists/PagedListView';
import { channelsOf } from './channelsOf';
import { InboxButtons } from './InboxButtons';
import { InboxChannels } from './InboxChannels';

interface InboxProps extends Pick<ScreenProps<'Messages'>, 'navigation'> {
  userId: string;
}

/** For a chat in which several write at once. */
const RefreshThrottleMs = 1000;

/** One account's conversations: key it by the account. */
export const Inbox = observer(function Inbox({ userId, navigation }: InboxProps) {
  const [inbox] = useState(() => new InboxChannels(userId));

  useEffect(() => {
    // The first call runs at once, and further ones within the second fold into a single call at
    // its end.
    const refresh = throttle(() => void inbox.list.Refresh({ isSilent: true }), RefreshThrottleMs);
    const stopListening = navigation.addListener('focus', () => ModalStore.HasActiveModals || refresh());
    // The array is new at each evaluation, so a change in either value counts as a change. Out of
    // focus nothing is fetched, as the next focus does that.
    const stopWatching = reaction(
      () => [ActivityStore.messagesNonce, ActivityStore.UserActivityMessageRequestInfo],
      () => navigation.isFocused() && refresh(),
    );
    return () => {
      stopListening();
      stopWatching();
      // A call still waiting for the end of its second would otherwise run after the unmount.
      refresh.cancel();
    };
  }, [inbox, navigation]);
  useEffect(() => () => MessageChannelStore.Clear(), []);

  return (
    <>
      <InboxButtons inbox={inbox} />
      <PagedListView
        testID="inbox"
        list={inbox.list}
        empty={<EmptyState displayIcon="share" displayPhrase="Your direct messages will be here" />}
      >
        {(listed, options) => (
          <Feed
            {...options}
            isRefreshing={false}
            items={channelsOf(listed).map((channel) => ({
              type: FeedItemTypes.MessageChannel,
              id: channel.id,
              channel,
              onHideChannel: inbox.hide,
            }))}
          />
        )}
      </PagedListView>
    </>
  );
});
