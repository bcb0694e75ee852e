/*
 * Draws the filter, the button that marks everything as seen, and the way to the requests. What is
 * enabled depends on the inbox's own state together with the activity and channel stores, which
 * the observer follows. Pressing the filter only flips a flag on the shared InboxChannels, whose
 * list reads it.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { send } from '@/core/screens/send';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { StringTools } from '@/core/tools/StringTools';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import { Navigation } from '@/navigation/Navigation';
import { DotBadge } from '@/ui/badges/DotBadge';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import type { InboxChannels } from './InboxChannels';

/**
 * The local marks go first and the request is not awaited, so the buttons change without waiting
 * for the server.
 */
function markAllAsRead() {
  ActivityStore.ClearAllActivityMessageChannelInfo();
  ActivityStore.ClearActivityMessageRequestInfo();
  void send(Api.Message.MarkAllAsRead());
}

/** The row above the inbox. */
export const InboxButtons = observer(function InboxButtons({ inbox }: { inbox: InboxChannels }) {
  // toggleUnreadOnly can be taken off the inbox like this because it is bound to it.
  const { hasFetched, unreadOnly, toggleUnreadOnly } = inbox;
  // Until a first page has come, nothing counts as unseen. The filter button stays enabled while
  // the filter is on, even with nothing unseen left, as it could not be switched off otherwise.
  const hasUnseen = hasFetched && ActivityStore.ActivityMessageUnreadBadgeNumber > 0;
  const hasNewRequest = Boolean(ActivityStore.UserActivityMessageRequestInfo);
  // With a count of 0 and no new request the button is absent. With 0 and a new one it reads
  // "Requests" and bears the dot.
  const count = MessageChannelStore.RequestCount;
  return (
    <View style={styles.row}>
      <PrimaryButton
        size="sm"
        text="Unseen only"
        inverted={unreadOnly}
        aria-selected={unreadOnly}
        isDisabled={!hasUnseen && !unreadOnly}
        onPress={toggleUnreadOnly}
      />
      <PrimaryButton size="sm" text="Mark all seen" isDisabled={!hasUnseen} onPress={markAllAsRead} />
      {(count > 0 || hasNewRequest) && (
        <View>
          <PrimaryButton
            size="sm"
            // One that has only just come, or came while the inbox can't be loaded, is not counted yet.
            text={count ? `${count} ${StringTools.Pluralize({ count, label: 'request' })}` : 'Requests'}
            onPress={() => Navigation.MessageRequests.Push()}
          />
          {hasNewRequest && <DotBadge border={ThemeStore.Borders.Background} style={styles.dot} />}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { ...StyleConstants.Row, ...StyleConstants.ItemPadding, flexWrap: 'wrap', gap: 8 },
  dot: { top: -4, right: -4 },
});
