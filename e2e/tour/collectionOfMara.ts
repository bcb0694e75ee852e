/*
 * Builds the props that name mara's cards of the first archived season, by play or by player.
 */
import { seeded } from '../../backend/seeded';
import type { World } from '../../backend/World';
import { ActivityEntities } from '../../src/constants/SharedConstants';

/** Her 1,000 play cards of this season. */
export function collectionOfMara({ schedule }: World) {
  const season = schedule.archive.years[0];
  const entityType = ActivityEntities.Play;
  return {
    userId: seeded.users.mara,
    sport: seeded.sport,
    season,
    seasonDisplay: String(season),
    entityType,
  };
}

/**
 * The spread has to come first, so that the entity type after it replaces Play.
 */
export const playerPassesOfMara = (world: World) => ({
  ...collectionOfMara(world),
  entityType: ActivityEntities.Player,
});
