/*
 * Holds the activity entries on the client and derives from them the filters, the visible rows and
 * whether more can be shown. Take replaces the entries, while the Select, Set and Show methods
 * change just the view of them. Nothing is requested here: showing more uncovers entries already
 * held.
 */
import { action, actionBound, computed, observable, observableRef } from 'mobx';
import type { FmvActivity, FmvActivityItem } from '@/api/records/marketplace';

const PageSize = 10;
const MaxShown = 100;

/** The entries of the market data's last block, and which of them are shown. */
export class RecentActivity {
  @observableRef accessor filterOptions: NonNullable<FmvActivity['filterOptions']> = [];
  @observable accessor selectedFilter = 'sold';
  @observable accessor mineOnly = false;
  @observableRef private accessor items: readonly FmvActivityItem[] = [];
  @observable private accessor visibleCount = PageSize;

  constructor(first: FmvActivity) {
    this.Take(first);
  }

  @computed get Filters() {
    return this.filterOptions.map(({ key, label }) => ({
      value: key,
      label,
      isDisabled: !this.items.some(({ listingStatus }) => listingStatus === key),
    }));
  }

  /**
   * Limits the matching entries to those uncovered so far; slice copes with a count beyond the
   * end.
   */
  @computed get Rows() {
    return this.matching.slice(0, this.visibleCount);
  }

  /**
   * With 25 matches the count goes 10, 20, 30 and then this is false; with 250 it stops at 100.
   */
  @computed get HasMore() {
    return this.visibleCount < Math.min(this.matching.length, MaxShown);
  }

  @computed private get matching() {
    return this.items.filter(
      (item) => item.listingStatus === this.selectedFilter && (!this.mineOnly || item.mineAccentColor),
    );
  }

  /** A filter that is left without entries gives way to the first that has some. */
  @action Take({ items, filterOptions }: FmvActivity) {
    this.items = items ?? [];
    this.filterOptions = filterOptions ?? this.filterOptions;
    // Filters is computed from the two fields just set, so they must be assigned first. It ignores
    // mineOnly, so a usable filter may still show no rows.
    const usable = this.Filters.filter(({ isDisabled }) => !isDisabled).map(({ value }) => value);
    this.SelectFilter(
      usable.includes(this.selectedFilter) ? this.selectedFilter : (usable[0] ?? this.selectedFilter),
    );
  }

  /**
   * Each change of filter starts again at the first ten rows.
   */
  @actionBound SelectFilter(key: string) {
    this.selectedFilter = key;
    this.visibleCount = PageSize;
  }

  @action SetMineOnly(mineOnly: boolean) {
    this.mineOnly = mineOnly;
    this.visibleCount = PageSize;
  }

  @actionBound ShowMore() {
    this.visibleCount = Math.min(this.visibleCount + PageSize, MaxShown);
  }
}
