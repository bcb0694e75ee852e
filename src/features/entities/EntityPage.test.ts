/*
 * Checks which season an entity page shows and when it asks the server again. `open` builds a
 * page, attaches its reactions as a screen would and gives it a first answer; the tests then
 * change the shared stores and count the calls of `request`. The selected season lives in
 * `StatsStore` and outlasts a page, so it is reset after each test.
 */
import { reaction } from 'mobx';
import type { Season } from '@/api/records/common';
import type { UserRecord } from '@/api/records/users';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { ProductStore } from '@/core/stores/ProductStore';
import { StatsStore } from '@/core/stores/StatsStore';
import { EntityPage } from './EntityPage';

jest.mock('@/platform/device/secrets', () => ({ readSecret: async () => null, writeSecret: async () => {} }));

const sport = SportTypes.NBA;
const entityType = ActivityEntities.Player;
/**
 * 2024 is left out on purpose: the tests use it as a season that the player lacks.
 */
const seasonInfo = [
  { id: 'career', label: 'Career', isCareer: true },
  ...[2026, 2025, 2023].map((id) => ({ id, label: String(id) })),
];
const retired = { seasonInfo, currentSeason: 2026, defaultSeason: 2025 };
const select = (season: Season) => StatsStore.SetSelectedHistoricalSeasonForSport(sport, season);

const stops: (() => void)[] = [];
const request = jest.fn();

/**
 * The reactions start before `take`, so a request caused by the first answer would be counted.
 * MobX does not run a reaction's effect for the value it starts with, so opening alone asks
 * nothing.
 */
function open(answer: Parameters<EntityPage['take']>[1], season?: Season) {
  const page = new EntityPage({ entityType, entityId: '7', sport, season });
  for (const { func, action } of page.reactions(request))
    stops.push(reaction<unknown>(func, action as never));
  page.take({ id: 7, sport }, answer);
  return page;
}

// `splice` empties the array as it hands the stops over, so none is called again after the next
// test.
afterEach(() => {
  for (const stop of stops.splice(0)) stop();
  StatsStore.ResetHistoricalSeasonSports();
  request.mockClear();
});

test.each([
  ['nothing is selected', undefined, undefined, 2025],
  ['the current season is selected', 2026, undefined, 2025],
  ['the player lacks the selected one', 2024, undefined, 2025],
  ['the player has the selected one', '2023', undefined, 2023],
  ['the route names one', 2023, 2026, 2026],
])(
  'when %s, the page opens on the right season with one request, and chooses none',
  (_, selected, routed, shown) => {
    // The default 2025 replaces no season, the current 2026 and the missing 2024. The text '2023'
    // is offered and not current, so it stays, and is shown as the number of its option. A routed
    // 2026 stays although it is current.
    if (selected) select(selected);
    expect(open(retired, routed).selectedSeason).toBe(shown);
    expect(request).not.toHaveBeenCalled();
    expect(StatsStore.GetSelectedHistoricalSeasonForSport(sport)).toBe(selected ?? null);
  },
);

test('a picked season holds against the default of the next answer', () => {
  const page = open(retired);
  // Changes the store, and the reaction then sets the season and makes the one request. The second
  // `take` is not the first answer, so its default is passed over.
  page.chooseSeason({ value: 2026 });
  page.take({ id: 7, sport }, retired);
  expect(page.season).toBe(2026);
  expect(request).toHaveBeenCalledTimes(1);
});

test('a page follows the season picked on another, unless it shows that already or lacks it', () => {
  const page = open({ seasonInfo });
  // With no season set, the page shows the first option that is not the career, 2026. The text
  // '2026' therefore changes nothing, and 2024 is not offered; 2023 passes both checks.
  select('2026');
  select(2024);
  expect([page.season, request.mock.calls.length]).toEqual([null, 0]);
  select(2023);
  expect([page.season, request.mock.calls.length]).toEqual([2023, 1]);
});

test("a route's season gives way only to one picked on its own page", () => {
  const page = open({ seasonInfo }, 2025);
  select(2023);
  expect(page.season).toBe(2025);
  // The store already holds 2023. What changes is that the route's season is dropped, which
  // uncovers it and sets off the one request.
  page.chooseSeason({ value: 2023 });
  expect([page.season, request.mock.calls.length]).toEqual([2023, 1]);
});

test.each([
  [{}, 2],
  [{ entityId: 8 }, 0],
  [{ entityType: ActivityEntities.Team }, 0],
  [{ sport: SportTypes.NFL }, 0],
])('changed notifications that differ by %j make %i of two open pages ask again', (difference, requests) => {
  // Both pages must read the same notice, so it is cleared in a microtask, after each has reacted.
  // The id '7' matches the page's number 7.
  open({ seasonInfo });
  open({ seasonInfo });
  ProductStore.SetUpdateNotifications({ sport, entityType, entityId: '7', ...difference });
  expect(request).toHaveBeenCalledTimes(requests);
});

test('a pass that the user gets or sells makes the page of its player ask again, and no other', async () => {
  await AuthStore.Login({
    info: { id: '1' } as UserRecord,
    authInfo: { userId: '1', token: 't', deviceId: 'd' },
  });
  open({ seasonInfo });
  const pass = { id: 1, sport, entityType, entityId: '7' };
  // The calls add up over the four steps. The page watches how many passes its player has: another
  // player's leaves 0, a gain makes one request, a nickname keeps the count, and a sale makes the
  // second.
  const asked = [[{ ...pass, entityId: 8 }], [pass], [{ ...pass, nickname: 'Comet' }], []].map((passes) => {
    AuthStore.SetInfo({ passes });
    return request.mock.calls.length;
  });
  expect(asked).toEqual([0, 1, 1, 2]);
});
