/*
 * Draws one message: the author's picture and name, the quote it replies to, the bubble, the
 * upvotes and, past the right edge, the time. The outer component works out from the message, the
 * channel and the flags about its neighbour which of these appear. `Bubble` turns presses into an
 * upvote, an interaction or the menu. Both are MobX observers, so a change in the observable data
 * they read draws them again without new props.
 */
import { observer } from 'mobx-react';
import { useContext, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Api } from '@/api/Api';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { send } from '@/core/screens/send';
import { WindowStore } from '@/core/stores/WindowStore';
import { HapticFeedbackTools } from '@/core/tools/HapticFeedbackTools';
import type { MessageModel, SetReplyToMessage } from '@/features/messages/MessageModel';
import type { MessageChannelModel } from '@/models/fans/MessageChannelModel';
import { Navigation } from '@/navigation/Navigation';
import { ignoreNextClick } from '@/platform/input/clicks';
import { readAsOne } from '@/platform/input/readingOrder';
import { keepsFocus } from '@/platform/input/textFields';
import { Content } from '@/shared/richText/Content';
import { onDoubleTap } from '@/ui/buttons/doubleTap';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { Icon } from '@/ui/icons/Icon';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { MessageRepliedToMessage } from './MessageRepliedToMessage';
import { MessageUpvotes } from './MessageUpvotes';
import { addUpvote, openMessageMenu } from './messageActions';

interface MessageChannelMessageProps {
  message: MessageModel;
  channel: MessageChannelModel | null;
  /** A time stands above it. */
  showTime: boolean;
  /** The message above it has the same author. */
  sameUser?: boolean;
  onSetReplyToMessage: SetReplyToMessage;
}

/**
 * A press held for this many milliseconds opens the menu.
 */
const LongPressMs = 360;
/** Whoever drags a mouse over so much of a message wants its words. */
const CopyingPoints = 40;

/** One message, with its author and what it replies to. */
export const MessageChannelMessage = observer(function MessageChannelMessage(
  props: MessageChannelMessageProps,
) {
  const { message, channel, showTime, sameUser, onSetReplyToMessage } = props;
  const theme = useContext(ThemeContext);
  const { replyingToContent, upvoteUserIds } = message;
  // Own messages stand on the right, without picture or name, and their upvotes hang from the
  // other corner.
  const isOwn = message.userId === AuthStore.UserId;
  // Undefined without a channel, or when the channel does not know the author. The picture then
  // cannot be pressed, and the name reads 'oldmember'.
  const author = channel?.usersById[message.userId];
  const quotedUser = channel?.usersById[message.replyingToUserId ?? ''];
  // A quote needs both its content and its author. If the channel does not know the author, the
  // message is drawn as an ordinary one, with all corners round. Kept in a constant, the test also
  // narrows both values for TypeScript where the quote is drawn.
  const isReply = replyingToContent && quotedUser;
  // The name stands once per run, and again after a pause. Of three messages in a group by the
  // same person, the first has it; if the third comes six minutes after the second, `MessageBlock`
  // puts a time above it and the name returns. Outside groups there is no name at all.
  const showName = !isOwn && channel?.isGroup && (showTime || !sameUser);

  return (
    <View
      testID="message"
      style={[
        styles.row,
        isOwn && styles.ownRow,
        !sameUser && styles.firstOfRun,
        upvoteUserIds.length > 0 && styles.upvoted,
      ]}
    >
      {!isOwn && (
        <KivoTouchable
          aria-label={author?.userName ?? 'oldmember'}
          isDisabled={!author}
          hitSlop={null}
          onPress={() => author && Navigation.User.Push({ userName: author.userName })}
          style={styles.avatar}
        >
          <UserAvatar user={author} size={32} />
        </KivoTouchable>
      )}
      <View
        style={[styles.column, WindowStore.MaxWidthMessageStyle, isReply && styles.widest]}
        {...keepsFocus}
      >
        {showName && (
          <KivoText type="fine" color="secondary" style={styles.name}>
            {author?.userName ?? 'oldmember'}
          </KivoText>
        )}
        {isReply && (
          <MessageRepliedToMessage
            replyToMessage={replyingToContent}
            replyToUser={quotedUser}
            isCurrentUser={isOwn}
            hideUser={!channel?.isGroup}
          />
        )}
        <Bubble
          message={message}
          onSetReplyToMessage={onSetReplyToMessage}
          style={[isOwn ? theme.primary33Background : theme.itemBackground, isReply && styles.joined]}
        />
        <MessageUpvotes
          upvoteUserIds={upvoteUserIds}
          channel={channel}
          style={isOwn ? styles.ownUpvotes : styles.upvotes}
        />
      </View>
      <View
        {...readAsOne}
        role="img"
        aria-label={`${isOwn ? 'Sent' : 'Received'}, ${message.timeDisplay}`}
        style={styles.time}
      >
        <Icon name={isOwn ? 'arrowRight' : 'arrowLeft'} size={10} fill={theme.secondaryTextColor} />
        <KivoText type="label" color="secondary">
          {message.timeDisplay}
        </KivoText>
      </View>
    </View>
  );
});

interface BubbleProps extends Pick<MessageChannelMessageProps, 'message' | 'onSetReplyToMessage'> {
  /**
   * Applied over the bubble's own style: the background and, under a quote, the square top
   * corners. The background of an interactive message comes after it and wins.
   */
  style: StyleProp<ViewStyle>;
}

/** A double tap upvotes the message, in the web app a click; held, it opens its menu. Some do something instead. */
const Bubble = observer(function Bubble({ message, onSetReplyToMessage, style }: BubbleProps) {
  const { primaryBackground } = useContext(ThemeContext);
  const [isInteracting, setIsInteracting] = useState(false);
  // Kept per message, so that a render between two taps does not replace the handler that
  // `onDoubleTap` made. On the web a single click is enough, and the plain function serves.
  const handleUpvote = useMemo(() => {
    const upvote = () => void addUpvote(message);
    return AppConfig.IsWeb ? upvote : onDoubleTap(upvote);
  }, [message]);
  // With an interaction config, a single press sends the interaction and no press upvotes. Holding
  // still opens the menu. Background, text colour and weight hang on the same flag, so they change
  // together.
  const isInteractive = Boolean(message.additionalInfo?.interactionConfig);

  // The spinner is on before the request starts and goes once `send` returns. The answer is not
  // read, so nothing in the message is changed from here.
  const handleInteract = async () => {
    HapticFeedbackTools.LightImpact();
    setIsInteracting(true);
    await send(Api.Message.InteractWithMessage({ channelId: message.channelId, messageId: message.id }));
    setIsInteracting(false);
  };

  return (
    <KivoTouchable
      hitSlop={null}
      delayLongPress={LongPressMs}
      onPressIn={() => ignoreNextClick(CopyingPoints)}
      onPress={isInteractive ? handleInteract : handleUpvote}
      onLongPress={() => openMessageMenu(message, onSetReplyToMessage)}
      style={[styles.bubble, style, isInteractive && primaryBackground]}
    >
      <Content
        content={message.content}
        richContentEnabled
        isInMessage
        color={isInteractive ? 'onPrimary' : 'default'}
        bold={isInteractive}
      />
      {isInteracting && <Spinner style={styles.spinner} />}
    </KivoTouchable>
  );
});

const { Row, ScreenPadding, LargeBorderRadius } = StyleConstants;

/**
 * Some of these numbers depend on other files. The upvote pill reaches 20 below the column, so
 * `upvoted` raises the bottom padding from 4 to 24, which leaves the usual 4 beneath the pill. The
 * time is 100 wide, as far as `MessageBuffer` lets the rows follow the finger one to one, so a
 * drag of 100 points uncovers all of it. `joined` squares the top corners where the quote sits on
 * the bubble.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: ScreenPadding, paddingBottom: 4 },
  ownRow: { justifyContent: 'flex-end' },
  firstOfRun: { paddingTop: 12 },
  upvoted: { paddingBottom: 24 },
  avatar: { marginRight: 8, marginBottom: 2 },
  column: { flexShrink: 1, alignItems: 'flex-start' },
  widest: { flexGrow: 1 },
  name: { marginLeft: 12, marginBottom: 2 },
  bubble: { maxWidth: '100%', paddingVertical: 8, paddingHorizontal: 12, borderRadius: LargeBorderRadius },
  joined: { alignSelf: 'stretch', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  spinner: { position: 'absolute', top: 12, right: -28 },
  upvotes: { left: 2 },
  ownUpvotes: { right: 2 },
  // Just beyond the screen's edge, until the list is dragged to the left.
  time: { ...Row, position: 'absolute', left: '100%', bottom: 12, width: 100, gap: 8 },
});
