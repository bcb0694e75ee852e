/*
 * Maps a comment subject to the API calls for its kind of entity. A table holds the names of the
 * calls, and the result is three functions with the subject already filled in, so callers pass
 * only the remaining arguments.
 */
import { Api } from '@/api/Api';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { invariant } from '@/core/tools/invariant';
import type { CommentSubject } from './CommentSubject';

/** Every kind of entity has operations of its own. A comment on a search answer cannot be deleted. */
const Operations = {
  Game: ['GetGameCommentReplies', 'ToggleGameCommentKarma', 'DeleteGameComment'],
  Play: ['GetPlayCommentReplies', 'TogglePlayCommentKarma', 'DeletePlayComment'],
  Post: ['GetPostCommentReplies', 'TogglePostCommentKarma', 'DeletePostComment'],
  IntelliSearch: ['GetIntelliSearchCommentReplies', 'ToggleIntelliSearchCommentKarma', null],
  News: ['GetNewsCommentReplies', 'ToggleNewsCommentKarma', 'DeleteNewsComment'],
  PlayerBoxScore: [
    'GetPlayerBoxScoreCommentReplies',
    'TogglePlayerBoxScoreCommentKarma',
    'DeletePlayerBoxScoreComment',
  ],
  TeamBoxScore: [
    'GetTeamBoxScoreCommentReplies',
    'ToggleTeamBoxScoreCommentKarma',
    'DeleteTeamBoxScoreComment',
  ],
  Group: ['GetGroupCommentReplies', 'ToggleGroupCommentKarma', 'DeleteGroupComment'],
} as const satisfies Partial<Record<ActivityEntities, unknown>>;

export function operationsOf({ entityType, entityId, sport }: CommentSubject) {
  // The cast claims that any kind has a row; the invariant after it catches those that have none.
  const names = Operations[entityType as keyof typeof Operations];
  invariant(names, `${entityType} has no comments`);
  // Read by position, so each row must keep the order replies, karma, delete.
  const [getReplies, toggleKarma, remove] = names;
  // Only a game's operations read the sport, and a game has one.
  const entity = { entityId, sport: sport as SportTypes };
  // The subject is spread last and wins over a field of the same name in `args`. The operation is
  // called as a bare function, without `Api.Comment` as its `this`.
  const ofEntity =
    <Args extends typeof entity, Answer>(operation: (args: Args) => Answer) =>
    (args: Omit<Args, keyof typeof entity>) =>
      operation({ ...args, ...entity } as Args);
  // `Delete` is null where the table has no name for it, so check it before calling.
  return {
    GetReplies: ofEntity(Api.Comment[getReplies]),
    ToggleKarma: ofEntity(Api.Comment[toggleKarma]),
    Delete: remove && ofEntity(Api.Comment[remove]),
  };
}
