/*
 * Draws the parent comment of a thread, if there is one, then the rows, and below them the load
 * state or a notice for an empty list. Rows, their neighbours and the test for emptiness all go by
 * `shown`, which leaves out comments without content. Options for rows that it does not use itself
 * travel on in `row`.
 */
import { observer } from 'mobx-react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Id } from '@/api/records/common';
import { AuthStore } from '@/core/accounts/AuthStore';
import type { LoadState } from '@/core/screens/LoadState';
import { WindowStore } from '@/core/stores/WindowStore';
import { isSameId } from '@/core/tools/isSameId';
import type { CommentModel } from '@/models/fans/CommentModel';
import { CommentEntity } from '@/shared/comments/collapsed/CommentEntity';
import { Comment, type CommentProps } from '@/shared/comments/row/Comment';
import type { CommentRowOptions } from '@/shared/comments/row/CommentRowProps';
import { Loaded } from '@/ui/feedback/Loaded';
import { ThemeStore } from '@/ui/theme/ThemeStore';
import { CommentsNotice } from './CommentsNotice';

export interface CommentsDisplayProps extends CommentRowOptions, Pick<CommentProps, 'onScrollToNode'> {
  load: LoadState;
  comments: readonly CommentModel[];
  /** There are more, which slow mode holds back. */
  isBehind: boolean;
  /** Set for a thread. */
  commentId?: Id | null;
  parentComment?: CommentModel | null;
  onManageGroups?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Draws what a list of comments holds, or says why there is nothing. */
export const CommentsDisplay = observer(function CommentsDisplay(props: CommentsDisplayProps) {
  const { load, comments, isBehind, commentId, parentComment, onManageGroups, ...rest } = props;
  // Taken out of `row` because the parent comment gets that too: it must neither ask for scrolling
  // nor take the style of the list.
  const { onScrollToNode, style, ...row } = rest;
  // Stands in for the whole thread, replies included.
  if (parentComment?.isDeleted) return <CommentsNotice text="Original comment has been deleted" />;

  // Tells the rows of a thread whether the user wrote the comment that they answer.
  const isParentCommenter = Boolean(parentComment && isSameId(parentComment.userId, AuthStore.UserId));
  // A deleted one draws nothing: it must not keep its neighbour's header, or the empty text, away.
  const shown = comments.filter(({ content }) => content);

  const renderEmpty = () => {
    if (shown.length > 0) return null;
    // Comes before the texts below, which would be wrong in slow mode: a parent that is held back
    // would read as not found, and replies that are held back as none.
    if (isBehind) return <CommentsNotice text="Comments show here once your delay has passed" />;
    // An empty thread that has its parent just lacks replies; without a parent the comment itself
    // is missing.
    if (commentId) return <CommentsNotice text={parentComment ? 'No replies yet' : 'Comment not found'} />;
    return (
      <CommentsNotice text="No comments in your groups" action="Manage groups" onPress={onManageGroups} />
    );
  };

  // An entity's key joins its type and id, so it cannot clash with a plain comment of the same id.
  const renderComment = (comment: CommentModel, index: number) =>
    comment.entityType ? (
      <CommentEntity
        key={`${comment.entityType}_${comment.id}`}
        comment={comment}
        prevComment={shown[index - 1]}
        nextComment={shown[index + 1]}
      />
    ) : (
      <Comment
        key={comment.id}
        {...row}
        comment={comment}
        isParentCommenter={isParentCommenter}
        activeEnhancedEnabled={!parentComment}
        onScrollToNode={onScrollToNode}
      />
    );

  // Outside a thread the list takes up at least half the window: 400 in a window 800 high.
  return (
    <View style={[styles.list, !commentId && { minHeight: WindowStore.Height / 2 }, style]}>
      {parentComment && (
        <View style={[styles.parent, ThemeStore.Borders.Gray1]}>
          <Comment
            {...row}
            comment={parentComment}
            isBig
            isDisplayOnly
            activeEnhancedEnabled={false}
            onReply={undefined}
          />
        </View>
      )}
      {shown.map(renderComment)}
      <Loaded load={load}>{renderEmpty}</Loaded>
    </View>
  );
});

const styles = StyleSheet.create({
  // Room for the spinner of the next page.
  list: { paddingBottom: 48 },
  parent: { borderBottomWidth: 1, paddingVertical: 4, marginBottom: 4 },
});
