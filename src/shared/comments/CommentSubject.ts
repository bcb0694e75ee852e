import type { Id } from '@/api/records/common';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';

/** What is commented on. */
export interface CommentSubject {
  entityType: ActivityEntities;
  entityId: Id;
  /** A game is known only by both its id and its sport. */
  sport?: SportTypes;
}

/** Picks it from props, so that nothing else travels into a request or a modal. */
export const subjectOf = ({ entityType, entityId, sport }: CommentSubject) => ({
  entityType,
  entityId,
  sport,
});
