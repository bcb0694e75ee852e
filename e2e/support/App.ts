import { expect, type Page } from '@playwright/test';
import type { Backend } from '../../backend/startBackend';
import type { Edition } from '../../src/constants/Editions';
import type { Account } from '../../src/core/accounts/storedAccounts';
import type { GalleryPage } from '../../src/gallery/galleryPages';
import type { ModalName } from '../../src/navigation/modals/ModalCatalogue';
import type { ModalOpeners } from '../../src/navigation/modals/ModalOpeners';
import type { ParamsArgs, ScreenName, ScreenParams } from '../../src/navigation/ScreenParams';
import type { Themes } from '../../src/ui/theme/ThemeStore';
import { accountFor } from './accountFor';
import { countLoads } from './countLoads';
import { drag } from './drag';
import { sendable } from './model';

interface StartOptions {
  /** One of the backend's people, "mara" unless said; null for nobody. */
  user?: string | null;
  theme?: Themes;
  /** A link, or a page of the gallery. */
  path?: '/' | `/_gallery/${GalleryPage}` | (string & {});
}

type AfterPage<Tool> = Tool extends (page: Page, ...rest: infer Rest) => unknown ? Rest : never;

/** The app in one tab, with the short ways to where a test begins. */
export class App {
  readonly page: Page;
  readonly edition: Edition;
  private readonly backend: Backend;

  constructor(page: Page, backend: Backend, edition: Edition) {
    this.page = page;
    this.backend = backend;
    this.edition = edition;
  }

  /** Opens the app, signed in without the form, and waits for what it loads. */
  async start({ user = 'mara', theme, path = '/' }: StartOptions = {}) {
    await this.page.addInitScript(countLoads);
    const isGallery = path.startsWith('/_gallery');
    // The gallery is the one page that lets nobody be, and asks nothing of the backend.
    await this.load(user && !isGallery ? '/_gallery' : path);
    if (user) await this.signIn(user);
    if (user && !isGallery) await this.load(path);
    await this.settle();
    // Last: an account brings its own theme along.
    if (theme) await this.setTheme(theme);
  }

  /** Starts the app at a link, as whoever is signed in. */
  async load(path: string) {
    await this.page.goto(`${path}${path.includes('?') ? '&' : '?'}as=${this.edition}`);
    await this.page.waitForFunction(() => 'kivo' in globalThis, null, { timeout: 45_000 });
  }

  /** Adds an account to those of the device, and makes it the active one. */
  async signIn(userName: string) {
    const account = JSON.stringify(accountFor(this.backend, userName));
    await this.page.evaluate((text) => kivo.signIn(JSON.parse(text) as Account), account);
  }

  setTheme(theme: Themes) {
    return this.page.evaluate((theme) => kivo.setTheme(theme), theme);
  }

  /** Keeps away the help page that a screen opens at the first visit: the own profile's is "karma2". */
  skipIntro(flag: string) {
    return this.page.evaluate((flag) => kivo.skipIntro(flag), flag);
  }

  /** A press that nothing reacts to. Browsers give Back to a page only once it was pressed. */
  async touch() {
    await this.page.mouse.up();
    // The browser hears of the page's new entry in the history a moment later than of the press.
    await this.page.evaluate(() => {});
  }

  async openScreen<Name extends ScreenName>(name: Name, ...[params]: ParamsArgs<ScreenParams[Name]>) {
    await this.touch();
    const sent: [ScreenName, object?] = [name, sendable(params as object)];
    return this.page.evaluate((sent) => kivo.openScreen(...sent), sent);
  }

  /** `const modal = await app.openModal('Menu', { options })`, some presses, and then `await modal.answer()`. */
  async openModal<Name extends keyof ModalOpeners>(name: Name, props?: Parameters<ModalOpeners[Name]>[0]) {
    await this.touch();
    const sent: [ModalName, object?] = [name, sendable(props as object)];
    const opened = await this.page.evaluateHandle((sent) => ({ answer: kivo.openModal(...sent) }), sent);
    return { answer: () => opened.evaluate(({ answer }) => answer) };
  }

  openGallery(name?: GalleryPage) {
    return this.page.evaluate((name) => kivo.openGallery(name), name);
  }

  /** The arguments of each call of a function among the params or props: `app.calls('onChange')`. */
  calls(name: string) {
    return this.page.evaluate(
      (name) => kivo.calls.filter((call) => call.name === name).map(({ args }) => args),
      name,
    );
  }

  button(name: string | RegExp) {
    return this.page.getByRole('button', { name, exact: true });
  }

  /** A button does its work in the frame after the click: what the test does next must not overtake that. */
  async press(name: string | RegExp) {
    await this.button(name).click();
    await this.page.evaluate(() => new Promise(requestAnimationFrame));
  }

  /** `app.drag(locator, { y: 200 })`, or from a point; see `drag` for the mouse and for flicks. */
  drag(...args: AfterPage<typeof drag>) {
    return drag(this.page, ...args);
  }

  /** Waits until all that was asked for is answered and drawn, also what the answers made the app ask. */
  async settle() {
    const waitingFor = await this.page.evaluate(async () => {
      const end = performance.now() + 30_000;
      for (let quietFrames = 0; quietFrames < 3 && performance.now() < end; ) {
        await new Promise(requestAnimationFrame);
        quietFrames = loadsUnderWay.size > 0 ? 0 : quietFrames + 1;
      }
      return [...loadsUnderWay].map(({ url }) => url);
    });
    expect(waitingFor, 'requests that get no answer').toEqual([]);
  }
}
