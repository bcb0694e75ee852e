import { test as base, expect, type Page } from '@playwright/test';
import type { Backend } from '../backend/startBackend';
import { outwaitDayTurn } from '../backend/testing';
import type { Edition } from '../src/constants/Editions';
import { App } from './support/App';
import { type Gateway, openGateway } from './support/openGateway';
import { serveWeb } from './support/serveWeb';
import { watchErrors } from './support/watchErrors';

/** Makes every answer that late, so that a test which races the backend loses each time, not now and then. */
const lagMs = Number(process.env.KIVO_TEST_LAG);

interface Fixtures {
  /** The product that pages show unless their address asks for another: `test.use({ edition: 'web' })`. */
  edition: Edition;
  /** Console errors and exceptions fail a test, except for those that match this. */
  allowedErrors: RegExp | null;
  /** How often each live game gets a play. With 0 they stand still. */
  playEveryMs: number;
  backend: Backend;
  app: App;
  /** A second person's, on a device of their own. */
  otherPage: Page;
}

interface Servers {
  /** The folder of the build that pages are served from. */
  build: string;
  gateway: Gateway;
  site: string;
}

const expectNone = (errors: readonly string[], allowed: RegExp | null) =>
  expect(
    errors.filter((error) => !allowed?.test(error)),
    'console errors',
  ).toEqual([]);

/**
 * Each test has a fresh backend, and each worker a web site, on free ports: tests disturb neither each other nor an
 * app that is running. The page asks for the usual addresses, and the browser leads it to the test's.
 */
export const test = base.extend<Fixtures, Servers>({
  edition: ['ios', { option: true }],
  allowedErrors: [null, { option: true }],
  // Names the backend, so that it is there for every page, and ends after them.
  context: async ({ context, edition, allowedErrors, backend: _ }, use) => {
    await context.addInitScript((chosen) => {
      // The blank page that a tab starts with has no storage, and a page in a frame is not the app.
      if (location.protocol === 'http:' && window === top) sessionStorage.edition ??= chosen;
    }, edition);
    const errors = watchErrors(context);
    await use(context);
    expectNone(errors, allowedErrors);
  },
  app: ({ page, backend, edition }, use) => use(new App(page, backend, edition)),
  otherPage: async ({ browser, allowedErrors, backend: _ }, use) => {
    const context = await browser.newContext();
    const errors = watchErrors(context);
    await use(await context.newPage());
    await context.close();
    expectNone(errors, allowedErrors);
  },
  playEveryMs: [4000, { option: true }],
  backend: [
    async ({ gateway, playEveryMs }, use) => {
      await outwaitDayTurn(60_000);
      const backend = await gateway.startBackend({ playEveryMs });
      if (lagMs) backend.switches.set({ on: '*', delayMs: lagMs });
      await use(backend);
      await backend.close();
    },
    { timeout: 120_000 },
  ],
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of what a fixture needs.
  gateway: [async ({}, use) => use(await openGateway()), { scope: 'worker' }],
  build: ['dist/web', { option: true, scope: 'worker' }],
  site: [
    async ({ build }, use) => {
      const { url, close } = await serveWeb(0, build);
      await use(url);
      await close();
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    ({ launchOptions, gateway }, use) =>
      use({ ...launchOptions, args: [...(launchOptions.args ?? []), gateway.browserFlag] }),
    { scope: 'worker' },
  ],
  baseURL: ({ site }, use) => use(site),
});
