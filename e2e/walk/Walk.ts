import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { Random } from '../../backend/Random';
import type { Edition } from '../../src/constants/Editions';
import { ServerHeaders } from '../../src/constants/SharedConstants';
import { TabOfScreen } from '../../src/navigation/ScreenNames';
import { App } from '../support/App';
import { watchErrors } from '../support/watchErrors';
import { faultsInView } from '../tour/faultsInView';
import { type Stop, stops } from '../tour/stops';
import { explainWarnings } from './explainWarnings';
import { HeldScreen } from './HeldScreen';
import type { MoodyBackend } from './MoodyBackend';
import { scrollToEnd } from './scrollToEnd';
import { targetsInView } from './targetsInView';
import { unrestInView } from './unrestInView';
import { watchTokens } from './watchTokens';

/** The second is active when a leg begins, unless the stop is another's: most of the tour's stops are hers. */
const People = ['theo', 'mara'];
const ChanceOfGuest = 0.1;
const StepsPerLeg = 12;
/** Less than a slow answer takes, so that the walk overtakes those. */
const PatienceMs = 600;
/** Half of them are backs. A pack that is being opened takes a press for each of its cards. */
const TriesToLeave = 20;
const HoldMs = 700;

/** How long a healthy backend may leave a spinner or an empty screen, and a toast may stay. */
const HealthyMs = 15_000;

const stepWeights = {
  press: 68,
  hold: 4,
  swipe: 10,
  scrollToEnd: 3,
  back: 7,
  switchAccount: 3,
  changeMood: 7,
};
const moodWeights = {
  slow: 4,
  refusing: 3,
  'cut off': 3,
  'losing its answers': 2,
  terse: 2,
  restarted: 1,
};
const swipes = [{ y: -400 }, { y: -400 }, { y: 300 }, { x: -250 }, { x: 250 }];
const texts = ['1', '25', '0', '-3', '99999999999', '1.5', 'the', '@theo ', ' ', '<b>%_\\ 🏀'];
/** Breaks the screen on purpose. */
const forbidden = /^TriggerError$/;
const sending = /^(Send|Post|Reply|Search|Submit)$/i;
const waysOut = /^(Back|Close|Close menu|Cancel|Done|Discard|Leave|OK|Continue)$/i;
/** The ways on from what is only left at its end, such as an opened pack or the welcome. */
const waysThrough = /^(Next|Get started)$/;
const consent = /^Yes$/;
/** Loads the page anew. */
const restart = /^Restart$/;

/** Legs of random steps, each from one of the tour's stops and back to a first screen. */
export class Walk {
  readonly findings = new Set<string>();
  private readonly page: Page;
  private readonly backend: MoodyBackend;
  private readonly edition: Edition;
  private readonly seed: number;
  private readonly folder: string;
  private readonly errors: string[];
  private random: Random;
  private trail: string[] = [];
  private steps = 0;
  private legs = 0;
  private brokenOff = 0;
  private compared = 0;
  private held: HeldScreen | null = null;

  constructor(page: Page, backend: MoodyBackend, edition: Edition, seed: number, folder: string) {
    this.page = page;
    this.backend = backend;
    this.edition = edition;
    this.seed = seed;
    this.folder = folder;
    this.random = new Random(seed);
    this.errors = watchErrors(page.context(), { withWarnings: true });
  }

  private get app() {
    return new App(this.page, this.backend.current, this.edition);
  }

  get summary() {
    const { seed, steps, legs, brokenOff, compared, findings } = this;
    return `Seed ${seed}: ${steps} steps in ${legs} legs (${brokenOff} broken off, ${compared} compared), ${findings.size} findings`;
  }

  /** Of as many tabs as share a seed, each takes its turn of the legs. */
  async go({ steps, until, tab, tabs }: { steps: number; until: number; tab: number; tabs: number }) {
    const { page } = this;
    page.on('popup', (popup) => popup.close());
    page.on('filechooser', (chooser) => chooser.setFiles('assets/icon.png').catch(() => {}));
    await page.addInitScript(explainWarnings);
    await page.addInitScript(watchTokens, ServerHeaders.KivoAuthInfo);
    await this.app.start({ user: null, path: '/_gallery' });
    await this.awaitApp();
    const starts = this.random.shuffled(
      stops.filter(({ route, notIn }) => route !== 'Gallery' && !notIn?.[this.edition]),
    );
    while (this.steps < steps && Date.now() < until) {
      const leg = this.legs++ * tabs + tab;
      const stop = starts[(leg - 1) % starts.length];
      // What one leg met does not change the dice of the next.
      this.random = new Random(this.seed * 100_000 + leg);
      this.trail = [`leg ${leg}, from the ${stop.title}`];
      await this.walkLeg(stop).catch((error) => this.breakOff(error));
      if (this.legs % 25 === 0) console.log(this.summary);
    }
    if (this.brokenOff > this.legs / 2) await this.report('Most legs were broken off');
  }

  /** A press may lead off the page, and a stop may need what an earlier leg has sold. */
  private async breakOff(error: Error) {
    this.brokenOff++;
    console.log(
      `Seed ${this.seed}: broken off: ${error.message.split('\n')[0]}\n  ${this.trail.join('\n  ')}`,
    );
    await this.backend.become('restarted');
    await this.page.goto(`/_gallery?as=${this.edition}`);
    await this.awaitApp();
  }

  private async awaitApp() {
    await this.page.waitForFunction(() => 'kivo' in globalThis);
    await this.page.evaluate(() => kivo.skipMotion());
  }

  private async walkLeg(stop: Stop) {
    const { app } = this;
    await app.openGallery();
    const { user = this.random.chance(ChanceOfGuest) ? null : 'mara' } = stop;
    if (user) await this.signIn(People.find((name) => name !== user) as string, user);
    else await this.logOut();
    await app.openGallery();
    await stop.prepare?.(app);
    await stop.open(app, this.backend.current.world);
    await this.look(5000);
    await this.holdStill(stop);

    for (let step = 0; step < StepsPerLeg && (await this.inView()) !== 'Gallery'; step++) {
      await this[this.random.weighted(stepWeights)]();
      this.steps++;
      await this.look();
    }
    if (this.random.chance(0.5)) await this.recover();
    // In whatever mood the backend is: no way out may depend on it.
    if (!stop.mustBeAnswered) await this.leave();
    await this.backend.become('well');
    this.backend.current.goOn();
  }

  /** In half of the legs the world stands still: only what the walk does can change the first screen. */
  private async holdStill(stop: Stop) {
    const { current } = this.backend;
    const isHeld = stop.route !== 'Modal' && this.random.chance(0.5);
    this.held = isHeld ? new HeldScreen(stop, await this.keyInView(), current) : null;
    if (isHeld) current.standStill();
  }

  /** The last of them becomes the active one. */
  private async signIn(...names: string[]) {
    const { accounts } = this.backend.current.world;
    const signedIn = await this.page.evaluate(() => kivo.userIds());
    for (const name of names) {
      const id = signedIn.find((id) => id === accounts.find(name)?.user.id);
      if (id && accounts.devicesOf(id).length > 0)
        await this.page.evaluate((id) => kivo.switchAccount(id), id);
      else await this.app.signIn(name);
    }
  }

  private async logOut() {
    await this.note('as a guest');
    await this.page.evaluate(() => {
      while (kivo.userIds().length > 0) kivo.logOut();
    });
  }

  private inView() {
    return this.page.evaluate(() => kivo.inView() ?? '');
  }

  private keyInView() {
    return this.page.evaluate(() => kivo.keyInView());
  }

  private async isAtFirstScreen() {
    const name = await this.inView();
    return name === 'Gallery' || name in TabOfScreen;
  }

  private async note(step: string) {
    this.trail.push(`${await this.inView()}: ${step}`);
  }

  private async press(only = /(?:)/) {
    const targets = (await this.page.evaluate(targetsInView)).filter(
      ({ name }) => only.test(name) && !forbidden.test(name),
    );
    // Most legs would end early if the ways out were pressed as often as the rest.
    const onward = targets.filter(({ name }) => !waysOut.test(name));
    const target = this.random.pick(onward.length > 0 && this.random.chance(0.8) ? onward : targets);
    if (!target) return this.note('nothing to press');
    await this.note(`press "${target.name}" at ${target.x}, ${target.y}`);
    const loaded = restart.test(target.name) ? this.page.waitForEvent('load') : null;
    await this.page.touchscreen.tap(target.x, target.y);
    await loaded;
    if (loaded) await this.awaitApp();
    if (target.isField) await this.type();
  }

  private async type() {
    const text = this.random.pick(texts);
    await this.note(`type "${text}"`);
    // It need not be sent yet.
    if ((await this.keyInView()) === this.held?.key) this.held = null;
    await this.page.keyboard.insertText(text);
    if (this.random.chance(0.5)) return;
    await this.page.waitForTimeout(100);
    const [send] = (await this.page.evaluate(targetsInView)).filter(({ name }) => sending.test(name));
    await this.note(send ? `press "${send.name}"` : 'press Enter');
    if (send) await this.page.touchscreen.tap(send.x, send.y);
    else await this.page.keyboard.press('Enter');
  }

  private async hold() {
    const targets = await this.page.evaluate(targetsInView);
    const target = this.random.pick(targets.filter(({ name }) => !forbidden.test(name)));
    if (!target) return this.note('nothing to hold');
    await this.note(`hold "${target.name}" at ${target.x}, ${target.y}`);
    await this.app.drag(target, {}, { whileHeld: () => this.page.waitForTimeout(HoldMs) });
  }

  private async scrollToEnd() {
    await this.note('scroll to the end');
    for (let times = 0; times < 4; times++) {
      await this.page.evaluate(scrollToEnd);
      await this.page.waitForTimeout(150);
    }
  }

  private async swipe() {
    const by = this.random.pick(swipes);
    const from = { x: (by.x ?? 0) > 0 ? this.random.pick([5, 100]) : 300, y: this.random.between(420, 520) };
    await this.note(`swipe ${JSON.stringify(by)} from ${from.x}, ${from.y}`);
    await this.app.drag(from, by, { flick: true });
  }

  /** An iPhone has no back button: Escape closes there what a swipe would. */
  private async back() {
    // The browser's Back would leave the page.
    if (await this.isAtFirstScreen()) return this.press();
    await this.note('back');
    if (this.edition === 'ios') return this.page.keyboard.press('Escape');
    await this.app.touch();
    await this.page.evaluate(() => history.back());
  }

  /** As a press on the other account's notification does, on any screen. */
  private async switchAccount() {
    const other = await this.page.evaluate(() => kivo.userIds().at(-1));
    if (!other) return this.press();
    await this.note('switch the account');
    await this.page.evaluate((id) => kivo.switchAccount(id), other);
  }

  private async changeMood() {
    const mood = this.backend.mood === 'well' ? this.random.weighted(moodWeights) : 'well';
    await this.note(`the backend is ${mood}`);
    await this.backend.become(mood, this.random.between(1, 1000));
    // What was made before a restart is gone, and what a terse answer lacks, a screen goes on lacking.
    if (mood === 'restarted' || mood === 'terse') this.held = null;
  }

  /** With a healthy backend, everything that waits or passes has come to its end. */
  private async recover() {
    await this.note('the backend is well, and all comes to rest');
    await this.backend.become('well');
    const end = Date.now() + HealthyMs;
    const unrest = () => this.page.evaluate(unrestInView);
    while ((await unrest()).length > 0 && Date.now() < end) await this.page.waitForTimeout(250);
    for (const thing of await unrest()) await this.report(`${thing} stays in ${await this.inView()}`);
    await this.look();
  }

  /** Counts the tries by screen, so that one which a question keeps leading back to is found too. */
  private async leave() {
    const tries = new Map<string | undefined, number>();
    for (;;) {
      const key = await this.keyInView();
      if (this.held && key === this.held.key) await this.compare(this.held);
      if (await this.isAtFirstScreen()) return;
      const tried = tries.get(key) ?? 0;
      if (tried === TriesToLeave) return this.report(`${await this.inView()} cannot be left`);
      tries.set(key, tried + 1);
      // Back would answer "Are you sure?" with no.
      const isAsked = (await this.page.evaluate(targetsInView)).some(({ name }) => consent.test(name));
      if (isAsked && tried === 0) await this.press(consent);
      else if (tried % 2 === 0) await this.back();
      else await this.press(await this.wayOut());
      await this.page.waitForTimeout(tried * 150);
      await this.look();
    }
  }

  /** What a change has left on the screen is what a page says that has just started. */
  private async compare(held: HeldScreen) {
    this.held = null;
    if (!held.hasChanged) return;
    const { current, mood } = this.backend;
    await this.recover();
    // It waits for a press on "Try again".
    if ((await this.page.evaluate(faultsInView)).failedLoads > 0) return;
    const page = await this.page.context().newPage();
    try {
      const lines = await held.compareWith(new App(page, current, this.edition), this.page, HealthyMs);
      this.compared++;
      if (lines.length === 0) return;
      await page.screenshot({ path: join(this.folder, `${this.findings.size + 1}-fresh.png`) });
      await this.report(`The ${held.stop.title} says other than a fresh one:\n${lines.join('\n')}`);
    } finally {
      await page.close();
      await this.backend.become(mood);
    }
  }

  /** One that waits for something, as the welcome's for its replay, comes in time. */
  private async wayOut() {
    const end = Date.now() + HealthyMs;
    do {
      const targets = await this.page.evaluate(targetsInView);
      const ready = targets.filter(({ isBusy }) => !isBusy);
      const way = [waysOut, waysThrough].find((way) => ready.some(({ name }) => way.test(name)));
      if (way) return way;
      await this.page.waitForTimeout(250);
    } while (Date.now() < end);
    return waysOut;
  }

  /** Lets the app answer, and reports what has gone wrong since the last look. */
  private async look(patienceMs = PatienceMs) {
    const hasRestartView = await this.page.evaluate(async (patienceMs) => {
      const end = performance.now() + patienceMs;
      for (let quietFrames = 0; quietFrames < 3 && performance.now() < end; ) {
        await new Promise(requestAnimationFrame);
        quietFrames = loadsUnderWay.size > 0 ? 0 : quietFrames + 1;
      }
      return document.querySelector('[data-testid=restart]') !== null;
    }, patienceMs);
    const { brokenTexts } = await this.page.evaluate(faultsInView);
    const faults = [
      // After a restart much is rightly not found; what is not served at all, the backend tells.
      ...this.errors.splice(0).filter((error) => !/status of 404/.test(error)),
      ...this.backend.current.requests.unknown.map((operation) => `The backend does not know ${operation}`),
      ...brokenTexts.map((text) => `Broken text: ${text}`),
      ...(hasRestartView ? [`The restart view shows in ${await this.inView()}`] : []),
    ];
    for (const fault of faults) await this.report(fault);
  }

  private async report(fault: string) {
    const [headline] = fault.split('\n');
    if (this.findings.has(headline)) return;
    this.findings.add(headline);
    const path = join(this.folder, `${this.findings.size}.png`);
    await this.page.screenshot({ path });
    console.log(`Seed ${this.seed} FOUND: ${fault.slice(0, 1000)}\n  ${[...this.trail, path].join('\n  ')}`);
  }
}
