import type { Id } from '../../src/api/records/common';
import { ActivityEntities, type SportTypes } from '../../src/constants/SharedConstants';
import { Refusal } from '../server/Refusal';

/** What comments hang on. Games need their sport beside the id. */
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

export function subjectKey({ entityType, entityId, sport }: Subject): string {
  return entityType === ActivityEntities.Game
    ? `${entityType} ${sport} ${entityId}`
    : `${entityType} ${entityId}`;
}
