import { ActivityEntities } from '../../src/constants/SharedConstants';
import { Performances } from '../performances/Performances';
import type { World } from '../World';
import type { SetKey } from './CardSet';

/** The set that the cards of a play or a performance belong to. */
export function setKeyOf(world: World, entityType: string, entityId: string): SetKey {
  const { sport, season } =
    entityType === ActivityEntities.Play
      ? world.schedule.askedPlay(entityId)
      : world.of(Performances).askedPlayer(entityId).match.game;
  return { sport, season };
}
