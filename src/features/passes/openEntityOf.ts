import type { UserPassRecord } from '@/api/records/passes';
import { ActivityEntities } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';

/** Opens the page of a pass's player or team. A sport has none. */
export function openEntityOf(pass: Pick<UserPassRecord, 'entityType' | 'entityId' | 'sport' | 'season'>) {
  const { entityType, entityId, ...page } = pass;
  if (entityId === undefined) return;
  if (entityType === ActivityEntities.Player) Navigation.Player.Push({ playerId: entityId, ...page });
  if (entityType === ActivityEntities.Team) Navigation.Team.Push({ teamId: entityId, ...page });
}
