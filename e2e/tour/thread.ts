/*
 * Gathers the seeded ids that the tour's `Comment` row passes as its params.
 */
import { seeded } from '../../backend/seeded';
import { ActivityEntities } from '../../src/constants/SharedConstants';

const { liveGame, commentId, groupId } = seeded;

/** A comment under the live game. */
export const thread = {
  entityType: ActivityEntities.Game,
  entityId: liveGame.gameId,
  sport: liveGame.sport,
  commentId,
  groupId,
};
