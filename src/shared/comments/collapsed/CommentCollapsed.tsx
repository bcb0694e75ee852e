/*
 * Sets a small avatar with one emblem over its lower right beside the comment's text. The
 * timestamp runs on inside the same text element, so the line limit covers both together. The
 * content is drawn as not interactive. Emblem and connecting line are placed absolutely and take
 * no room from the text.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CommentRecord } from '@/api/records/comments';
import { EmblemDisplay } from '@/shared/people/EmblemDisplay';
import { Content } from '@/shared/richText/Content';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { KivoText } from '@/ui/text/KivoText';
import { Timestamp } from '@/ui/text/Timestamp';
import { ThemeContext } from '@/ui/theme/ThemeContext';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface CommentCollapsedProps {
  comment: Pick<CommentRecord, 'user' | 'content' | 'createdAt'>;
  /** A line leads down to the next one. */
  hasContinuation?: boolean;
  /** Null for no limit. */
  numberOfLines?: number | null;
  style?: StyleProp<ViewStyle>;
}

/** A comment in short: a face, the words and their age. */
export const CommentCollapsed = observer(function CommentCollapsed(props: CommentCollapsedProps) {
  // The default of 5 applies only when the prop is left out. Null gets past it, and the `||` below
  // turns 0 into null too.
  const { comment, hasContinuation, numberOfLines = 5, style } = props;
  const { backgroundBorder } = useContext(ThemeContext);
  return (
    <View style={[styles.row, style]}>
      {hasContinuation && <View style={[styles.line, ThemeStore.ReplyBarStyle]} />}
      <UserAvatar user={comment.user} size={28} />
      <EmblemDisplay
        emblemIds={comment.user.emblemIds}
        isSmall
        maxToDisplay={1}
        border={backgroundBorder}
        style={styles.emblem}
      />
      <KivoText type="bigBody" numberOfLines={numberOfLines || null} style={styles.text}>
        <Content content={comment.content} type="bigBody" interactive={false} />
        <Timestamp timestamp={comment.createdAt} type="label" shorthand preText=" " />
      </KivoText>
    </View>
  );
});

/**
 * The avatar is 28 wide, so a line at 13 runs down its middle. It starts at 30, just under the
 * avatar, and ends 6 below the row to reach towards the next comment.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  line: { position: 'absolute', top: 30, left: 13, bottom: -6, borderLeftWidth: 1 },
  emblem: { position: 'absolute', top: 17, left: 17 },
  text: { flex: 1, marginLeft: 8, marginTop: 3 },
});
