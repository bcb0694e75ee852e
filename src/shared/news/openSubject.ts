import type { NewsRecord } from '@/api/records/news';
import { Navigation } from '@/navigation/Navigation';

/** Opens the page of the player or team that an item is about. */
export function openSubject({ playerId, teamId, sport }: NewsRecord) {
  if (playerId) Navigation.Player.Push({ playerId, sport });
  else if (teamId) Navigation.Team.Push({ teamId, sport });
}
