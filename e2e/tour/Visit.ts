import { expect, type Page } from '@playwright/test';
import { isEqual } from 'es-toolkit';
import type { DevSwitch } from '../../backend/dev/DevSwitches';
import type { Backend } from '../../backend/startBackend';
import type { App } from '../support/App';
import { faultsInView } from './faultsInView';
import { misfitsInView } from './misfitsInView';
import { outOfReach } from './outOfReach';
import { isPictured } from './pictures';
import type { Stop } from './stops';

const intervals = [20, 50, 100, 250];
const refuse = { statusCode: 503, message: 'Refused by the tour' };
/** What the answers lack at the end of each visit. The walk tries many more choices. */
const leftOut = { ios: 'values', android: 'all', web: 1 } as const;
/** In a tall window the first page of most lists does not fill the view. The smallest phone's; a browser's at 200 %. */
const windows = {
  ios: { width: 390, height: 1600 },
  android: { width: 320, height: 568 },
  web: { width: 640, height: 360 },
};

type Mood = Pick<DevSwitch, 'refuse' | 'leaveOut'>;

/** The checks of one stop, in an app that stays open from one stop to the next. */
export class Visit {
  private readonly app: App;
  private readonly page: Page;
  private readonly backend: Backend;
  private readonly stop: Stop;

  constructor(app: App, backend: Backend, stop: Stop) {
    this.app = app;
    this.page = app.page;
    this.backend = backend;
    this.stop = stop;
  }

  /** `look` is called in each state that is worth a picture. */
  async make(look: (state: 'loaded' | 'refused') => Promise<unknown>) {
    const { edition } = this.app;
    const usual = this.page.viewportSize();
    // The gallery's samples stand in frames of their own, and most screens scroll as a whole.
    const isUsual =
      isPictured || this.stop.route === 'Gallery' || (edition === 'web' && this.stop.route !== 'Modal');
    const size = isUsual ? null : windows[edition];
    if (size) await this.page.setViewportSize(size);
    await this.open();
    await this.expectLoaded().finally(() => look('loaded'));
    await this.expectNames();
    if (size && edition === 'ios') await this.expectWholeLists();
    if (size && edition === 'android') await this.expectFit();
    if (size && edition === 'web') await this.expectReach();
    if (size && usual) await this.page.setViewportSize(usual);
    const { requests } = this;
    if (requests.length === 0) return;

    await this.open({ refuse });
    await this.expectAtRest().finally(() => look('refused'));
    await this.expectNames();
    if (isPictured) return;
    // What is only sent may fail in silence, and what was kept from the first time is not asked for again.
    const hasLostLoad = this.requests.some((each) => /^(GET|LIVE) /.test(each) && requests.includes(each));
    if (hasLostLoad && !this.stop.bearsRefusal) {
      await this.poll('failedLoads', `says that ${this.requests.join(', ')} failed`).toBeGreaterThan(0);
    }
    const hasFailed = (await this.page.evaluate(faultsInView)).failedLoads > 0;
    if (!this.stop.isFirst && !this.stop.mustBeAnswered) {
      await this.leave();
      if (hasFailed) await this.open({ refuse });
    }
    const terse = { leaveOut: leftOut[this.app.edition] };
    await (hasFailed ? this.askAgain(terse) : this.open(terse));
    await this.expectLoaded();
    if (this.app.edition !== 'android') return;
    await this.open({ leaveOut: 'nulls' });
    await this.expectLoaded();
  }

  private get requests() {
    return [...new Set(this.backend.requests.all.map(({ method, path }) => `${method} ${path}`))];
  }

  private inView() {
    return this.page.evaluate(() => kivo.inView());
  }

  private poll(fault: 'spinners' | 'failedLoads', message: string) {
    return expect.poll(async () => (await this.page.evaluate(faultsInView))[fault], { message, intervals });
  }

  private async open(mood?: Mood) {
    const { app, backend } = this;
    backend.switches.reset();
    await app.openGallery();
    await this.stop.prepare?.(app);
    await app.settle();
    backend.requests.clear();
    this.answerWith(mood);
    await this.stop.open(app, backend.world);
    await app.settle();
    // It may close itself when it is refused.
    if (mood?.refuse && this.stop.bearsRefusal) return;
    await expect
      .poll(() => this.inView(), { message: 'opens', intervals })
      .toBe(this.stop.shows ?? this.stop.route);
  }

  private answerWith(mood?: Mood) {
    const { switches } = this.backend;
    switches.reset();
    if (!mood) return;
    switches.set({ on: '*', ...mood });
    switches.set({ on: 'GET /assets/*', refuse: undefined });
  }

  private async expectAtRest() {
    if (!this.stop.keepsSpinning && (await this.page.evaluate(faultsInView)).spinners > 0) {
      await this.poll('spinners', 'no spinner stays').toBe(0);
      await this.app.settle();
    }
    expect((await this.page.evaluate(faultsInView)).brokenTexts, 'no broken text').toEqual([]);
  }

  /** Many names come with the answers: a terse one may leave them out. */
  private async expectNames() {
    const { nameless } = await this.page.evaluate(faultsInView);
    expect(nameless, 'all that can be pressed has a name').toEqual([]);
  }

  private expectFit() {
    return expect
      .poll(() => this.page.evaluate(misfitsInView), { message: 'all fits the smallest phone', intervals })
      .toEqual({ cut: [], offPage: [], overlapping: [] });
  }

  private expectReach() {
    return expect
      .poll(() => this.page.evaluate(outOfReach), { message: 'a scroll leads to all of it', intervals })
      .toEqual([]);
  }

  private async expectLoaded() {
    this.expectServed();
    await this.expectAtRest();
    this.expectServed();
    expect((await this.page.evaluate(faultsInView)).failedLoads, 'no load fails').toBe(0);
  }

  /** As its view grows, a list asks for the next page if it lacks one: then it had stopped although there was more. */
  private async expectWholeLists() {
    const { requests } = this.backend;
    const before = [...requests.all];
    await this.page.setViewportSize({ ...windows.ios, height: windows.ios.height + 1 });
    await this.app.settle();
    // A poll repeats itself, and a row that has come into view asks for something else.
    const nextPages = requests.all.slice(before.length).filter(({ path, query }) => {
      const earlier = before.filter((each) => each.path === path);
      return earlier.length > 0 && !earlier.some((each) => isEqual(each.query, query));
    });
    expect(
      nextPages.map(({ path }) => path),
      'no list stops before its end',
    ).toEqual([]);
  }

  private expectServed() {
    const refused = this.backend.requests.all
      .filter(({ statusCode = 0 }) => statusCode >= 400 && statusCode !== refuse.statusCode)
      .map(({ statusCode, method, path }) => `${statusCode} ${method} ${path}`);
    expect(refused, 'the backend knows and accepts every request').toEqual([]);
  }

  /** As a person would. An iPhone has no back button: Escape closes there what a swipe would. */
  private async leave() {
    const { app, page } = this;
    const opened = await this.inView();
    if (opened === 'Gallery') return;
    const button = app.button(/^(Back|Close|Cancel)$/).first();
    if (app.edition !== 'ios') await page.evaluate(() => history.back());
    else if (await button.isVisible()) await button.click();
    else await page.keyboard.press('Escape');
    await expect
      .poll(() => this.inView(), { message: 'can be left when refused', intervals })
      .not.toBe(opened);
  }

  private async askAgain(mood: Mood) {
    await this.poll('failedLoads', 'says each time that its load failed').toBeGreaterThan(0);
    this.answerWith(mood);
    const buttons = this.page.locator(
      '[data-testid=load-failed]:not([inert] *, [data-testid=staged] *) [role=button]',
    );
    // Found and pressed in one step: a live connection may come back by itself and take the button away.
    const pressAll = async () => {
      await buttons.evaluateAll((all: HTMLElement[]) => all.map((button) => button.click()));
      await this.app.settle();
      return (await this.page.evaluate(faultsInView)).failedLoads;
    };
    // As long as `settle` may take: a list goes on loading until terse rows, too, fill the view.
    const timeout = 30_000;
    await expect.poll(pressAll, { message: 'loads when it is asked again', intervals, timeout }).toBe(0);
  }
}
