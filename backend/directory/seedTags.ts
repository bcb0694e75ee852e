/*
 * Builds the fixed list of play tags, each with an id, a sport, a label and a category for
 * exploring.
 */
import { ActivityEntities, ExploreTagCategories, SportTypes } from '../../src/constants/SharedConstants';

/** Labels that people put on plays. */
const rows = [
  { id: 1, sport: SportTypes.NBA, label: 'Posterized', category: ExploreTagCategories.Celebrations },
  { id: 2, sport: SportTypes.NBA, label: 'Ankle breaker', category: ExploreTagCategories.General },
  { id: 3, sport: SportTypes.NFL, label: 'One-handed catch', category: ExploreTagCategories.General },
  { id: 4, sport: SportTypes.MLB, label: 'Bat flip', category: ExploreTagCategories.Celebrations },
  { id: 5, sport: SportTypes.NHL, label: 'Top shelf', category: ExploreTagCategories.General },
  { id: 6, sport: SportTypes.Soccer, label: 'Nutmeg', category: ExploreTagCategories.General },
];

/**
 * The type is the same for the whole list, so it is added here once; coming after the spread, it
 * would also win over a type in a row.
 */
export const tags = rows.map((row) => ({ ...row, type: ActivityEntities.Play }));
