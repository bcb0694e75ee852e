/*
 * Shows one comment thread as a screen, feeding the shared comment section from the route's
 * parameters. When the section reports that it is empty, the screen navigates back.
 */
import type { ScreenProps } from '@/navigation/ScreenProps';
import { subjectOf } from '@/shared/comments/CommentSubject';
import { EntityCommentsWrapper } from '@/shared/comments/section/EntityCommentsWrapper';

/** One comment with its replies, on a screen of its own. */
export function CommentScreen({ route: { params }, navigation }: ScreenProps<'Comment'>) {
  return (
    <EntityCommentsWrapper
      {...subjectOf(params)}
      groupId={params.groupId}
      commentId={params.commentId}
      autoFocus={params.autoFocus}
      navigation={navigation}
      onCloseWhenEmpty={() => navigation.goBack()}
    />
  );
}
