import type { Id, Season } from '@/api/records/common';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';

/** One person's play cards, or performance cards, of a sport's season. */
export interface CollectionKey {
  userId: Id;
  sport: SportTypes;
  season: Season;
  entityType: ActivityEntities;
}
