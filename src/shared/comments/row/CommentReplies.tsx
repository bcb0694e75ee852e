/*
 * Draws at most one line under a comment: a button that asks for its replies if there are some, or
 * else a prompt to reply when the text mentions the signed-in user. Both only hand the comment to
 * a callback from the props. If neither case applies, it draws nothing.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AuthStore } from '@/core/accounts/AuthStore';
import { StringTools } from '@/core/tools/StringTools';
import { ClientContentTools } from '@/shared/richText/ClientContentTools';
import { KivoTouchable } from '@/ui/buttons/KivoTouchable';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import type { CommentRowProps } from './CommentRowProps';

interface CommentRepliesProps extends Pick<CommentRowProps, 'comment' | 'onReply' | 'onLoadReplies'> {
  style?: StyleProp<ViewStyle>;
}

/** The way into a comment's thread, or a nudge to answer one that mentions the user. */
export const CommentReplies = observer(function CommentReplies(props: CommentRepliesProps) {
  const { comment, onReply, onLoadReplies, style } = props;
  const { replyCount: count, content, user } = comment;
  // Existing replies come before the prompt: a comment with 3 replies reads "view 3 replies" even
  // if it mentions the user.
  if (count > 0) {
    return (
      <KivoTouchable onPress={() => onLoadReplies?.(comment)} hitSlop={null} style={[styles.line, style]}>
        <KivoText type="flair" bold color="secondary">
          {`view ${count} ${StringTools.Pluralize({ count, label: 'reply', pluralLabel: 'replies' })}`}
        </KivoText>
      </KivoTouchable>
    );
  }

  // The prompt is for top-level comments whose replies are open, and needs a handler to call.
  if (!onReply || comment.isReply || comment.repliesClosed) return null;
  if (!ClientContentTools.GetHasMentionForUser({ content, userName: AuthStore.Info?.userName })) return null;
  return (
    <KivoTouchable onPress={() => onReply(comment)} hitSlop={null} style={[styles.line, style]}>
      <UserAvatar user={AuthStore.ProfileInfo} size={22} />
      <KivoText type="flair" color="secondary" style={styles.prompt}>
        {'Reply to '}
        <KivoText type="flair" color="secondary" bold>
          {user.userName}
        </KivoText>
        ...
      </KivoText>
    </KivoTouchable>
  );
});

/**
 * The negative margin below cancels the one above: 4 + 30 - 4 leaves 30 points in the column.
 */
const styles = StyleSheet.create({
  line: { ...StyleConstants.Row, height: 30, marginTop: 4, marginBottom: -4, gap: 8 },
  prompt: { flexShrink: 1 },
});
