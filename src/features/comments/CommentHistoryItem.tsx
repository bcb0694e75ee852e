/*
 * Lays out one version of a comment as a row: the author's avatar beside the content, with the
 * time below it. Props other than the content and the time go on to the avatar unchanged.
 */
import { StyleSheet, View } from 'react-native';
import type { ContentDocument } from '@/api/records/documents';
import { CommentAvatar, type CommentAvatarProps } from '@/shared/comments/row/CommentAvatar';
import { Content } from '@/shared/richText/Content';
import { Timestamp } from '@/ui/text/Timestamp';
import { StyleConstants } from '@/ui/theme/StyleConstants';

interface CommentHistoryItemProps extends CommentAvatarProps {
  /**
   * May be null, and is passed to Content as it is.
   */
  content: ContentDocument | null;
  editedAt: string;
}

/** One version of a comment. */
export function CommentHistoryItem({ content, editedAt, ...author }: CommentHistoryItemProps) {
  return (
    <View role="article" style={styles.row}>
      <CommentAvatar {...author} />
      <View style={styles.main}>
        <Content content={content} type="bigBody" />
        <Timestamp timestamp={editedAt} type="flair" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...StyleConstants.ItemPadding, flexDirection: 'row', gap: 10 },
  main: { flex: 1, gap: 4 },
});
