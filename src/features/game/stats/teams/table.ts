import type { SportTypes, StatCategories } from '@/constants/SharedConstants';
import { BoxScoreCategories } from '@/constants/sports/BoxScoreCategories';
import { SportToCategoryToPositions } from '@/constants/sports/SportToCategoryToPositions';

/** Names and numbers stand in two columns of their own: only these heights keep them side by side. */
export const Heights = Object.freeze({ team: 82, player: 64, inPlayLabel: 28, benchLabel: 44 });

export const AvatarSize = 52;

/** In a sport without categories everybody is. */
export function isInCategory(sport: SportTypes, category: StatCategories, position?: string) {
  if (!BoxScoreCategories[sport]?.includes(category)) return true;
  return Boolean(position && SportToCategoryToPositions[sport]?.[category].includes(position));
}
