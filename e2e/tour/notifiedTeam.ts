/*
 * Builds notification props for the first team of the seeded sport; without a team, taking it
 * apart would throw.
 */
import { seeded } from '../../backend/seeded';
import type { World } from '../../backend/World';
import { ActivityEntities } from '../../src/constants/SharedConstants';

export function notifiedTeam({ directory }: World) {
  const [{ id, shortName }] = directory.teamsOf(seeded.sport);
  return { category: seeded.sport, breakout: ActivityEntities.Team, entityId: id, header: shortName };
}
