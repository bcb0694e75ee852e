import { ExploreTagCategories, SportTypes } from '../../src/constants/SharedConstants';

/** Labels that people put on plays. */
export const tags = [
  { id: 1, sport: SportTypes.NBA, label: 'Posterized', type: ExploreTagCategories.Celebrations },
  { id: 2, sport: SportTypes.NBA, label: 'Ankle breaker', type: ExploreTagCategories.General },
  { id: 3, sport: SportTypes.NFL, label: 'One-handed catch', type: ExploreTagCategories.General },
  { id: 4, sport: SportTypes.MLB, label: 'Bat flip', type: ExploreTagCategories.Celebrations },
  { id: 5, sport: SportTypes.NHL, label: 'Top shelf', type: ExploreTagCategories.General },
  { id: 6, sport: SportTypes.Soccer, label: 'Nutmeg', type: ExploreTagCategories.General },
];
