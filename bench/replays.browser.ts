/*
 * Counts the animation frames and component redraws of a motion, once while it runs and once after
 * its screen has been left midway. watchPage goes in before the app's own scripts, because the
 * counting hangs on its onRedraw hook and its set of timers. The first count is only reported; the
 * second must be zero, with no more timers than before the screen was opened.
 */
import { execSync } from 'node:child_process';
import { expect, type Page } from '@playwright/test';
import { seeded } from '../backend/seeded';
import { test } from '../e2e/test';
import { report } from './support/report';
import { watchPage } from './support/watchPage';

test.use({ playEveryMs: 0 });
test.beforeAll(() => void execSync('npm run web'));
test.beforeEach(({ page }) => page.addInitScript(watchPage));

/** What the page does from now on. The frames are those that the app asks for: a page at rest asks for none. */
const watchWork = (page: Page) =>
  page.evaluateHandle(() => {
    const work = { frames: 0, 'frames with a redraw': 0, redraws: 0 };
    let lastFrame = 0;
    let lastRedrawn = -1;
    const request = requestAnimationFrame;
    window.requestAnimationFrame = (draw) =>
      request((time) => {
        // Callbacks of one frame all get the same time, so three of them at time 100 add one
        // frame, not three.
        if (time !== lastFrame) work.frames++;
        lastFrame = time;
        draw(time);
      });
    watched.onRedraw = () => {
      // Five components redrawn after the same frame add 5 to redraws but only 1 here. Starting at
      // -1 lets redraws before the first frame count too.
      if (lastRedrawn !== lastFrame) work['frames with a redraw']++;
      lastRedrawn = lastFrame;
      work.redraws++;
    };
    return work;
  });

const motions = [
  {
    name: 'a football replay',
    game: seeded.games.NFL.final,
    play: /^\d\d-yard catch/,
    button: 'Replay',
    ms: 2500,
  },
  { name: 'a pitch in flight', game: seeded.games.MLB.final, play: /^Strikeout/, button: / mph$/, ms: 900 },
];

for (const { name, game, play, button, ms } of motions) {
  test(name, async ({ app, page, backend }) => {
    const shown = backend.world.schedule.asked(game).plays.find(({ label }) => play.test(label ?? ''));
    const timers = () => page.evaluate(() => watched.timers.size);
    async function workWithin(ms: number, start?: () => Promise<void>) {
      const work = await watchWork(page);
      // The counters are in place before the motion starts, so its first frame is not lost.
      await start?.();
      await page.waitForTimeout(ms);
      return work.jsonValue();
    }
    const run = () => app.button(button).first().click();

    await app.start();
    await page.waitForTimeout(3000);
    const timersBefore = await timers();
    await app.openScreen('Play', { playId: shown?.id ?? 0, sport: game.sport });
    await app.button(button).first().waitFor();
    await page.waitForTimeout(3000);
    const moving = await workWithin(ms, run);

    // Started anew and left without waiting for its end, so that anything it leaves running shows
    // up in the next count.
    await run();
    await page.evaluate(() => kivo.skipMotion());
    await app.press('Back');
    await expect(page.getByText(/^Snap$| mph$/)).toHaveCount(0);
    // Home loads anew as it comes back.
    await page.waitForTimeout(300);
    await app.settle();
    const left = await workWithin(1000);
    report(`Components drawn again for ${name}`, {
      'while it moves': [moving],
      'after leaving it midway': [left],
    });
    expect(left).toMatchObject({ frames: 0, redraws: 0 });
    expect(await timers()).toBeLessThanOrEqual(timersBefore);
  });
}
