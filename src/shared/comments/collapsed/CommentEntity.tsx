/*
 * Decides whether a comment can be shown apart from its subject, then compares it with its
 * neighbours to choose header, spacing and connecting line. What passes is drawn as a collapsed
 * comment inside a thread that links to the subject, with an error boundary around both.
 */
import { observer } from 'mobx-react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isSameId } from '@/core/tools/isSameId';
import type { CommentModel } from '@/models/fans/CommentModel';
import { gameTalkedAbout, isWrittenSoFar } from '@/shared/games/writtenSoFar';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { CommentCollapsed } from './CommentCollapsed';
import { hasEntityHeader } from './CommentEntityHeader';
import { EntityThread } from './EntityThread';

interface CommentEntityProps {
  comment: CommentModel;
  prevComment?: CommentModel;
  nextComment?: CommentModel;
  style?: StyleProp<ViewStyle>;
}

/**
 * The kind is compared along with the id, as a game and a post could carry the same id. A comment
 * without an entity matches nothing.
 */
const shareEntity = (one: CommentModel, other?: CommentModel) =>
  Boolean(
    one.entity &&
      other?.entity &&
      isSameId(one.entity.id, other.entity.id) &&
      one.entityType === other.entityType,
  );

/** A comment that was made on something else. Neighbours about the same thing share one header. */
export const CommentEntity = observer(function CommentEntity(props: CommentEntityProps) {
  const { comment, prevComment, nextComment, style } = props;
  const { entityType: type, entity, groupId: section } = comment;
  if (!hasEntityHeader(type) || !comment.content) return null;
  const game = gameTalkedAbout({ entityType: type, entityId: entity?.id, sport: entity?.sport }, entity);
  // Applies only where a game is found; comments on other subjects go straight on.
  if (game && !isWrittenSoFar(game, comment)) return null;

  const isJoined = shareEntity(comment, prevComment);
  const continues = shareEntity(comment, nextComment);
  // Used only at the end of a run. Of three comments on one post, the first two get 0 below, and
  // the last gets 16 if no comment with an entity follows, otherwise 12.
  const spaceBelow = entity && !nextComment?.entity ? 16 : 12;
  return (
    <ErrorBoundary>
      <EntityThread
        link={{ type, entityId: entity?.id, sport: entity?.sport, section, isCommentEntryWithReply: false }}
        entity={entity}
        hideHeader={isJoined}
        style={[{ paddingTop: isJoined ? 1 : 12, paddingBottom: continues ? 0 : spaceBelow }, style]}
      >
        <CommentCollapsed comment={comment} hasContinuation={continues} />
      </EntityThread>
    </ErrorBoundary>
  );
});
