/*
 * Hands out a started app on the gallery's address, in a browser context of its own. A request for
 * another edition or user closes that context before the next one opens, so at most one is held at
 * a time, and `errors` belongs to the latest.
 */
import type { Browser, BrowserContextOptions } from '@playwright/test';
import type { Backend } from '../../backend/startBackend';
import type { Edition } from '../../src/constants/Editions';
import { App } from '../support/App';
import { watchErrors } from '../support/watchErrors';
import { isPictured } from './pictures';

/** Keeps one app open for as long as the rows ask for the same edition and person. */
export class Stage {
  /**
   * Replaced, not emptied, with each new context: read it anew after `appFor`, as an array kept
   * from before gets nothing from the new pages.
   */
  errors: string[] = [];
  private current?: { app: App; user: string | null | undefined };
  private readonly browser: Browser;
  readonly backend: Backend;
  private readonly options: BrowserContextOptions;

  constructor(browser: Browser, backend: Backend, options: BrowserContextOptions) {
    this.browser = browser;
    this.backend = backend;
    this.options = options;
  }

  async appFor(edition: Edition, user?: string | null) {
    // Compared strictly: going from undefined to null also opens a new context.
    if (this.current?.app.edition === edition && this.current.user === user) return this.current.app;
    await this.close();
    const context = await this.browser.newContext(this.options);
    // Listens before there is a page, so that errors of the first load count too.
    this.errors = watchErrors(context);
    const page = await context.newPage();
    if (isPictured && edition === 'ios') {
      // Shows what would lie under the notch or the home bar.
      const devTools = await context.newCDPSession(page);
      await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 47, bottom: 34 } });
    }
    const app = new App(page, this.backend, edition);
    this.current = { app, user };
    await app.start({ user, path: '/_gallery' });
    await app.page.evaluate(() => kivo.skipMotion());
    return app;
  }

  async close() {
    await this.current?.app.page.context().close();
  }
}
