/*
 * Derives from a list's filter state what its controls show: the menu entries, the options and
 * selection of a selector, and a short text naming the active filters. Apart from the login state,
 * read from `AuthStore`, the results depend on the arguments alone. The facets run through one
 * table, whose keys decide what counts as a facet, in which order facets appear, and which option
 * and value fields of the menu are read.
 */
import { compact } from 'es-toolkit';
import type { TeamWords } from '@/api/records/cards';
import type { Id, OptionRecord } from '@/api/records/common';
import { ActivityEntities, type SportTypes } from '@/constants/SharedConstants';
import { AuthStore } from '@/core/accounts/AuthStore';
import { isSameId } from '@/core/tools/isSameId';
import type { MenuOption } from '@/ui/menus/MenuOption';
import {
  All,
  Clear,
  type CollectionFilter,
  type Facet,
  type FilterEntry,
  type NamedFilter,
} from './CollectionFilter';

export type Options = readonly OptionRecord[] | null;

export interface SportWords {
  /** The sport collects teams, not players. */
  isTeamBasedCollectingSport?: boolean;
  /**
   * Missing or empty words fall back to "teams" and "Team".
   */
  teamDisplay?: TeamWords | null;
}

/** What a list may be filtered by, and what it is filtered by. A facet is offered if its options are given. */
export interface FilterMenu
  extends SportWords,
    Partial<Record<Facet, Id | null>>,
    Partial<Record<`${Facet}Options`, Options>> {
  /** Without it there is no filter by player or team. */
  sport?: SportTypes | null;
  /**
   * A single slot: player, team, named filter, rating range and traits are all looked for in it.
   * Facets, category and serial number have fields of their own and add to it.
   */
  filter?: CollectionFilter | null;
  /**
   * Offered as a filter entry only from two options up, as a single one leaves nothing to choose.
   */
  categoryOptions?: Options;
  collectingCategoryId?: Id | null;
  /**
   * Null and 0 both mean no limit.
   */
  maxSerialNumber?: number | null;
  extraOptions?: { untouchable?: boolean; showTraitFilter?: boolean; showMaxSerialNumber?: boolean };
  /** Leaves out the unowned entry too. */
  hideOwnedOptions?: boolean;
  hideUnownedOptions?: boolean;
  hideRatingBounds?: boolean;
}

/**
 * The `Record` type makes the compiler ask for a label when a facet is added. The order of the
 * keys is the order in the menu and in the label.
 */
const FacetLabels: Record<Facet, string> = {
  rarity: 'Rarity',
  listingType: 'Listing type',
  prestige: 'Prestige',
  cohort: 'Type',
};
const Facets = Object.keys(FacetLabels) as Facet[];

export const isFacet = (entry: FilterEntry): entry is Facet => entry in FacetLabels;

/**
 * With `??` an id of 0 is kept; `value` is read only when `id` is null or undefined.
 */
export const idOfOption = (option?: OptionRecord) => option?.id ?? option?.value;

/** The server's options and the chosen one, as a `Selector` or a menu takes them. An id may come as number or text. */
export function choicesOf(records: Options | undefined, chosenId?: Id | null) {
  const options = (records ?? []).map((record) => ({ label: record.label, id: idOfOption(record) ?? '' }));
  // The selection is returned in the option's own form: a chosen "3" against an option with id 3
  // gives 3. If nothing matches it is undefined.
  return { options, selectedValue: options.find(({ id }) => isSameId(id, chosenId))?.id };
}

/**
 * The label is stored with the filter, and `filterLabelOf` later shows it as it stands. With the
 * plural "fighters" in a team-based sport, `unowned` reads "Unowned fighters"; with no words given
 * it reads "Unowned players/teams".
 */
export function namedFilter(customType: NamedFilter, words: SportWords): CollectionFilter {
  const teams = words.teamDisplay?.plural || 'teams';
  const labels = {
    ownedPlayers: 'Owned players',
    ownedTeams: `Owned ${teams}`,
    unowned: words.isTeamBasedCollectingSport ? `Unowned ${teams}` : `Unowned players/${teams}`,
    untouchable: 'Untouchable',
  };
  return { customType, label: labels[customType] };
}

export function filterOptionsOf(menu: FilterMenu): MenuOption<FilterEntry>[] {
  const { sport, filter, extraOptions = {}, categoryOptions } = menu;
  const hasPlayers = !menu.isTeamBasedCollectingSport;
  // Guards the unowned entry as well, so a guest sees none of the three.
  const offersOwned = AuthStore.LoggedIn && !menu.hideOwnedOptions;

  // An active entry carries `Clear` as its control value, the same constant the bar's handler
  // compares with to tell clearing from choosing.
  const entry = (id: FilterEntry, label: string, isActive: unknown): MenuOption<FilterEntry> => ({
    id,
    label,
    controlParams: isActive ? { label: 'Clear', controlValue: Clear } : undefined,
  });
  const named = (id: NamedFilter) => entry(id, namedFilter(id, menu).label, filter?.customType === id);

  // Each condition that fails leaves a falsy value in the array, and `compact` drops it. The order
  // here is the order of the menu.
  return compact([
    sport && hasPlayers && entry('player', 'Player', filter?.entityType === ActivityEntities.Player),
    sport &&
      entry('team', menu.teamDisplay?.capitalized || 'Team', filter?.entityType === ActivityEntities.Team),
    offersOwned && hasPlayers && named('ownedPlayers'),
    offersOwned && named('ownedTeams'),
    offersOwned && !menu.hideUnownedOptions && named('unowned'),
    !menu.hideRatingBounds && entry('ratingBounds', 'Rating range', filter?.ratingBounds),
    ...Facets.map(
      (facet) => menu[`${facet}Options`] && entry(facet, FacetLabels[facet], menu[facet] !== All),
    ),
    (categoryOptions?.length ?? 0) > 1 && entry('category', 'Category', menu.collectingCategoryId !== All),
    extraOptions.untouchable && named('untouchable'),
    extraOptions.showTraitFilter && entry('traitTag', 'Trait', filter?.tagIds),
    extraOptions.showMaxSerialNumber && entry('maxSerialNumber', 'Max serial number', menu.maxSerialNumber),
  ]);
}

/**
 * `All` is skipped although its option has a label; otherwise an unfiltered facet would add "All"
 * beside the real filters.
 */
const labelIn = (options: Options | undefined, id?: Id | null) =>
  id == null || id === All ? undefined : options?.find((option) => isSameId(idOfOption(option), id))?.label;

export function filterLabelOf(menu: FilterMenu): string {
  const labels = compact([
    menu.filter?.label,
    labelIn(menu.categoryOptions, menu.collectingCategoryId),
    ...Facets.map((facet) => labelIn(menu[`${facet}Options`], menu[facet])),
    menu.maxSerialNumber ? `Max #${menu.maxSerialNumber}` : null,
  ]);
  // With no label left the join gives an empty string, which `||` turns into "All". A player, a
  // rarity and a limit of 10 give "Ada Moss, Rare, Max #10".
  return labels.join(', ') || 'All';
}
