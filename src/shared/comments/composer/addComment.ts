/*
 * Sends a new comment to the API operation that fits the type of the thing it is about. `sport`
 * and `playerId` are split off first, and the rest of the fields go on as the request.
 */
import { Api } from '@/api/Api';
import type { Id } from '@/api/records/common';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { invariant } from '@/core/tools/invariant';

interface NewComment {
  entityType: ActivityEntities;
  entityId: Id;
  text: string;
  groupId?: Id | null;
  parentCommentId?: Id | null;
  sport?: SportTypes | null;
  period?: Id | null;
  playerId?: Id | null;
}

/** Each kind of thing takes its comments through an operation of its own. */
export async function addComment({ entityType, sport, playerId = null, ...comment }: NewComment) {
  switch (entityType) {
    case ActivityEntities.Game:
      // Only a game comment carries a sport, and without one no request goes out.
      invariant(sport, 'sport is required');
      return Api.Comment.AddGameComment({ ...comment, sport, playerId });
    case ActivityEntities.Play:
      // From here down `sport` and `playerId` are left out, even if the caller gave them.
      return Api.Comment.AddPlayComment(comment);
    case ActivityEntities.Post:
      return Api.Comment.AddPostComment(comment);
    case ActivityEntities.IntelliSearch:
      return Api.Comment.AddIntelliSearchComment(comment);
    case ActivityEntities.News:
      return Api.Comment.AddNewsComment(comment);
    case ActivityEntities.PlayerBoxScore:
      return Api.Comment.AddPlayerBoxScoreComment(comment);
    case ActivityEntities.TeamBoxScore:
      return Api.Comment.AddTeamBoxScoreComment(comment);
    case ActivityEntities.Group:
      return Api.Comment.AddGroupComment(comment);
    default:
      // The function is async, so the caller gets this as a rejected promise.
      throw new Error(`${entityType} takes no comments`);
  }
}
