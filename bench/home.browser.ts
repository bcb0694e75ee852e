import { expect, type Page } from '@playwright/test';
import { seeded } from '../backend/seeded';
import { serveWeb } from '../e2e/support/serveWeb';
import { signIn } from '../e2e/support/signIn';
import { test } from '../e2e/test';
import { buildPage } from './support/buildPage';
import { buildSite } from './support/buildSite';
import { type Figures, report } from './support/report';

const Rounds = 5;
const Slowdown = 4;

/** From the start of the navigation to the frame after the one that has the text, with nothing cached. */
async function open(page: Page, url: string, text: string): Promise<Figures> {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Network.clearBrowserCache');
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: Slowdown });
  await page.addInitScript((text) => {
    const look = () => {
      const isThere = document.getElementById('root')?.textContent?.includes(text);
      requestAnimationFrame(isThere ? () => performance.mark('shown') : look);
    };
    look();
  }, text);
  await page.goto(url);
  const mark = await page.waitForFunction(() => performance.getEntriesByName('shown')[0]?.startTime, null, {
    polling: 250,
  });
  const ms = await mark.jsonValue();
  await page.close();
  return { ms };
}

test.use({ playEveryMs: 0 });

test("from opening the page to today's games", async ({ context, page, backend }) => {
  const [app, bare] = [
    await serveWeb(0, buildSite()),
    await serveWeb(0, buildPage('bench/support/bareApp.tsx')),
  ];
  const team = backend.world.schedule.numbered(seeded.liveGame.gameId).game.homeTeam.shortName ?? '';
  await page.goto(app.url);
  await signIn(page, 'mara');
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain('accounts');
  await expect(page.getByText(team).first()).toBeVisible();
  await page.close();

  const rounds = { 'an app of one text': [] as Figures[], "today's games": [] as Figures[] };
  for (let round = 0; round < Rounds; round++) {
    rounds['an app of one text'].push(await open(await context.newPage(), bare.url, 'Kivo'));
    rounds["today's games"].push(await open(await context.newPage(), app.url, team));
  }
  await Promise.all([app.close(), bare.close()]);
  report(`Opening the production web build signed in, CPU ${Slowdown} times slower`, rounds);
});
