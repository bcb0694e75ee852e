import { test as base, expect } from '@playwright/test';
import { type Backend, startBackend } from '../backend/startBackend';
import type { Edition } from '../src/constants/Editions';
import { App } from './support/App';
import { serveWeb } from './support/serveWeb';
import { watchErrors } from './support/watchErrors';

interface Fixtures {
  /** The product that pages show unless their address asks for another: `test.use({ edition: 'web' })`. */
  edition: Edition;
  /** Console errors and exceptions fail a test, except for those that match this. */
  allowedErrors: RegExp | null;
  app: App;
}

interface Servers {
  /** How often each live game gets a play. With 0 they stand still. */
  playEveryMs: number;
  backend: Backend;
  site: string;
}

const hostOf = (url: string) => new URL(url).host;

/**
 * Each worker has a backend and a web site of its own, on free ports: tests disturb neither each other nor an
 * app that is running. The page asks for the usual addresses, and the browser leads it to the worker's.
 */
export const test = base.extend<Fixtures, Servers>({
  edition: ['ios', { option: true }],
  allowedErrors: [null, { option: true }],
  context: async ({ context, edition, allowedErrors, backend }, use) => {
    await context.addInitScript((chosen) => {
      // The blank page that a tab starts with has no storage.
      if (location.protocol === 'http:') sessionStorage.edition ??= chosen;
    }, edition);
    const errors = watchErrors(context);
    await use(context);
    backend.switches.reset();
    expect(
      errors.filter((error) => !allowedErrors?.test(error)),
      'console errors',
    ).toEqual([]);
  },
  app: ({ page, backend, edition }, use) => use(new App(page, backend, edition)),
  playEveryMs: [4000, { option: true, scope: 'worker' }],
  backend: [
    async ({ playEveryMs }, use) => {
      const backend = await startBackend({ playEveryMs });
      await use(backend);
      await backend.close();
    },
    { scope: 'worker' },
  ],
  site: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of what a fixture needs.
    async ({}, use) => {
      const { url, close } = await serveWeb();
      await use(url);
      await close();
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    async ({ launchOptions, backend }, use) => {
      const rules = `MAP localhost:9088 ${hostOf(backend.apiUrl)}, MAP localhost:8090 ${hostOf(backend.mediaUrl)}`;
      await use({
        ...launchOptions,
        args: [...(launchOptions.args ?? []), `--host-resolver-rules=${rules}`],
      });
    },
    { scope: 'worker' },
  ],
  baseURL: ({ site }, use) => use(site),
});
