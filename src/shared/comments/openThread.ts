import type { Id } from '@/api/records/common';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { Navigation } from '@/navigation/Navigation';
import { type CommentSubject, subjectOf } from './CommentSubject';

interface ThreadOptions {
  autoFocus?: boolean;
}

const threadOf = (
  subject: CommentSubject,
  { id: commentId, groupId }: { id: Id; groupId?: Id },
  { autoFocus = false }: ThreadOptions = {},
) => ({ ...subjectOf(subject), commentId, groupId, autoFocus });

/** Shows a comment with its replies in a drawer, by the rules of the group that it was written in. */
export function openThread(...thread: Parameters<typeof threadOf>) {
  void ModalStore.Modals.CommentReply(threadOf(...thread));
}

/** For the page that a link has opened: where modals lead to the app store, nobody has pressed for one. */
export function openLinkedThread(...thread: Parameters<typeof threadOf>) {
  if (ModalStore.LeadToAppStore) void Navigation.Comment.Push(threadOf(...thread));
  else openThread(...thread);
}
