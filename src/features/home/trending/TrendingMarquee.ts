import { action, observableRef } from 'mobx';
import type { TrendingActivity } from '@/api/records/home';
import { isSpoiler } from '@/navigation/links/isSpoiler';

export const trendingKeyOf = ({ sport, entityType, entityData }: TrendingActivity) =>
  [sport, entityType, entityData.entityId].join('-');

export const withoutSpoilers = (activities: readonly TrendingActivity[]) =>
  activities.filter(({ entityData }) => !isSpoiler(entityData.path));

/** Which activity is on show, and which comes next. Without a next one the marquee stands still. */
export class TrendingMarquee {
  @observableRef accessor currentItem: TrendingActivity | null = null;
  @observableRef accessor nextItem: TrendingActivity | null = null;
  private activities: readonly TrendingActivity[] = [];

  @action Reset(activities: readonly TrendingActivity[]) {
    this.activities = withoutSpoilers(activities);
    this.show(this.activities[0] ?? null);
  }

  /** What is on show stays for its time, also if it has dropped out of the list. */
  @action Update(activities: readonly TrendingActivity[]) {
    const shown = this.currentItem;
    const told = withoutSpoilers(activities);
    if (!shown || told.length === 0) return this.Reset(told);
    this.activities = told;
    this.show(told[this.indexOf(shown)] ?? shown);
  }

  @action Advance() {
    if (this.nextItem) this.show(this.nextItem);
  }

  private show(item: TrendingActivity | null) {
    this.currentItem = item;
    const after = item ? this.indexOf(item) + 1 : 0;
    const inTurn = [...this.activities.slice(after), ...this.activities.slice(0, after)];
    this.nextItem = (item && inTurn.find((other) => trendingKeyOf(other) !== trendingKeyOf(item))) ?? null;
  }

  private indexOf(item: TrendingActivity) {
    return this.activities.map(trendingKeyOf).indexOf(trendingKeyOf(item));
  }
}
