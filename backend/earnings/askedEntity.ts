/*
 * Looks up the player or team whose type and id stand in a request, and refuses with a 404 if
 * there is none.
 */
import { ActivityEntities } from '../../src/constants/SharedConstants';
import type { Player, Team } from '../directory/Directory';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

/** The player or team that a request names. */
export function askedEntity(
  { directory }: World,
  { entityType, entityId }: { entityType: string; entityId: string },
): Player | Team {
  // Any type other than Team is searched among the players.
  const all = entityType === ActivityEntities.Team ? directory.teams : directory.players;
  // The id arrives as text, while the directory is keyed by number.
  const who = all.get(Number(entityId));
  if (!who) throw new Refusal(404, `There is no ${entityType} ${entityId}`);
  return who;
}
