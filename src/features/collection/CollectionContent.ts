import type { EntityCard } from '@/api/records/cards';
import type { Id, Season } from '@/api/records/common';
import type { UserPassRecord } from '@/api/records/passes';
import type { ActivityEntities, SportTypes } from '@/constants/SharedConstants';

/** What was chosen from a collection that serves as a picker. */
export type CardPick =
  | { type: typeof ActivityEntities.Card; card: EntityCard }
  | { type: typeof ActivityEntities.UserPass; card: UserPassRecord };

/** One person's cards or passes of a sport's season. These are fixed for the life of the view: key it by them. */
export interface CollectionContentProps {
  userId: Id;
  sport: SportTypes;
  season: Season;
  entityType: ActivityEntities;
  canManage?: boolean;
  /** Makes the collection a picker. */
  onCardSelected?: (pick: CardPick) => void;
}
