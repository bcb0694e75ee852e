/*
 * Tests how MarketplaceFilters settles its sport and season, when it drops a filter, and how the
 * cap on serial numbers changes. Each case builds new filters and configures them with the same
 * small marketplace, in which every sport has one season.
 */
import type { MarketplaceInfo } from '@/api/records/marketplace';
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { MarketplaceFilters } from './MarketplaceFilters';

const { NBA, NHL, Golf } = SportTypes;
const seasons = (id: number) => [{ id, label: String(id) }];
/**
 * Golf has a season but is excluded, and NHL may not be shown for all seasons at once; NBA has
 * neither limit.
 */
const info: MarketplaceInfo = {
  sportSeasonMap: { [NBA]: seasons(2025), [NHL]: seasons(2024), [Golf]: seasons(2023) },
  ...{ excludedSports: [Golf], sportsExcludeAll: [NHL], teamOnlySports: [], sportToTeamDisplay: {} },
  defaultCohort: 'plays',
};
/**
 * Stands for a filter on one entity, which falls when the sport changes.
 */
const player = {
  value: 'player',
  filter: { entityType: ActivityEntities.Player, entityId: 1, label: 'Ivo' },
} as const;
/**
 * Stands for the owned filters, which need both a sport and a season.
 */
const owned = { value: 'ownedPlayers' } as const;

/**
 * The sport is passed explicitly, so the last sport remembered by the module from an earlier case
 * has no influence.
 */
function filtersOf(sport: SportTypes = NBA) {
  const filters = new MarketplaceFilters({ sport });
  filters.Configure(info);
  return filters;
}

// NBA starts in 2025 although "All-time" comes first in its list. Golf is not offered, so it ends
// with no sport, no season and no options.
test.each([
  [NBA, { sport: NBA, season: 2025 }, ['All-time', '2025']],
  [NHL, { sport: NHL, season: 2024 }, ['2024']],
  [Golf, { sport: null, season: null }, []],
])('a marketplace that begins in %s', (sport, query, labels) => {
  const filters = filtersOf(sport);
  expect(filters.Query).toMatchObject({ ...query, cohort: 'plays' });
  expect([filters.SeasonOptions.map(({ label }) => label), filters.HasFilter]).toEqual([labels, false]);
});

test.each<[string, typeof player | typeof owned, (filters: MarketplaceFilters) => void, boolean]>([
  ['a player, another sport', player, (filters) => filters.SetSport(NHL), false],
  ['a player, all seasons', player, (filters) => filters.SetSeason({ value: null }), true],
  ['owned, another sport', owned, (filters) => filters.SetSport(NHL), true],
  ['owned, all sports', owned, (filters) => filters.SetSport(null), false],
  ['owned, all seasons', owned, (filters) => filters.SetSeason({ value: null }), false],
])('whether the filter stays: %s', async (_name, filter, change, stays) => {
  const filters = filtersOf();
  // Awaited because Change is asynchronous, even where it asks the user nothing.
  await filters.Change(filter);
  change(filters);
  expect(filters.HasFilter).toBe(stays);
});

test('the cap on serial numbers outlasts a dismissal, and goes with "Clear"', async () => {
  const filters = filtersOf();
  const caps = [];
  for (const answer of [
    { confirmed: true, rangeValue: 25 },
    { confirmed: false },
    { confirmed: true, rangeValue: null },
  ]) {
    // Answers the next modal once, so each round gets its own answer.
    jest.spyOn(ModalStore, 'Open').mockResolvedValueOnce(answer);
    await filters.Change({ value: 'maxSerialNumber' });
    caps.push(filters.Query.maxSerialNumber);
  }
  // 25 is set, the dismissal leaves it, and a confirmed null takes it away.
  expect(caps).toEqual([25, 25, null]);
});
