import { readdirSync } from 'node:fs';
import { serveWeb } from '../../e2e/support/serveWeb';
import { test } from '../../e2e/test';
import { buildPage } from './buildPage';
import { type Figures, report } from './report';
import { scriptPerFrame, TraceCategories } from './scriptPerFrame';

for (const file of readdirSync('bench').filter((name) => name.endsWith('.page.tsx'))) {
  test(file, async ({ page, browser }) => {
    const site = await serveWeb(0, buildPage(`bench/${file}`));
    const session = await page.context().newCDPSession(page);
    const slowDown = (rate: number) => session.send('Emulation.setCPUThrottlingRate', { rate });
    const load = async () => {
      await slowDown(1);
      await page.goto(site.url);
      await page.waitForFunction(() => 'comparison' in globalThis);
    };

    await load();
    const { title, ways, rounds, cpuSlowdown, tracesFrames } = await page.evaluate(() => ({
      ...comparison,
      run: null,
    }));
    const measured = Object.fromEntries(ways.map((way): [string, Figures[]] => [way, []]));
    // In turns, so that whatever else the machine does slows all of them alike.
    for (let round = 0; round < rounds; round++) {
      for (const way of ways) {
        await load();
        await slowDown(cpuSlowdown);
        if (tracesFrames) await browser.startTracing(page, { categories: TraceCategories });
        const figures = await page.evaluate((way) => comparison.run(way), way);
        measured[way].push({ ...(tracesFrames && scriptPerFrame(await browser.stopTracing())), ...figures });
      }
    }
    report(`${title}, CPU ${cpuSlowdown} times slower`, measured);
    await site.close();
  });
}
