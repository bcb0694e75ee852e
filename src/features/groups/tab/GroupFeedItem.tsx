/*
 * Draws one entity from a group's feed, with its latest comments in a thread below it. Comments on
 * a game first pass isWrittenSoFar, and an item with none left draws nothing. If the group has
 * said more than the item carries, a last line tells how much.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GroupFeedEntityItem } from '@/api/records/groups';
import { CommentViews } from '@/constants/SharedConstants';
import { CommentCollapsed } from '@/shared/comments/collapsed/CommentCollapsed';
import { hasEntityHeader } from '@/shared/comments/collapsed/CommentEntityHeader';
import { EntityThread } from '@/shared/comments/collapsed/EntityThread';
import { gameTalkedAbout, isWrittenSoFar } from '@/shared/games/writtenSoFar';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { KivoText } from '@/ui/text/KivoText';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { ThemeStore } from '@/ui/theme/ThemeStore';

interface GroupFeedItemProps {
  item: GroupFeedEntityItem;
  /**
   * For the first comment drawn; numberOfLines is for those after it.
   */
  numberOfLinesFirst?: number | null;
  numberOfLines?: number | null;
  style?: StyleProp<ViewStyle>;
}

/** Something that a group has talked about, with the latest of what was said. */
export const GroupFeedItem = observer(function GroupFeedItem(props: GroupFeedItemProps) {
  const { item, numberOfLinesFirst, numberOfLines, style } = props;
  // The group's id becomes the section of the thread's link.
  const { entityType: type, entityId, sport, groupId: section, entity } = item;
  const game = gameTalkedAbout(item, entity);
  // Without a game all comments stay.
  const comments = item.comments.filter((comment) => !game || isWrittenSoFar(game, comment));
  if (!hasEntityHeader(type) || comments.length === 0) return null;

  // Counted against what the item brought, before the filter: 10 in total with 3 brought gives 7,
  // even if one of the 3 is held back. The floor of 0 covers a total that is lower than the number
  // brought. Anything hidden also makes the last comment draw its continuation.
  const numHidden = Math.max(0, item.commentCount - item.comments.length);
  return (
    <ErrorBoundary resetKey={item.id}>
      <EntityThread
        link={{ type, entityId, sport, section, commentView: CommentViews.Recent }}
        entity={entity}
        style={[styles.item, style]}
      >
        {comments.map((comment, index) => (
          <CommentCollapsed
            key={comment.id}
            comment={comment}
            numberOfLines={index === 0 ? numberOfLinesFirst : numberOfLines}
            hasContinuation={index < comments.length - 1 || numHidden > 0}
            style={index > 0 && styles.further}
          />
        ))}
        {numHidden > 0 && (
          <View style={styles.more}>
            <View style={[styles.lineEnd, ThemeStore.ReplyBarStyle]} />
            <KivoText type="flair" bold color="secondary">{`view ${numHidden} more`}</KivoText>
          </View>
        )}
      </EntityThread>
    </ErrorBoundary>
  );
});

/**
 * In lineEnd, borders on the left and bottom with one rounded corner form the hook that leads from
 * the reply line to the "view more" text.
 */
const styles = StyleSheet.create({
  item: { paddingVertical: StyleConstants.VerticalItemPadding },
  further: { marginTop: 8 },
  more: { flexDirection: 'row', marginTop: 6, gap: 6 },
  lineEnd: {
    width: 17,
    height: 10,
    marginLeft: 13,
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderBottomLeftRadius: 8,
  },
});
