/*
 * Checks how `Favorites` orders, identifies and searches its entries, with lists handed in through
 * `Set` and no server involved.
 */
import { range } from 'es-toolkit';
import { FollowTypes, SportTypes } from '@/constants/SharedConstants';
import { Favorites } from './Favorites';

const team = (entityId: number, sport: SportTypes = SportTypes.NBA) => ({
  entityId,
  sport,
  type: FollowTypes.Team,
  name: `Team ${entityId}`,
});

/**
 * Ids 0 to 11 are two more than `TopCount`, so there are entries on both sides of the border.
 */
function twelve() {
  const favorites = new Favorites({ userId: 'mara' });
  favorites.Set(range(12).map((id) => team(id)));
  return favorites;
}

// For 11 the others are 0 to 10: the first nine stay, 11 comes tenth, then 9 and 10. For 0 the
// nine are 1 to 9.
test.each([
  [11, [0, 1, 2, 3, 4, 5, 6, 7, 8, 11, 9, 10]],
  [0, [1, 2, 3, 4, 5, 6, 7, 8, 9, 0, 10, 11]],
])('moved into the top ten, number %i stands tenth and none is lost', (id, order) => {
  const favorites = twelve();
  expect(favorites.WithInTop(team(id)).map(({ entityId }) => entityId)).toEqual(order);
});

test('dropping a favourite leaves its namesake in another sport', () => {
  const favorites = new Favorites({ userId: 'mara' });
  favorites.Set([team(1), team(1, SportTypes.NHL)]);
  favorites.Toggle(team(1));
  expect(favorites.Shown).toEqual([team(1, SportTypes.NHL)]);
});

test('a search waits for a pause, and an emptied field ends it at once and for good', () => {
  jest.useFakeTimers();
  const favorites = twelve();
  favorites.SetQuery(' TEAM 1 ');
  expect(favorites.Shown).toHaveLength(12);
  jest.advanceTimersByTime(300);
  expect(favorites.Shown).toHaveLength(3);
  favorites.SetQuery('nobody');
  // Blank text runs the pending search at once, so the timer for "nobody" has nothing left to do.
  favorites.SetQuery(' ');
  expect(favorites.Shown).toHaveLength(12);
  jest.advanceTimersByTime(300);
  expect(favorites.Shown).toHaveLength(12);
  jest.useRealTimers();
});
