/*
 * Checks the order, the limit and the separation by scope of the recent searches.
 */
import { SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';
import { SearchStore } from './SearchStore';

test('each scope keeps its last five searches, once each and the newest first', () => {
  HomeStore.SetExploreSearchOption(SportTypes.NBA);
  // After 'f' the list is f, e, d, c, b, as 'a' fell off the end. The empty text is ignored, and
  // 'd' moves to the front.
  for (const text of ['a', 'b', 'c', 'd', 'e', 'f', '', 'd']) SearchStore.PushRecentSearch(text);
  expect(SearchStore.RecentSearches).toEqual(['d', 'f', 'e', 'c', 'b']);

  HomeStore.SetExploreSearchOption('members');
  SearchStore.RemoveSearchKey('f');
  expect(SearchStore.RecentSearches).toEqual([]);

  HomeStore.SetExploreSearchOption(SportTypes.NBA);
  SearchStore.RemoveSearchKey('e');
  expect(SearchStore.RecentSearches).toEqual(['d', 'f', 'c', 'b']);
});
