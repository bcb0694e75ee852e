import type { CommentModel } from '@/models/fans/CommentModel';
import type { CommentSubject } from '@/shared/comments/CommentSubject';

export type CommentHandler = (comment: CommentModel) => void;

/** What a list tells each of its rows. Keep the functions the same from one drawing to the next. */
export interface CommentRowOptions extends CommentSubject {
  /** Without it nothing offers a reply. */
  onReply?: CommentHandler;
  onEdit?: CommentHandler;
  /** The comment's author has been blocked. */
  onBlock?: CommentHandler;
  onLoadReplies?: CommentHandler;
  /** The signed-in user wrote the comment whose replies these are. */
  isParentCommenter?: boolean;
  hideGroupName?: boolean;
  /** In place of what the user may do in the comment's group. */
  canModerateGroup?: boolean;
  isReplay?: boolean;
}

export interface CommentRowProps extends CommentRowOptions {
  comment: CommentModel;
}
