import type { Season } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';

/** What a shop is of. It never changes for a view: the home builds its content anew. */
export interface ShopSeason {
  sport: SportTypes;
  season: Season;
}
