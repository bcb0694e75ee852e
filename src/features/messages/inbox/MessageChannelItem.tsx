/*
 * Renders one conversation as a row that opens it, and in the inbox wraps that row in swipe
 * options for muting and deleting. Whether it looks unseen comes from ActivityStore, while the
 * names, the last message and the time come from the shared channel model, so the row follows both
 * as an observer. Deleting goes through a confirmation and the server before the local marks and
 * the list are touched.
 */
import { observer } from 'mobx-react';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import { PlatformInfo } from '@/core/PlatformInfo';
import { send } from '@/core/screens/send';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { MediaTools } from '@/core/tools/MediaTools';
import { toggleMute } from '@/features/messages/toggleMute';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { readAsOne } from '@/platform/input/readingOrder';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { ClientContentTools } from '@/shared/richText/ClientContentTools';
import { Content } from '@/shared/richText/Content';
import { DotBadge } from '@/ui/badges/DotBadge';
import { LabelBadge } from '@/ui/badges/LabelBadge';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Icon } from '@/ui/icons/Icon';
import { KivoImage } from '@/ui/images/KivoImage';
import type { FeedItemFields } from '@/ui/lists/feed/FeedItem';
import { SwipeOptionsControl } from '@/ui/lists/SwipeOptionsControl';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { MessageChannelAvatar } from './MessageChannelAvatar';

/** The server stamps a request and its mark one after the other. */
const MarkToleranceMs = 1000;

/**
 * An inbox channel has a mark of its own under its id. The requests share a single mark, so each
 * one's time is compared with it.
 */
function isUnseen(channel: MessageChannelModel, isRequest?: boolean) {
  if (!isRequest) return Boolean(ActivityStore.UserActivityMessageInfo?.[channel.id]);
  const mark = ActivityStore.UserActivityMessageRequestInfo;
  // With a mark at 12:00:05.000, a request bumped at 12:00:04.200 is unseen, since the limit lies
  // at 12:00:04.000. One bumped at 12:00:03.900 is not.
  return mark ? Date.parse(channel.bumpedAt) >= Date.parse(mark.bumpedAt) - MarkToleranceMs : false;
}

/**
 * Gives the prefix of the preview line, such as "theo: " or "You: ". It is empty in a chat of two,
 * without a last message, and when the sender is not among the channel's known users.
 */
function senderOf({ isGroup, lastMessage, usersById, userId }: MessageChannelModel) {
  if (!isGroup || !lastMessage) return '';
  const sender = lastMessage.userId === userId ? 'You' : usersById[lastMessage.userId]?.userName;
  return sender ? `${sender}: ` : '';
}

/** A conversation's row in the inbox, or among the requests. */
export const MessageChannelItem = observer(function MessageChannelItem(
  props: FeedItemFields['MessageChannel'],
) {
  const { channel, isRequest, onHideChannel } = props;
  const { id: channelId, isMuted, label, lastMessage, lastMessageDisplay } = channel;
  const swipe = useRef<SwipeOptionsControl>(null);
  const [isLoading, setIsLoading] = useState(false);
  const isBadged = isUnseen(channel, isRequest);
  // Emblems and flair belong to a single person, so a group has no partner and shows neither.
  const partner = channel.isGroup ? undefined : channel.otherUser;
  const sender = senderOf(channel);
  // Shared by the line and the Content nested in it, so a message with emoji looks the same as a
  // plain one.
  const tone = { color: isBadged ? 'default' : 'secondary', bold: isBadged } as const;

  // The comma in the type parameter keeps the parser from reading it as a JSX tag. The answer is
  // passed through, so callers can still tell whether the change went through.
  const whileLoading = async <Answer,>(change: Promise<Answer>) => {
    setIsLoading(true);
    const answer = await change;
    setIsLoading(false);
    return answer;
  };

  const handleDelete = async () => {
    const { confirmed } = await ModalStore.Modals.Confirmation({
      header: 'Delete conversation',
      text: "Deleting will remove the conversation from your inbox, but no one else's inbox",
    });
    // Declining the confirmation or a falsy answer from send ends it here, with the row and its
    // mark left in place.
    if (!confirmed || !(await whileLoading(send(Api.Message.HideMessageChannel({ channelId }))))) return;
    ActivityStore.ClearActivityMessageChannelInfo({ channelId });
    // The inbox passes InboxChannels.hide, which takes the id off its list. The requests pass
    // nothing.
    onHideChannel?.(channel);
  };

  const handlePress = () => {
    // Closes the options, so that they don't stand open on the way back. A request has no swipe
    // control, and the ref is then null.
    swipe.current?.close();
    Navigation.MessageChannel.Push({ channelId, emblemIds: partner?.emblemIds ?? undefined });
  };

  // Built once for both uses. The preview goes through Content only if the message has emoji, and
  // is otherwise the model's plain display text. The time gets a bullet before it only when a
  // sender or a preview stands there to be parted from. On Android the name line of an inbox row
  // leaves 32 free at its end, which a request without options doesn't need.
  const row = (
    <KivoTouchable hitSlop={null} onPress={handlePress} style={styles.row}>
      <MessageChannelAvatar channel={channel} />
      <View style={styles.lines}>
        <View style={[styles.nameLine, PlatformInfo.IsAndroid && !isRequest && styles.besideOptions]}>
          <KivoText type="bigBody" bold={isBadged} style={styles.shrinks}>
            {channel.displayName}
          </KivoText>
          <EmblemDisplay emblemIds={partner?.emblemIds} />
          {partner?.flairId ? (
            <KivoImage source={MediaTools.GetEmojiPath(partner.flairId, 30)} size={16} />
          ) : null}
        </View>
        <View style={StyleConstants.Row}>
          <KivoText {...tone} style={styles.shrinks}>
            {sender}
            {ClientContentTools.GetHasEmoji(lastMessage?.content) ? (
              <Content content={lastMessage?.content} interactive={false} {...tone} />
            ) : (
              lastMessageDisplay
            )}
          </KivoText>
          <Timestamp
            timestamp={channel.bumpedAt ?? channel.createdAt}
            shorthand
            type="default"
            preText={sender || lastMessageDisplay ? StyleConstants.BulletAtEdge : undefined}
          />
          {label ? (
            <LabelBadge
              text={label}
              color="onPrimary"
              background={ThemeStore.Backgrounds.Primary}
              style={styles.label}
            />
          ) : null}
        </View>
      </View>
      {isBadged && <DotBadge border={ThemeStore.Borders.Background} style={styles.dot} />}
      {isMuted && (
        <View {...readAsOne} role="img" aria-label="Muted">
          <Icon name="moon" size={14} fill={ThemeStore.Colors.TextSecondary} />
        </View>
      )}
    </KivoTouchable>
  );
  // A request is returned bare, so it can be neither muted nor deleted from its row.
  if (isRequest) return row;
  // While a mute or a deletion is under way, isLoading is passed on to the control. Muting needs
  // no list update, as the row reads isMuted from the model.
  return (
    <SwipeOptionsControl
      key={channelId}
      ref={swipe}
      name={channel.displayName}
      isLoading={isLoading}
      options={[
        { label: isMuted ? 'Unmute' : 'Mute', onPress: () => whileLoading(toggleMute(channel)) },
        { label: 'Delete', isPrimary: true, onPress: handleDelete },
      ]}
    >
      {row}
    </SwipeOptionsControl>
  );
});

const { Row, ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  row: { ...Row, height: 84, gap: 12, paddingHorizontal: ScreenPadding },
  lines: { flex: 1, gap: 2 },
  nameLine: { ...Row, gap: 5 },
  besideOptions: { paddingRight: 32 },
  shrinks: { flexShrink: 1 },
  label: { marginLeft: 8 },
  dot: { position: 'relative' },
});
