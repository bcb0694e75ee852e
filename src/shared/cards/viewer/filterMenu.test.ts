/*
 * Checks the wording and order of the filter menu and of its label by comparing each result as one
 * joined string, so a missing, extra or moved entry fails the case. An entry that carries a clear
 * control is written with × after its label.
 */
import { ActivityEntities, SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { type FilterMenu, filterLabelOf, filterOptionsOf } from './filterMenu';

const sport = SportTypes.NBA;
/**
 * One id is text and the other a number, as they may come mixed. The rarity "3" below has to find
 * the id 3.
 */
const options = [
  { id: 'all', label: 'All' },
  { id: 3, label: 'Rare' },
];
const player = { entityType: ActivityEntities.Player, entityId: 7, label: 'Ada Moss' };
/**
 * Spread into a menu, this removes both player entries and renames the team ones.
 */
const fighters = {
  isTeamBasedCollectingSport: true,
  teamDisplay: { plural: 'fighters', capitalized: 'Fighter' },
};
/**
 * Cohort and category stand at "all", so their rows get no ×, while rarity "3" does.
 */
const everything: FilterMenu = {
  ...{ sport, filter: player, hideOwnedOptions: true, hideRatingBounds: true, maxSerialNumber: 10 },
  ...{ rarityOptions: options, rarity: '3', cohortOptions: options, cohort: 'all', prestigeOptions: options },
  ...{ categoryOptions: options, collectingCategoryId: 'all' },
  extraOptions: { untouchable: true, showTraitFilter: true, showMaxSerialNumber: true },
};

it.each<[string, boolean, FilterMenu, string]>([
  [
    'a member',
    true,
    { sport },
    'Player, Team, Owned players, Owned teams, Unowned players/teams, Rating range',
  ],
  ['a guest', false, { sport, categoryOptions: [options[0]] }, 'Player, Team, Rating range'],
  [
    'a sport of fighters',
    true,
    { sport, ...fighters },
    'Fighter, Owned fighters, Unowned fighters, Rating range',
  ],
  ['no sport', true, { hideUnownedOptions: true }, 'Owned players, Owned teams, Rating range'],
  [
    'all that can be',
    true,
    everything,
    'Player ×, Team, Rarity ×, Prestige ×, Type, Category, Untouchable, Trait, Max serial number ×',
  ],
])('offers the filters for %s, with "Clear" on the active ones', (_name, isLoggedIn, menu, expected) => {
  // Set anew for each case, as the owned and unowned entries depend on it.
  jest.spyOn(AuthStore, 'LoggedIn', 'get').mockReturnValue(isLoggedIn);
  const rows = filterOptionsOf(menu).map(({ label, controlParams }) =>
    controlParams ? `${label} ×` : label,
  );
  expect(rows.join(', ')).toBe(expected);
});

// A limit of 0 and an id that no option has, here 9, both name nothing.
it.each<[FilterMenu, string]>([
  [{ rarityOptions: options, rarity: 'all', maxSerialNumber: 0 }, 'All'],
  [{ rarityOptions: options, rarity: 9 }, 'All'],
  [everything, 'Ada Moss, Rare, Max #10'],
])('names what is filtered by: %#', (menu, label) => expect(filterLabelOf(menu)).toBe(label));
