import type { Id } from '@/api/records/common';
import type { ActivityEntities } from '@/constants/SharedConstants';

/** The filters whose meaning the server knows by name. */
export type NamedFilter = 'ownedPlayers' | 'ownedTeams' | 'unowned' | 'untouchable';

/** The dimensions whose options come from the server. They combine with each other and with the filter. */
export type Facet = 'rarity' | 'listingType' | 'prestige' | 'cohort';

export type FilterEntry =
  NamedFilter | Facet | 'player' | 'team' | 'ratingBounds' | 'category' | 'traitTag' | 'maxSerialNumber';

/** What narrows a list of cards. It is of one kind at a time: a choice replaces it whole. */
export interface CollectionFilter {
  entityType?: ActivityEntities;
  entityId?: Id;
  customType?: NamedFilter;
  ratingBounds?: [number, number];
  tagIds?: Id[];
  /** Stands for the filter in the bar. */
  label: string;
}

export interface CardListFilter extends CollectionFilter {
  userId?: Id;
}

/** A choice in the filter menu. A player or a team comes with its `filter`, a facet with the chosen option's id. */
export interface FilterChange extends Partial<Record<Facet, Id>> {
  value: FilterEntry;
  controlValue?: typeof Clear;
  filter?: CollectionFilter;
}

export type OverallView = 'owned' | 'global';

/** The id of the option that restricts nothing. */
export const All = 'all';
export const Clear = 'clear';
