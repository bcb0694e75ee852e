import dayjs, { type Dayjs } from 'dayjs';
import { action, actionBound, computed, computedStruct, observableRef } from 'mobx';
import { AppBlurHandler, AppFocusHandler } from '@/core/AppStateHandler';

const MinuteMs = 60_000;
const SecondMs = 1_000;

/** The current time for everything that shows it. Stands still while the app is out of sight. */
class TimeStoreClass {
  @observableRef accessor now: Dayjs = dayjs();
  @observableRef accessor nowSeconds: Dayjs = this.now;
  private minuteTimer: ReturnType<typeof setTimeout> | undefined;
  private secondTimer: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    this.Refresh();
    AppFocusHandler.Register(this.Refresh);
    AppBlurHandler.Register(this.Pause);
  }

  /** Changes once a minute. */
  @computed get Now() {
    return this.now;
  }

  /** Changes once a second: for countdowns only. */
  @computed get NowSeconds() {
    return this.nowSeconds;
  }

  @computed get Yesterday() {
    return this.now.subtract(1, 'day');
  }

  @computed get LastWeek() {
    return this.now.subtract(1, 'week');
  }

  @computed get LastMonth() {
    return this.now.subtract(1, 'month');
  }

  @computedStruct get ContextInfo() {
    return { now: this.now.toISOString() };
  }

  /** Some platforms report a focus without a blur before it: the pending timers go first, or two would run. */
  @actionBound Refresh() {
    this.Pause();
    this.refreshSeconds();
    this.refreshMinutes();
  }

  @actionBound Pause() {
    clearTimeout(this.minuteTimer);
    clearTimeout(this.secondTimer);
  }

  @action private refreshMinutes() {
    this.now = dayjs();
    this.minuteTimer = setTimeout(() => this.refreshMinutes(), MinuteMs);
  }

  @action private refreshSeconds() {
    this.nowSeconds = dayjs();
    this.secondTimer = setTimeout(() => this.refreshSeconds(), SecondMs);
  }
}

export const TimeStore = new TimeStoreClass();
