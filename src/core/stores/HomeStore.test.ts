/*
 * Checks how HomeStore orders and filters the sports, steps through them, reads feature bits and
 * picks a live sport on a phone's browser. The first tests share one store, whose lists are
 * emptied after each; the last loads a store of its own.
 */
import { SportFeatures, SportTypes, SupportedSportList } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { HomeStore } from './HomeStore';

jest.mock('@/platform/device/secrets');

const { NBA, NFL, MLB, NHL } = SportTypes;

// Null empties the lists, so that no order or hidden sport reaches the next test. The chosen sport
// is not reset.
afterEach(() => {
  HomeStore.SetAvailableSports(null);
  HomeStore.SetHiddenSports(null);
  AuthStore.SetInfo({ sportPriority: null });
});

// In the second case NHL and MLB get the places 0 and 1, while NBA and NFL share place 2 and keep
// the server's order. In the last, the missing list makes all supported sports the offer.
test.each([
  ["the server's order", { sports: [NBA, NFL, MLB] }, [NBA, NFL, MLB]],
  ["the user's sports first", { sports: [NBA, NFL, MLB, NHL], priority: [NHL, MLB] }, [NHL, MLB, NBA, NFL]],
  [
    'none that are hidden or cannot be shown',
    { sports: [NBA, 'Chess', NFL, MLB], hidden: [NFL] },
    [NBA, MLB],
  ],
  ['all that are known, without a list', { hidden: [SupportedSportList[0]] }, SupportedSportList.slice(1)],
])('sports: %s', (_, { sports, hidden, priority }: Record<string, unknown>, expected) => {
  AuthStore.Login({
    info: { id: 'ann', userName: 'ann', sportPriority: priority as SportTypes[] },
    authInfo: { userId: 'ann', deviceId: 'd', token: 't' },
  });
  // Frozen, so that sorting the server's own list in place would throw. The getter has to sort a
  // copy.
  const fromServer = Object.freeze(sports ?? null) as SportTypes[] | null;
  HomeStore.SetAvailableSports(fromServer);
  HomeStore.SetHiddenSports(hidden as SportTypes[]);
  expect(HomeStore.AvailableSports).toEqual(expected);
});

test('the next sport: round and round, from a hidden one to the first', () => {
  HomeStore.SetAvailableSports([NBA, NFL, MLB]);
  HomeStore.SetHiddenSports([NFL]);
  HomeStore.SetSport(NFL);
  const visited = [HomeStore.Sport];
  for (let presses = 0; presses < 3; presses++) {
    HomeStore.GoToNextSport();
    visited.push(HomeStore.Sport);
  }
  // NFL is hidden, so its index is -1 and the next one 0, which is NBA. After MLB the list ends
  // and NBA comes again.
  expect(visited).toEqual([NFL, NBA, MLB, NBA]);
});

test('a sport of which the server says nothing has every feature; 0 means none', () => {
  // MLB is left out on purpose: no entry means every feature, whereas the 0 of NFL means none.
  HomeStore.SetSportFeatureMap({ NBA: SportFeatures.Squads, NFL: 0 });
  const hasSquads = [NBA, NFL, MLB].map((sport) =>
    HomeStore.GetIsSportFeatureEnabled(sport, SportFeatures.Squads),
  );
  expect(hasSquads).toEqual([true, false, true]);
});

test("a phone's browser starts with the sport that has most live games, once", () => {
  // The store asks for the kind of browser once, when it is created. So the spy has to be in place
  // before a fresh copy of the module is loaded.
  jest.isolateModules(() => {
    jest.spyOn(require('@/core/tools/BrowserTools').BrowserTools, 'GetIsMobile').mockReturnValue(true);
    const { HomeStore: store } = require('./HomeStore') as typeof import('./HomeStore');
    // An empty answer must not use up the single try; the next one still selects NHL with its 5
    // games.
    store.SetLiveGameInfo({});
    store.SetLiveGameInfo({ NBA: 2, NFL: 2, NHL: 5 });
    expect(store.Sport).toBe(NHL);
    // NBA leads now, but the try is spent and the sport stays.
    store.SetLiveGameInfo({ NBA: 9 });
    expect(store.Sport).toBe(NHL);
  });
});
