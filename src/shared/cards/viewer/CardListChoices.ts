import { action, actionBound, observable, observableRef, runInAction } from 'mobx';
import type { CollectionCardInfo } from '@/api/records/cards';
import type { Id } from '@/api/records/common';
import type { SportTypes } from '@/constants/SharedConstants';
import {
  All,
  type CardListFilter,
  Clear,
  type FilterChange,
  type FilterEntry,
  type OverallView,
} from './CollectionFilter';
import { idOfOption, namedFilter } from './filterMenu';
import { askForOption, askForRatingBounds, askForTraits } from './filterQuestions';

/** What a viewer starts with. */
export interface CardListDefaults {
  /** Whose cards. */
  userId: Id;
  sport: SportTypes;
  /** If given, "Clear filters" leaves the category alone; likewise `rarity`. */
  collectingCategoryId?: Id | null;
  rarity?: Id | null;
  /** In place of the filter last chosen for the person's cards of the sport. */
  defaultFilter?: CardListFilter | null;
  defaultOverallView?: OverallView;
  /** Fixes the view to "owned". */
  disableOverallViewChange?: boolean;
}

/** By person and sport. Shared by all viewers, for as long as the app runs. */
const lastFilters = new Map<string, CardListFilter | null>();

const keyOf = ({ userId, sport }: CardListDefaults) => `${userId} ${sport}`;

/** How a viewer's cards are sorted and narrowed, and the options that the server offers for it. */
export class CardListChoices {
  @observableRef accessor info: CollectionCardInfo | undefined;
  @observable accessor view: Id | undefined;
  @observable accessor overallView: OverallView = 'owned';
  @observable accessor collectingCategoryId: Id = All;
  @observable accessor rarity: Id = All;
  @observableRef accessor filter: CardListFilter | null = null;

  private readonly defaults: CardListDefaults;

  constructor(defaults: CardListDefaults) {
    this.defaults = defaults;
    runInAction(() => {
      this.overallView = defaults.disableOverallViewChange
        ? 'owned'
        : (defaults.defaultOverallView ?? 'owned');
      this.collectingCategoryId = defaults.collectingCategoryId ?? All;
      this.rarity = defaults.rarity ?? All;
      this.filter = defaults.defaultFilter ?? lastFilters.get(keyOf(defaults)) ?? null;
    });
  }

  @action SetInfo(info: CollectionCardInfo) {
    this.info = info;
    this.view ??= idOfOption(info.viewOptions?.[0]);
  }

  @actionBound SetView({ value }: { value: Id }) {
    this.view = value;
  }

  @action SetOverallView(overallView: OverallView) {
    this.overallView = overallView;
  }

  @actionBound async ChangeFilter({ value, controlValue, filter, rarity }: FilterChange) {
    if (controlValue === Clear) return this.clear(value);
    const words = this.info ?? {};
    switch (value) {
      case 'player':
      case 'team':
        return this.keep({ filter });
      case 'ownedPlayers':
      case 'ownedTeams':
      case 'unowned':
        return this.keep({ filter: namedFilter(value, words) });
      case 'ratingBounds':
        return this.keep({ filter: await askForRatingBounds(this.filter) });
      case 'category':
        return this.keep({
          category: await askForOption(this.info?.categoryOptions, this.collectingCategoryId),
        });
      // These are not remembered: most viewers do not offer them.
      case 'untouchable':
        return this.set({ filter: namedFilter(value, words) });
      case 'traitTag':
        return this.set({ filter: await askForTraits(this.defaults.sport) });
      case 'rarity':
        return this.set({ rarity });
    }
  }

  @actionBound ClearFilters() {
    if (this.defaults.collectingCategoryId == null) this.clear('category');
    if (this.defaults.rarity == null) this.clear('rarity');
    this.keep({ filter: null });
  }

  private clear(entry: FilterEntry) {
    if (entry === 'category' || entry === 'rarity') this.set({ [entry]: All });
    else this.keep({ filter: null });
  }

  private keep(change: Change) {
    this.set(change);
    lastFilters.set(keyOf(this.defaults), this.filter);
  }

  @action private set({
    filter = this.filter,
    category = this.collectingCategoryId,
    rarity = this.rarity,
  }: Change) {
    this.filter = filter;
    this.collectingCategoryId = category;
    this.rarity = rarity;
  }
}

/** What is undefined stays as it is. */
interface Change {
  filter?: CardListFilter | null;
  category?: Id;
  rarity?: Id;
}
