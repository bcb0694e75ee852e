/*
 * Turns the plan in KIVO_WALK into one test for each pair of seed and tab. Each test starts its
 * own backend and browser context, hands both to a walk, and fails if the walk has gathered
 * findings. The summary is printed and both are closed even when the walk throws.
 */
import { expect } from '@playwright/test';
import { range } from 'es-toolkit';
import { Editions } from '../../src/constants/Editions';
import { test as base } from '../test';
import { MoodyBackend } from './MoodyBackend';
import { Walk } from './Walk';

const plan: { seeds: number[]; tabs: number; steps: number; minutes: number } = JSON.parse(
  process.env.KIVO_WALK ?? '',
);

const test = base.extend({
  build: 'dist/walk',
  launchOptions: [
    ({ launchOptions, gateway }, use) => {
      const flags = [
        // A press on a link to the outside leads nowhere.
        `${gateway.browserFlag}, MAP * ~NOTFOUND, EXCLUDE 127.0.0.1`,
        // A swipe from the edge is the app's alone: Chromium's own way back would leave the page.
        '--overscroll-history-navigation=0',
      ];
      return use({ ...launchOptions, args: [...(launchOptions.args ?? []), ...flags] });
    },
    { scope: 'worker' },
  ],
});

const { seeds, tabs, steps, minutes } = plan;

for (const [seed, tab] of seeds.flatMap((seed) => range(tabs).map((index) => [seed, index + 1]))) {
  // Seed 1 takes the first edition, and seeds beyond the last begin again; seed 0 takes the last.
  const edition = Editions[(seed + Editions.length - 1) % Editions.length];

  test(`seed ${seed} as ${edition}, tab ${tab}`, async ({ browser, gateway, site }, info) => {
    const backend = await MoodyBackend.start(gateway, info.outputPath('sessions.json'));
    const context = await browser.newContext({ ...info.project.use, baseURL: site });
    const walk = new Walk(await context.newPage(), backend, edition, seed, info.outputDir);
    try {
      // The tabs of a seed share its steps: 2000 steps over 2 tabs are 1000 each.
      await walk.go({ steps: steps / tabs, until: Date.now() + minutes * 60_000, tab, tabs });
    } finally {
      console.log(walk.summary);
      await context.close();
      await backend.current.close();
    }
    expect([...walk.findings]).toEqual([]);
  });
}
