/*
 * Wraps the shared comment section in a view with the large drawer height and points it at one
 * comment. The subject is taken from the props through subjectOf, and the remaining options are
 * handed over as they are.
 */
import { observer } from 'mobx-react';
import { View } from 'react-native';
import type { Id } from '@/api/records/common';
import { WindowStore } from '@/core/stores/WindowStore';
import { type CommentSubject, subjectOf } from '@/shared/comments/CommentSubject';
import { EntityCommentsWrapper } from '@/shared/comments/section/EntityCommentsWrapper';
import type { ModalProps } from '@/ui/modals/ModalProps';

interface CommentReplyModalProps extends ModalProps, CommentSubject {
  commentId: Id;
  groupId?: Id | null;
  autoFocus?: boolean;
}

/** One comment with its replies, in a drawer. */
export const CommentReplyModal = observer(function CommentReplyModal(props: CommentReplyModalProps) {
  const { commentId, groupId, autoFocus, onClose } = props;
  // onClose doubles as the response to an emptied section, so the drawer need not stay open with
  // nothing in it.
  return (
    <View style={WindowStore.LargeDrawerHeightStyle}>
      <EntityCommentsWrapper
        {...subjectOf(props)}
        commentId={commentId}
        groupId={groupId}
        autoFocus={autoFocus}
        onCloseWhenEmpty={onClose}
      />
    </View>
  );
});
