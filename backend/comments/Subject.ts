import type { Id } from '../../src/api/records/common';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import type { Game, Play } from '../games/simulator/played';
import { Refusal } from '../server/Refusal';
import type { World } from '../World';

/** What comments hang on. */
export interface Subject {
  entityType: ActivityEntities;
  entityId: string;
  sport?: SportTypes;
}

/** The subject that a request or a connection names. */
export function subjectOf({ entityType, entityId, sport }: Partial<Record<keyof Subject, Id>>): Subject {
  if (!entityType || !entityId) throw new Refusal(400, 'Whose comments?');
  return { entityType, entityId: String(entityId), sport } as Subject;
}

export const subjectKey = ({ entityType, entityId }: Subject) => `${entityType} ${entityId}`;

/** The game and the play that are talked about, as far as the subject is one of them. */
export function sceneOf(
  { schedule }: World,
  { entityType, entityId }: Subject,
): { game?: Game; play?: Play } {
  const play = entityType === ActivityEntities.Play ? schedule.play(Number(entityId)) : undefined;
  const gameId = entityType === ActivityEntities.Game ? Number(entityId) : play?.gameId;
  return { play, game: gameId ? schedule.match(gameId)?.game : undefined };
}

/** A group with keys is offered only where one of them fits. The key of a subject is its sport. */
export function groupKeysOf(world: World, subject: Subject): string[] {
  const sport = sceneOf(world, subject).game?.sport ?? subject.sport;
  return sport ? [sport] : [];
}
