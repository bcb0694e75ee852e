/*
 * Keeps the user's choice of sport, season, filter, facets and serial number cap, and derives from
 * it the query for the feed. Route params or remembered values give the first sport; Configure
 * then checks it against the server's marketplace info and must run before there are season
 * options. After that, SetSport, SetSeason and Change keep the parts consistent, for example by
 * dropping a filter that no longer fits the sport or season.
 */
import { action, actionBound, computed, computedStruct, observable, observableRef, runInAction } from 'mobx';
import type { Id, Season } from '@/api/records/common';
import type { MarketplaceInfo } from '@/api/records/marketplace';
import type { SportTypes } from '@/constants/SharedConstants';
import { HomeStore } from '@/core/stores/HomeStore';
import { ModalStore } from '@/navigation/modals/ModalStore';
import type { ScreenParams } from '@/navigation/ScreenParams';
import type { ListingQuery } from '@/shared/cards/marketplace/CardMarketplace';
import {
  All,
  Clear,
  type CollectionFilter,
  type Facet,
  type FilterChange,
} from '@/shared/cards/viewer/CollectionFilter';
import { idOfOption, isFacet, namedFilter, type SportWords } from '@/shared/cards/viewer/filterMenu';
import { askForRatingBounds } from '@/shared/cards/viewer/filterQuestions';

/**
 * Each facet at All, which stands for no choice. It is shared between instances, so facets are
 * replaced by copies and not changed in place.
 */
const NoFacets: Record<Facet, Id> = { rarity: All, listingType: All, prestige: All, cohort: All };

/** Where the next marketplace of this run begins. */
let lastMarketplaceSport: SportTypes | null = null;

/** Which auctions the user wants to see. No sport means all sports, no season all seasons. */
export class MarketplaceFilters {
  @observable accessor sport: SportTypes | null = null;
  @observable accessor season: Season | null = null;
  @observableRef accessor filter: CollectionFilter | null = null;
  @observableRef accessor facets = NoFacets;
  @observable accessor maxSerialNumber: number | null = null;
  @observableRef private accessor info: MarketplaceInfo | null = null;

  constructor({ sport, season, defaultFilter }: ScreenParams['CardMarketplace'] = {}) {
    runInAction(() => {
      // The route's sport wins, then the one last picked in a marketplace, then the sport of the
      // home store.
      this.sport = sport ?? lastMarketplaceSport ?? HomeStore.Sport;
      this.season = season ?? null;
      this.filter = defaultFilter ?? null;
    });
  }

  @computed get Query() {
    const { sport, season, filter, facets, maxSerialNumber } = this;
    return { sport, season, filter, maxSerialNumber, ...facets } satisfies ListingQuery;
  }

  /** Differs for each other list of auctions. */
  @computed get Key() {
    // JSON leaves out undefined values, so two filters that differ in their label alone give the
    // same key and the list is not rebuilt.
    return JSON.stringify({ ...this.Query, filter: { ...this.filter, label: undefined } });
  }

  /** The type of card is no filter: the server may have chosen it. */
  @computed get HasFilter() {
    const { rarity, listingType, prestige } = this.facets;
    return (
      Boolean(this.filter || this.maxSerialNumber) || [rarity, listingType, prestige].some((id) => id !== All)
    );
  }

  /**
   * Compared by content, so a rebuilt list with the same entries does not redraw its observers. It
   * is empty without a sport or before the info arrives.
   */
  @computedStruct get SeasonOptions(): { id: Season | null; value: Season | null; label: string }[] {
    const { sport, info } = this;
    if (!sport || !info) return [];
    const seasons = (info.sportSeasonMap[sport] ?? []).map((option) => {
      const id = idOfOption(option) ?? null;
      return { id, value: id, label: option.label };
    });
    // Such a sport gets no "All-time" entry: in the tests NHL offers just 2024, while NBA offers
    // "All-time" and 2025.
    if (info.sportsExcludeAll?.includes(sport)) return seasons;
    return [{ id: null, value: null, label: 'All-time' }, ...seasons];
  }

  get Words(): SportWords {
    const { sport, info } = this;
    if (!sport || !info) return {};
    return {
      teamDisplay: info.sportToTeamDisplay?.[sport],
      isTeamBasedCollectingSport: info.teamOnlySports?.includes(sport),
    };
  }

  /**
   * Before the info arrives nothing is excluded, so each sport counts as offered. An arrow
   * function, so that it can be passed on as a prop.
   */
  readonly IsOffered = (sport: SportTypes) => !this.info?.excludedSports?.includes(sport);

  @action Configure(info: MarketplaceInfo) {
    // Set first, because IsOffered and firstSeason below read it.
    this.info = info;
    this.facets = { ...this.facets, cohort: info.defaultCohort ?? All };
    if (this.sport && !this.IsOffered(this.sport)) this.sport = null;
    // Without a sport there is no season either. A season from the route is kept; otherwise the
    // first real one is taken.
    this.season = this.sport && (this.season ?? this.firstSeason);
  }

  @actionBound SetSport(sport: SportTypes | null) {
    lastMarketplaceSport = sport;
    this.sport = sport;
    // A player or team belongs to its sport, so that filter goes. An owned filter carries over to
    // another sport, but not to all sports.
    if (!sport || !this.isOwnedFilter) this.filter = null;
    // Comes after the new sport is set, since the options it picks from depend on the sport.
    this.season = this.firstSeason;
  }

  @actionBound SetSeason({ value }: { value: Season | null }) {
    this.season = value;
    // An owned filter needs a season; others, such as one player, also work across all seasons.
    if (value === null && this.isOwnedFilter) this.filter = null;
  }

  /**
   * The order of the branches matters: facets and the cap have their own way of being cleared, so
   * they come before the general clear, which removes the filter. Two branches wait for an answer
   * from the user, and the state changes that follow the wait run in actions of their own.
   */
  @actionBound async Change(change: FilterChange) {
    const { value } = change;
    const isClear = change.controlValue === Clear;
    if (isFacet(value)) this.facets = { ...this.facets, [value]: isClear ? All : change[value] };
    else if (value === 'maxSerialNumber' && isClear) this.maxSerialNumber = null;
    else if (value === 'maxSerialNumber') await this.askForSerialNumber();
    else if (isClear) this.filter = null;
    else if (value === 'ownedPlayers' || value === 'ownedTeams') this.filter = namedFilter(value, this.Words);
    else this.setFilter(value === 'ratingBounds' ? await askForRatingBounds(this.filter) : change.filter);
  }

  /**
   * Sport and season stay as they are.
   */
  @actionBound Clear() {
    this.filter = null;
    this.facets = NoFacets;
    this.maxSerialNumber = null;
  }

  private get firstSeason() {
    // Skips the "All-time" entry, whose id is null, so a sport opens on a season when it has one.
    return this.SeasonOptions.find(({ id }) => id !== null)?.id ?? null;
  }

  private get isOwnedFilter() {
    return this.filter?.customType === 'ownedPlayers' || this.filter?.customType === 'ownedTeams';
  }

  /**
   * Undefined means no new answer and leaves the filter alone, while null removes it.
   */
  @action private setFilter(filter: CollectionFilter | null | undefined) {
    if (filter !== undefined) this.filter = filter;
  }

  private async askForSerialNumber() {
    // The slider runs from 1 to 100 in steps of 1 and opens at 10, whatever the current cap is.
    const result = await ModalStore.Modals.SingleRange({
      ...{ header: 'Max Serial Number', rangeLabel: null },
      ...{ rangeMin: 1, rangeMax: 100, rangeIncrement: 1, defaultValue: 10 },
    });
    // A dismissed modal keeps the earlier cap; a confirmed null below removes it.
    if (!result.confirmed) return;
    runInAction(() => {
      this.maxSerialNumber = result.rangeValue;
    });
  }
}
