import type { Id } from '../../src/api/records/common';
import { FollowTypes } from '../../src/constants/SharedConstants';
import type { Account } from '../accounts/Account';

/** Tells whether a person follows this player or this team. A guest follows nobody. */
export function favoritesOf(account: Account | undefined) {
  const follows = (kind: FollowTypes, id?: Id | null) =>
    Boolean(account?.user.following.some(({ type, entityId }) => type === kind && entityId === id));
  return ({ playerId, teamId }: { playerId?: Id | null; teamId?: Id | null }) =>
    follows(FollowTypes.Player, playerId) || follows(FollowTypes.Team, teamId);
}
