import { expect } from '@playwright/test';
import { Editions } from '../../src/constants/Editions';
import { test as base } from '../test';
import { MoodyBackend } from './MoodyBackend';
import { Walk } from './Walk';

const plan: { seeds: string[]; steps: string; minutes: string } = JSON.parse(process.env.KIVO_WALK ?? '');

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

for (const seed of plan.seeds.map(Number)) {
  const edition = Editions[(seed + Editions.length - 1) % Editions.length];

  test(`seed ${seed} as ${edition}`, async ({ browser, gateway, site }, info) => {
    const backend = await MoodyBackend.start(gateway, info.outputPath('sessions.json'));
    const context = await browser.newContext({ ...info.project.use, baseURL: site });
    const walk = new Walk(await context.newPage(), backend, edition, seed, info.outputDir);
    try {
      await walk.go(Number(plan.steps), Date.now() + Number(plan.minutes) * 60_000);
    } finally {
      console.log(walk.summary);
      await context.close();
      await backend.current.close();
    }
    expect([...walk.findings]).toEqual([]);
  });
}
