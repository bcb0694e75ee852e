import { uniq } from 'es-toolkit';
import { action, actionBound, computed, observable, observableRef } from 'mobx';
import type { Day } from '@/api/records/common';
import type { GameDay } from '@/api/records/games';
import type { PreparedContent } from '@/shared/contentDisplay/ContentDisplayTools';

const KeptDays = 10;

/** The days of one sport: which there are, which is chosen, and the content of those last looked at. */
export class HomeDays {
  @observableRef accessor days: readonly GameDay[] = [];
  @observable accessor selectedDay: Day | null = null;
  @observable accessor latestDay: Day | null = null;
  @observable accessor latestWeek: string | null = null;

  /** Of a chosen day that the strip may not hold. */
  @observableRef private accessor customSelectedDayInfo: GameDay | null = null;
  private readonly dayContent = observable.map<Day | null, PreparedContent>([], { deep: false });
  private readonly failedDays = observable.set<Day | null>();
  private latestAccessedDays: (Day | null)[] = [];

  @computed get selectedDayContent() {
    return this.dayContent.get(this.selectedDay);
  }

  @computed get selectedDayInfo() {
    return [this.customSelectedDayInfo, ...this.days].find((info) => info?.day === this.selectedDay);
  }

  @computed get hasSelectedDayFailed() {
    return this.failedDays.has(this.selectedDay);
  }

  @action SetDays(days: readonly GameDay[]) {
    if (days.length >= this.days.length) this.days = days;
  }

  /** A new sports day does not take the person away from the one that they look at. */
  @action SetLatest(day: Day, week?: string | null) {
    this.selectedDay ??= day;
    this.latestDay = day;
    this.latestWeek = week ?? null;
  }

  @actionBound Select(day: Day, info?: GameDay) {
    this.selectedDay = day;
    this.customSelectedDayInfo = info ?? null;
  }

  @action Store(day: Day, content: PreparedContent) {
    this.dayContent.set(day, content);
    this.failedDays.delete(day);
    this.latestAccessedDays = uniq([day, ...this.latestAccessedDays]).slice(0, KeptDays);
    // The day in view stays too: a finger that scrolls the strip fetches each day that it lands on.
    const kept = [this.latestDay, this.selectedDay, ...this.latestAccessedDays];
    for (const held of [...this.dayContent.keys()]) if (!kept.includes(held)) this.dayContent.delete(held);
  }

  @action SetFailed(day: Day, hasFailed: boolean) {
    if (hasFailed) this.failedDays.add(day);
    else this.failedDays.delete(day);
  }
}
