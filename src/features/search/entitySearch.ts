import type { Id } from '@/api/records/common';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { Navigation } from '@/navigation/Navigation';

/** What the searches for players and for teams both take. */
export interface EntitySearchProps {
  sport: SportTypes;
  /** With `UserPass` a pick opens its pass, and the sheet stays. */
  navigationType?: ActivityEntities | null;
  ignoredKeys?: readonly Id[];
  /** A press on a row then toggles a favourite, and picks nothing. */
  showFollowButton?: boolean;
  /** The skin whose favourites those are. */
  skinId?: Id | null;
}

/** Opens the pass of what was picked if the sheet is for that, and says whether it did. */
export function opensPass(search: EntitySearchProps, entityType: ActivityEntities, entityId: Id) {
  if (search.navigationType !== ActivityEntities.UserPass) return false;
  Navigation.UserPassEntity.Push({ entityType, entityId, sport: search.sport });
  return true;
}
