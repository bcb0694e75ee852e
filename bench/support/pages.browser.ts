/*
 * Turns each page bench into a test: builds and serves it, reads its settings from the global
 * comparison object, then runs its ways in shuffled turns and reports the figures by way.
 */
import { readdirSync } from 'node:fs';
import { chunk, range, shuffle } from 'es-toolkit';
import { serveWeb } from '../../e2e/support/serveWeb';
import { test } from '../../e2e/test';
import { buildPage } from './buildPage';
import { type Figures, report } from './report';
import { TraceCategories, traceFigures } from './traceFigures';

for (const file of readdirSync('bench').filter((name) => name.endsWith('.page.tsx'))) {
  test(file, async ({ page, browser }) => {
    const site = await serveWeb(0, buildPage(`bench/${file}`));
    const session = await page.context().newCDPSession(page);
    const slowDown = (rate: number) => session.send('Emulation.setCPUThrottlingRate', { rate });
    const load = async () => {
      // Loading runs at full speed; the slowdown is set again after it, for the measured part
      // alone.
      await slowDown(1);
      await page.goto(site.url);
      await page.waitForFunction(() => 'comparison' in globalThis);
    };

    await load();
    // A function cannot be carried out of the page, so run is blanked and later called inside it.
    const { title, ways, rounds, cpuSlowdown, isTraced, sharesPage } = await page.evaluate(() => ({
      ...comparison,
      run: null,
    }));
    // In turns, so that whatever else the machine does slows all of them alike, and each follows each.
    const turns = range(rounds).flatMap(() => shuffle(ways));
    const measured = Object.fromEntries(ways.map((way): [string, Figures[]] => [way, []]));
    // Two ways over 7 rounds make 14 turns: 14 page loads with one turn each, or a single load
    // with all 14.
    for (const visit of chunk(turns, sharesPage ? turns.length : 1)) {
      await load();
      await slowDown(cpuSlowdown);
      if (isTraced) await browser.startTracing(page, { categories: TraceCategories });
      const own: Figures[] = [];
      for (const way of visit) own.push(await page.evaluate((way) => comparison.run(way), way));
      const traced = isTraced ? traceFigures(await browser.stopTracing()) : [];
      // Traced figures match by position, as each run marks its turn in the trace. On equal names
      // the way's own figure wins.
      for (const [turn, way] of visit.entries()) measured[way].push({ ...traced[turn], ...own[turn] });
    }
    report(`${title}, CPU ${cpuSlowdown} times slower`, measured);
    await site.close();
  });
}
