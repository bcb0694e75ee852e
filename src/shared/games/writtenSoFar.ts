import type { Id, Timestamp } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { isSameId } from '@/core/tools/isSameId';
import { GameStore } from '@/models/sports/GameStore';

/**
 * What people had written about a game by the instant that slow mode shows, and all that the user has: the others would
 * tell what happens next.
 */
export function writtenSoFar<Item extends { createdAt?: Timestamp; userId?: string }>(
  game: { sport: SportTypes; gameId?: Id | null },
  items: readonly Item[],
): readonly Item[] {
  const shownInstant = GameStore.GetShownInstant(game);
  if (!shownInstant) return items;
  const end = Date.parse(shownInstant);
  return items.filter(
    ({ createdAt, userId }) => isSameId(userId, AuthStore.UserId) || !(Date.parse(createdAt ?? '') >= end),
  );
}
