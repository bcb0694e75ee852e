import type { Id, Timestamp } from '@/api/records/common';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { isSameId } from '@/core/tools/isSameId';
import type { PostModel } from '@/models/fans/PostModel';
import { PostStore } from '@/models/fans/PostStore';
import { GameStore } from '@/models/sports/GameStore';
import { PlayerBoxScoreStore } from '@/models/sports/PlayerBoxScoreStore';
import { PlayStore } from '@/models/sports/PlayStore';
import { TeamBoxScoreStore } from '@/models/sports/TeamBoxScoreStore';

interface OfGame {
  sport?: SportTypes | null;
  gameId?: Id | null;
  /** Its page is still loading, and a thread over that may be quicker. */
  isUnknown?: boolean;
}

interface Talk {
  entityType?: ActivityEntities | null;
  entityId?: Id;
  sport?: SportTypes | null;
}

/** What belongs to a game and has a page, which holds it while a thread lies over that. */
const stores: { [type in ActivityEntities]?: { Get(id: Id): OfGame | null } } = {
  [ActivityEntities.Play]: PlayStore,
  [ActivityEntities.Post]: PostStore,
  [ActivityEntities.PlayerBoxScore]: PlayerBoxScoreStore,
  [ActivityEntities.TeamBoxScore]: TeamBoxScoreStore,
};

/** The game that people talk about: itself, or by something of it, whose record or model tells. */
export function gameTalkedAbout({ entityType, entityId, sport }: Talk, entity?: OfGame | null) {
  if (entityType === ActivityEntities.Game) return { sport, gameId: entityId };
  const store = entityType && stores[entityType];
  return entity ?? (store && entityId ? (store.Get(entityId) ?? { isUnknown: true }) : null);
}

/**
 * Whether something about a game was written by the instant that slow mode shows, or by the user: the words of others
 * would tell what happens next.
 */
export function isWrittenSoFar(
  { sport, gameId, isUnknown }: OfGame,
  { createdAt, userId }: { createdAt?: Timestamp; userId?: string },
): boolean {
  if (!createdAt || isSameId(userId, AuthStore.UserId)) return true;
  if (isUnknown) return !GameStore.GetMayTellAhead(undefined, createdAt);
  return !sport || !GameStore.GetIsAhead({ sport, gameId }, createdAt);
}

/** Each as late as its game. */
export const postsSoFar = (posts: readonly PostModel[]) => posts.filter((post) => isWrittenSoFar(post, post));
