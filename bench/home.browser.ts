/*
 * Measures the time from opening the production web build to seeing today's games, beside a bare
 * app of one text. A first page signs in and is closed; the pages after it share its browser
 * context and so its storage, which makes them start signed in. Each visit opens two new pages,
 * one with an emptied cache and one that may use what the first has cached, over a slow line. The
 * two apps take turns in each round.
 */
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

/** Each answer takes 150 ms, and a second brings 200 KB. */
const SlowLine = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 200_000 };

/** From the start of the navigation to the frame after the one that has the text. */
async function open(page: Page, url: string, text: string, isSlowLine = false): Promise<number> {
  // These settings belong to the page's own session and must be in place before goto, or part of
  // the load would run at full speed.
  const devTools = await page.context().newCDPSession(page);
  if (isSlowLine) await devTools.send('Network.emulateNetworkConditions', SlowLine);
  else await devTools.send('Network.clearBrowserCache');
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: Slowdown });
  // An init script runs before the scripts of the page, so the search begins with the first frame.
  // As long as there is no root element, or not yet the text, it asks again in the next one.
  await page.addInitScript((text) => {
    const look = () => {
      const isThere = document.getElementById('root')?.textContent?.includes(text);
      requestAnimationFrame(isThere ? () => performance.mark('shown') : look);
    };
    look();
  }, text);
  await page.goto(url);
  // The start time of a mark counts from the beginning of the navigation, so looking for it only
  // every 250 ms does not blur the figure.
  const mark = await page.waitForFunction(() => performance.getEntriesByName('shown')[0]?.startTime, null, {
    polling: 250,
  });
  const ms = await mark.jsonValue();
  await page.close();
  return ms ?? Number.NaN;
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
  // The sign-in has to be in storage before this page closes, or the pages after it would open
  // signed out.
  await page.waitForFunction(() => localStorage.accounts);
  await expect(page.getByText(team).first()).toBeVisible();
  await page.close();

  // The order matters: the first visit empties the cache and fills it again for the second.
  const visit = async (url: string, text: string): Promise<Figures> => ({
    'ms with nothing cached': await open(await context.newPage(), url, text),
    'ms again over a slow line': await open(await context.newPage(), url, text, true),
  });
  const rounds = { 'an app of one text': [] as Figures[], "today's games": [] as Figures[] };
  for (let round = 0; round < Rounds; round++) {
    rounds['an app of one text'].push(await visit(bare.url, 'Kivo'));
    rounds["today's games"].push(await visit(app.url, team));
  }
  await Promise.all([app.close(), bare.close()]);
  report(`Opening the production web build signed in, CPU ${Slowdown} times slower`, rounds);
});
