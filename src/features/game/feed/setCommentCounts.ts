/*
 * Sends each pushed count to the model it belongs to, by entity type; a type without a case here
 * is passed over.
 */
import type { Id } from '@/api/records/common';
import { ActivityEntities } from '@/constants/SharedConstants';
import { PostStore } from '@/models/fans/PostStore';
import type { GameModel } from '@/models/sports/GameModel';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { PlayStore } from '@/models/sports/PlayStore';

interface CommentCount {
  entityType: ActivityEntities;
  entityId: Id;
  commentCount: number;
}

/** Writes pushed counts into the shared models of a game and its content, as far as anybody holds them. */
export function setCommentCounts(counts: readonly CommentCount[], game: GameModel | null) {
  for (const { entityType, entityId, commentCount } of counts) {
    switch (entityType) {
      case ActivityEntities.Play:
        // A count of 0 is not written to a play, which keeps the number it has. The other types
        // take 0 like any other count.
        if (commentCount) PlayStore.Get(entityId)?.SetCommentCount(commentCount);
        break;
      case ActivityEntities.Post:
        PostStore.Get(entityId)?.SetCommentCount(commentCount);
        break;
      case ActivityEntities.PlayerBoxScore:
        PlayerBoxScoreStore.Get(entityId)?.SetCommentCount(commentCount);
        break;
      case ActivityEntities.Game:
        // The entityId is not compared, so the caller must pass the game that the counts were
        // pushed for, or null to skip it.
        game?.SetActivityCount(commentCount);
        break;
    }
  }
}
