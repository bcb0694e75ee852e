/*
 * Draws the quoted message on top of a reply, cut to three lines until a press opens it; the next
 * press closes it again. Whether it is open is known to this component alone, so a quote that is
 * mounted anew starts closed.
 */
import { useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContentDocument } from '@/api/records/documents';
import type { UserRecord } from '@/api/records/users';
import { Content } from '@/shared/richText/Content';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface MessageRepliedToMessageProps {
  replyToMessage: ContentDocument;
  /**
   * Required, as `MessageChannelMessage` draws a quote only when it has found this person in the
   * channel.
   */
  replyToUser: UserRecord;
  /** The reply is the user's own. */
  isCurrentUser: boolean;
  /**
   * Set outside groups. Left out, the picture and name are shown.
   */
  hideUser?: boolean;
}

/** The quote on top of a reply's bubble. A press shows all of it. */
export function MessageRepliedToMessage(props: MessageRepliedToMessageProps) {
  const { replyToMessage, replyToUser, isCurrentUser, hideUser } = props;
  // Used the other way round from the bubble below: an own reply has the primary tint in its
  // bubble and the item background in its quote. This keeps the two apart where they touch.
  const { itemBackground, primary33Background } = useContext(ThemeContext);
  const [isWhole, setIsWhole] = useState(false);
  return (
    <KivoTouchable
      hitSlop={null}
      aria-expanded={isWhole}
      onPress={() => setIsWhole(!isWhole)}
      style={[styles.quote, isCurrentUser ? itemBackground : primary33Background]}
    >
      {!hideUser && (
        <View style={styles.user}>
          <UserAvatar user={replyToUser} size={14} />
          <KivoText type="timestamp" color="secondary" bold>
            {replyToUser.userName}
          </KivoText>
        </View>
      )}
      <Content
        content={replyToMessage}
        type="label"
        interactive={false}
        numberOfLines={isWhole ? null : 3}
        style={styles.text}
      />
    </KivoTouchable>
  );
}

const { Row, LargeBorderRadius } = StyleConstants;

/**
 * Only the top corners are round, and the quote stretches over the column's width. The bubble
 * beneath does the same with square top corners, so both look like one shape.
 */
const styles = StyleSheet.create({
  quote: {
    alignSelf: 'stretch',
    gap: 2,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderTopLeftRadius: LargeBorderRadius,
    borderTopRightRadius: LargeBorderRadius,
  },
  user: { ...Row, gap: 4 },
  text: { maxWidth: '90%' },
});
