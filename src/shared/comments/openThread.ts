import type { Id } from '@/api/records/common';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { type CommentSubject, subjectOf } from './CommentSubject';

/** Shows a comment with its replies in a drawer, by the rules of the group that it was written in. */
export function openThread(
  subject: CommentSubject,
  comment: { id: Id; groupId?: Id },
  { autoFocus = false } = {},
) {
  const { id: commentId, groupId } = comment;
  void ModalStore.Modals.CommentReply({ ...subjectOf(subject), commentId, groupId, autoFocus });
}
