import { SportTypes, StatCategories } from '@/constants/SharedConstants';
import type { SportTable } from '@/constants/Table';

const football = [StatCategories.Offense, StatCategories.Defense];

/** The sports whose box score is split, and into what. */
export const BoxScoreCategories: SportTable<readonly StatCategories[]> = Object.freeze({
  [SportTypes.NFL]: football,
  [SportTypes.NCAAF]: football,
});
