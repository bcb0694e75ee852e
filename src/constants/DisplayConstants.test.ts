/*
 * Guards two promises of the merged display tables that their types alone do not show.
 */
import { DisplayConstants } from './DisplayConstants';
import { SupportedSportList } from './SharedConstants';

test('every sport offered before the server has answered can be shown', () => {
  // Comparing the leftovers with an empty list makes a failure name the missing sports.
  expect(SupportedSportList.filter((sport) => !DisplayConstants.SportTypeDisplay[sport])).toEqual([]);
});

test('no two kinds of list row are taken for each other', () => {
  const { FeedItemTypes, ExploreFeedTypes } = DisplayConstants;
  const kinds = [...Object.values(FeedItemTypes), ExploreFeedTypes.Entity, ExploreFeedTypes.Users];
  expect(new Set(kinds).size).toBe(kinds.length);
});
