import type { CommentRecord, CommentUpvoteRecord } from '@/api/records/comments';
import type { Id } from '@/api/records/common';
import { AssertionTools } from '@/core/tools/AssertionTools';
import { invariant } from '@/core/tools/invariant';
import { isSameId } from '@/core/tools/isSameId';
import { CommentModel } from './CommentModel';

interface RepliesAnswer {
  /** The comment whose replies were asked for: a top-level comment, or the reply that a link leads to. */
  commentId: Id;
  comments: readonly CommentRecord[];
  parentComment?: CommentRecord | null;
  upvotes?: readonly CommentUpvoteRecord[] | null;
  repliesDisabled?: boolean;
}

export class CommentTools {
  /** The models of one thread. When a link leads to a reply, that is the first one and is shown as new. */
  static GetCommentResponse({ commentId, comments, parentComment, upvotes, repliesDisabled }: RepliesAnswer) {
    invariant(commentId, 'commentId is required');
    AssertionTools.Array(comments);
    const parentId = parentComment?.id ?? commentId;
    return {
      repliesDisabled,
      comments: comments.map((record, index) => {
        const isNew = index === 0 && !isSameId(commentId, parentId) && !isSameId(record.id, parentId);
        return new CommentModel({ ...record, isNew }, upvotes);
      }),
      parentComment: parentComment ? new CommentModel(parentComment, upvotes) : null,
    };
  }
}
