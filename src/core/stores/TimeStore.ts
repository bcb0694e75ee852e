import dayjs, { type Dayjs } from 'dayjs';
import { action, actionBound, computed, computedStruct, observable, observableRef } from 'mobx';
import { AppBlurHandler, AppFocusHandler } from '@/core/AppStateHandler';

const MinuteMs = 60_000;
const SecondMs = 1_000;

/** By the device's clock: moves only if that is set. */
const startOfDevice = () => Date.now() - performance.now();

/** The current time for everything that shows it. Stands still while the app is out of sight. */
class TimeStoreClass {
  @observableRef accessor now: Dayjs = dayjs();
  @observableRef accessor nowSeconds: Dayjs = this.now;
  /** What the device's clock lacks to the server's, in milliseconds: 0 while they agree. */
  @observable private accessor lag = 0;
  private minuteTimer: ReturnType<typeof setTimeout> | undefined;
  private secondTimer: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    this.Refresh();
    AppFocusHandler.Register(this.Refresh);
    AppBlurHandler.Register(this.Pause);
  }

  /** The time at this moment in milliseconds, for what is compared with the server's times and does not follow the clock. */
  get Present() {
    return Date.now() + this.lag;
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

  /**
   * A device's clock may be minutes off: then the server's counts. Takes an answer's headers, of which a browser may keep
   * some to itself, and when the device's clock said that it was asked for.
   */
  FollowServer(headers: Headers, askedAt: number) {
    const server = Date.parse(headers.get('Date') ?? '');
    // A cache gives an answer out with the date that it was kept with, and tells its age.
    if (Number.isNaN(server) || Number(headers.get('Age'))) return;
    // It has whole seconds, and was written at some time between question and answer.
    const least = server - Date.now();
    const most = server + SecondMs - askedAt;
    const fits = (lag: number) => lag > least - SecondMs && lag < most + SecondMs;
    if (!fits(this.lag)) this.setLag(fits(0) ? 0 : (least + most) / 2);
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
    this.now = dayjs(this.Present);
    this.minuteTimer = setTimeout(() => this.refreshMinutes(), MinuteMs);
  }

  @action private refreshSeconds() {
    this.nowSeconds = dayjs(this.Present);
    const start = startOfDevice();
    this.secondTimer = setTimeout(() => {
      // Somebody has set the device's clock, and most likely right.
      if (this.lag && Math.abs(startOfDevice() - start) > SecondMs) this.setLag(0);
      this.refreshSeconds();
    }, SecondMs);
  }

  @action private setLag(lag: number) {
    this.lag = lag;
    this.now = this.nowSeconds = dayjs(this.Present);
  }
}

export const TimeStore = new TimeStoreClass();
