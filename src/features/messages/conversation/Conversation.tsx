/*
 * Draws one chat and joins three sources of messages: loaded pages, the socket and the user's own
 * sends. They all end up in ConversationMessages, which drops duplicates and sorts. The channel is
 * read from MessageChannelStore, so the answer to its request needs no handling here. The scroll
 * position steers the flow: away from the newest end, arriving messages are held back, and on
 * return they are shown. What is registered on mount is undone on unmount.
 */
import throttle from 'es-toolkit/compat/throttle';
import { action, actionBound, computed, observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { SocketHandlers } from '@/api/sockets/SocketProtocol';
import { MessageChannelSocketEvents, SocketTypes, TypingThrottleTimeMs } from '@/constants/SharedConstants';
import { AppBlurHandler } from '@/core/AppStateHandler';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ReactionEnabled } from '@/core/screens/ReactionEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { SocketEnabled } from '@/core/screens/SocketEnabled';
import { ActivityStore } from '@/core/stores/ActivityStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import { isSameId } from '@/core/tools/isSameId';
import { MessageChannelBuffer } from '@/features/messages/list/MessageChannelBuffer';
import type { MessageModel } from '@/features/messages/MessageModel';
import { MessageChannelStore } from '@/models/fans/MessageChannelStore';
import type { ScreenProps } from '@/navigation/ScreenProps';
import { readInOrder } from '@/platform/input/readingOrder';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { KeyboardSpacer } from '@/ui/inputs/KeyboardSpacer';
import { FeedBufferButton } from '@/ui/lists/feed/FeedBufferButton';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { AddMessageControl } from './AddMessageControl';
import { ConversationMessages } from './ConversationMessages';
import type { SentMessage } from './MessageDraft';
import { MessageRequestControl } from './MessageRequestControl';
import { TypingMarks } from './TypingMarks';

interface ConversationProps extends ScreenProps<'MessageChannel'> {
  userId: string;
}

/** A chat as one account sees it: key it by both. */
@FetchEnabled
@ReactionEnabled
@SocketEnabled(SocketTypes.MessageChannel)
@observer
export class Conversation extends ScreenComponent<ConversationProps, 'MessageChannel'> {
  /**
   * Read once, as the parent's key mounts a new conversation when either changes. The kept userId
   * also lets isOwnAccount notice that another account has signed in meanwhile.
   */
  private readonly channelId = this.props.route.params.channelId;
  private readonly userId = this.props.userId;
  private readonly content = new ConversationMessages(this.channelId);
  private readonly typing = new TypingMarks();
  private readonly addMessageControl = createRef<AddMessageControl>();
  @observableRef private accessor buffer: MessageChannelBuffer | null = null;
  @observableRef private accessor replyToMessage: MessageModel | null = null;
  private stopPaging?: () => void;

  @computed private get channel() {
    return MessageChannelStore.GetMessageChannel({ channelId: this.channelId });
  }

  /**
   * The list runs newest first, so offset 0 is at its newest message and a large offset at older
   * ones. Without a list the offset counts as 0. The buffer is observable, so this is worked out
   * again when the list comes or goes.
   */
  @computed private get isScrolledToTop() {
    return (this.buffer?.scrollOffsetY ?? 0) < StyleConstants.ScrolledTopBuffer;
  }

  Fetch = {
    Default: () => Api.Message.GetMessageChannel({ channelId: this.channelId, userId: this.userId }),
    Upvotes: () => Api.Message.GetMessagesForChannel({ channelId: this.channelId }),
  };

  HandleFetch: FetchHandlers<Conversation> = {
    // The channel arrives through its store.
    Default: () => {},
    // Replaces the upvotes of messages already held, on display or held back. One that is not held
    // is passed over, not added.
    Upvotes: ({ messages }) => {
      for (const { id, upvotes } of messages) this.content.find(id)?.SetUpvotes(upvotes);
    },
  };

  Reactions = [
    {
      func: () => this.isScrolledToTop,
      action: (isAtNewest: boolean) => {
        // A browser keeps the rows in view where they are, and would add the held-back ones out of sight.
        if (isAtNewest && this.content.messagesBufferCount > 0) this.scrollToEnd();
        this.content.setBuffering(!isAtNewest);
      },
    },
    {
      // An inbox that closes empties the store, also under an open conversation.
      func: () => this.channel === null,
      action: (isGone: boolean) => isGone && this.isOwnAccount && this.Request(),
    },
  ];

  /**
   * A getter, so that a read gives the latest id known by then. A field would keep the value from
   * construction, when no message had been loaded.
   */
  get Params() {
    return { channelId: this.channelId, latestMessageId: this.content.latestMessageId };
  }

  SocketHandlers: SocketHandlers<'MessageChannel'> = {
    InitialData: ({ messages }, isAfterGap) => {
      this.content.receive(messages ?? []);
      if (!isAfterGap) return;
      // Messages already held are skipped by receive, so upvotes given or removed during the gap
      // would be missed without the Upvotes request. The channel may have changed as well and is
      // asked for again.
      this.handleMarkSeen();
      void this.Request();
      void this.Request('Upvotes');
    },
    MessageSent: ({ message, display = '' }) => {
      // The user's own messages come in through handleMessageAdded, which also has their ids noted
      // so that latestMessageId can pass over them.
      if (isSameId(message.userId, this.userId)) return;
      this.typing.clear(message.userId);
      this.content.receive([message]);
      this.channel?.UpdateLastMessage({ message, display });
      this.handleMarkSeen();
      HapticFeedbackTools.LightImpact();
    },
    UserTyping: ({ userId }) => {
      if (!isSameId(userId, this.userId)) this.typing.mark(String(userId));
    },
    AddMessageUpvote: ({ userId, messageId }) => {
      if (isSameId(userId, this.userId)) return;
      // The id is made a string because the upvote list compares strictly: 7 and '7' would count
      // as two users. A repeated event changes nothing, as AddUpvote forms a union.
      this.content.find(messageId)?.AddUpvote({ userId: String(userId) });
      HapticFeedbackTools.LightImpact();
    },
    RemoveMessageUpvote: ({ userId, messageId }) => {
      if (!isSameId(userId, this.userId))
        this.content.find(messageId)?.RemoveUpvote({ userId: String(userId) });
    },
  };

  override componentDidMount() {
    this.stopPaging = this.content.pages.Follow();
    AppBlurHandler.Register(this.handleMarkSeen);
    this.handleMarkSeen();
  }

  /**
   * Cancelling the throttle keeps a waiting typing event from going out after the chat is closed.
   * The last mark as seen covers what came while it was open, and does nothing when a change of
   * account caused the unmount.
   */
  override componentWillUnmount() {
    this.stopPaging?.();
    this.typing.clearAll();
    this.handleTyping.cancel();
    AppBlurHandler.Unregister(this.handleMarkSeen);
    this.handleMarkSeen();
  }

  /** False while it is being closed by a change of account. */
  private get isOwnAccount() {
    return AuthStore.UserId === this.userId;
  }

  /**
   * A field, not a method, so that Register and Unregister get the same function.
   */
  private readonly handleMarkSeen = () => {
    if (this.isOwnAccount) void ActivityStore.MarkMessageChannelSeen({ channelId: this.channelId });
  };

  /**
   * The first key press sends at once. Further ones send at most once per interval, the last of
   * them at its end. The draft's submit cancels that waiting one, so no typing event follows the
   * message.
   */
  private readonly handleTyping = throttle(
    () => this.SendSocketEvent(MessageChannelSocketEvents.UserTyping),
    TypingThrottleTimeMs,
  );

  private readonly setBuffer = action((buffer: MessageChannelBuffer | null) => {
    this.buffer = buffer;
  });

  private readonly scrollToEnd = () => this.buffer?.scrollToEnd();

  @actionBound private handleSetReplyToMessage({ message }: { message: MessageModel | null }) {
    // A reply needs an author the channel knows, since the composer looks that user up to show who
    // is answered. For an unknown author the earlier choice stays, yet the field still gets focus.
    // Null passes the check and clears the choice.
    if (!message || this.channel?.usersById[message.userId]) this.replyToMessage = message;
    if (message) this.addMessageControl.current?.focus();
  }

  /**
   * A send may end after the account has changed, and is then ignored here. Otherwise the message
   * is shown even while others' are held back. The scroll comes last, and once it reaches the
   * newest end the first reaction releases the held ones.
   */
  private readonly handleMessageAdded = (sent: SentMessage) => {
    if (!this.isOwnAccount) return;
    this.content.addOwn(sent.message);
    this.channel?.UpdateLastMessage(sent);
    this.scrollToEnd();
  };

  private readonly handleDeleteRequest = () => {
    this.channel?.DeleteRequest();
    // The user may have gone back while the request was under way.
    if (this.props.navigation.isFocused()) this.props.navigation.goBack();
  };

  private readonly retry = () =>
    Promise.all([this.content.pages.Retry(), this.FetchFailed.Default && this.Request()]);

  private renderFailed(isInline: boolean) {
    const Failure = this.Load().Failure ?? this.content.pages.Failure;
    return (
      <LoadFailed
        load={{ Retry: this.retry, Failure }}
        isInline={isInline}
        style={isInline && styles.failed}
      />
    );
  }

  /**
   * Null means no channel yet or no membership. In that case render puts in a KeyboardSpacer,
   * which the composer and the request control otherwise bring themselves.
   */
  private renderControl() {
    const { channel } = this;
    if (!channel?.isMember) return null;
    if (!channel.isActive) {
      return (
        <MessageRequestControl
          channel={channel}
          onAcceptRequest={() => channel.AcceptRequest()}
          onDeleteRequest={this.handleDeleteRequest}
        />
      );
    }
    return (
      <AddMessageControl
        ref={this.addMessageControl}
        channelId={this.channelId}
        channel={channel}
        autoFocus={this.props.route.params.isCreate}
        replyToMessage={this.replyToMessage}
        onSetReplyToMessage={this.handleSetReplyToMessage}
        onTyping={this.handleTyping}
        onMessageAdded={this.handleMessageAdded}
      />
    );
  }

  override render() {
    const { channel, typing } = this;
    const { messages, pages, isBuffering, messagesBufferCount } = this.content;
    // Failed pages count only while none has loaded, and a failed channel only while the store has
    // none. With no messages the failure takes the list's place. With some, such as a loaded page
    // whose channel failed, it stands in a row below them.
    const hasFailed = (pages.HasFailed && !pages.HasLoaded) || (!channel && this.FetchFailed.Default);
    const { Backgrounds } = ThemeStore;
    return (
      <View style={[styles.screen, Backgrounds.Background]}>
        <View style={styles.messages}>
          {hasFailed && messages.length === 0 ? (
            this.renderFailed(false)
          ) : (
            <MessageChannelBuffer
              ref={this.setBuffer}
              messages={messages}
              pages={pages}
              channel={channel}
              typingDisplay={channel && !isBuffering ? typing.displayIn(channel) : null}
              typingUserId={typing.typingUserId}
              onSetReplyToMessage={this.handleSetReplyToMessage}
            />
          )}
          {messagesBufferCount > 0 && (
            <FeedBufferButton
              count={messagesBufferCount}
              label="new message"
              onPress={this.scrollToEnd}
              style={styles.bufferButton}
            />
          )}
        </View>
        {hasFailed && messages.length > 0 && this.renderFailed(true)}
        {this.renderControl() ?? <KeyboardSpacer useTextInputBuffer />}
        {channel?.alert ? (
          <View style={[styles.alert, Backgrounds.Yellow]}>
            <KivoText type="label" color="black" numberOfLines={null}>
              {channel.alert}
            </KivoText>
          </View>
        ) : null}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, ...readInOrder },
  messages: { flex: 1 },
  failed: { paddingHorizontal: StyleConstants.ScreenPadding },
  alert: {
    position: 'absolute',
    top: 8,
    left: 8,
    right: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: StyleConstants.BorderRadius,
  },
  bufferButton: { top: 'auto', bottom: 90 },
});
