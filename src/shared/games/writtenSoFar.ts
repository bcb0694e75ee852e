import type { Id, Timestamp } from '@/api/records/common';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { isSameId } from '@/core/tools/isSameId';
import type { PostModel } from '@/models/fans/PostModel';
import { GameStore } from '@/models/sports/GameStore';

interface OfGame {
  sport?: SportTypes | null;
  gameId?: Id | null;
}

interface Talk {
  entityType?: ActivityEntities | null;
  entityId?: Id;
  sport?: SportTypes | null;
}

/** The game that people talk about: itself, or by something of it, whose record or model tells. */
export const gameTalkedAbout = ({ entityType, entityId, sport }: Talk, entity?: OfGame | null) =>
  entityType === ActivityEntities.Game ? { sport, gameId: entityId } : entity;

/**
 * Whether something about a game was written by the instant that slow mode shows, or by the user: the words of others
 * would tell what happens next.
 */
export function isWrittenSoFar(
  { sport, gameId }: OfGame,
  { createdAt, userId }: { createdAt?: Timestamp; userId?: string },
): boolean {
  const shownInstant = sport && GameStore.GetShownInstant({ sport, gameId });
  if (!shownInstant || isSameId(userId, AuthStore.UserId)) return true;
  return !(Date.parse(createdAt ?? '') >= Date.parse(shownInstant));
}

/** Each as late as its game. */
export const postsSoFar = (posts: readonly PostModel[]) => posts.filter((post) => isWrittenSoFar(post, post));
