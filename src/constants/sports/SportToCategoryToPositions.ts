import { NFLPositions, SportTypes, StatCategories } from '@/constants/SharedConstants';
import type { SportTable } from '@/constants/Table';

const { QB, RB, WR, TE, K, P, OL, DL, LB, DB } = NFLPositions;

const footballPositions = {
  [StatCategories.Offense]: [QB, RB, WR, TE, K, P, OL],
  [StatCategories.Defense]: [DL, LB, DB],
};

/** Who is listed under which category, in the sports whose box score is split. */
export const SportToCategoryToPositions: SportTable<Record<StatCategories, readonly string[]>> =
  Object.freeze({
    [SportTypes.NFL]: footballPositions,
    [SportTypes.NCAAF]: footballPositions,
  });
