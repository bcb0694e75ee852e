import { test as base } from '@playwright/test';
import { type Backend, startBackend } from '../backend/startBackend';
import type { Edition } from '../src/constants/Editions';
import { serveWeb } from './serveWeb';

interface Options {
  /** The product that pages show unless their address asks for another: `test.use({ edition: 'web' })`. */
  edition: Edition;
}

interface Servers {
  backend: Backend;
  site: string;
}

const hostOf = (url: string) => new URL(url).host;

/**
 * Each worker has a backend and a web site of its own, on free ports: tests disturb neither each other nor an
 * app that is running. The page asks for the usual addresses, and the browser leads it to the worker's.
 */
export const test = base.extend<Options, Servers>({
  edition: ['ios', { option: true }],
  context: async ({ context, edition }, use) => {
    await context.addInitScript((chosen) => {
      // The blank page that a tab starts with has no storage.
      if (location.protocol === 'http:') sessionStorage.edition ??= chosen;
    }, edition);
    await use(context);
  },
  backend: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of what a fixture needs.
    async ({}, use) => {
      const backend = await startBackend();
      await use(backend);
      await backend.close();
    },
    { scope: 'worker' },
  ],
  site: [
    // biome-ignore lint/correctness/noEmptyPattern: as above.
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
