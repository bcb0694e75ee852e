/*
 * Measures how much work the page does for each frame while a long list is scrolled, once for a
 * feed of plays and once for a collection of cards. Both go through measure, which opens the
 * screen, loads the list far enough, and then scrolls it from the top in five rounds, reading the
 * work clock before and after each.
 */
import { execSync } from 'node:child_process';
import { expect, type Page } from '@playwright/test';
import { range } from 'es-toolkit';
import { seeded } from '../backend/seeded';
import type { App } from '../e2e/support/App';
import { test } from '../e2e/test';
import { collectionOfMara } from '../e2e/tour/collectionOfMara';
import { report } from './support/report';
import { workClock } from './support/workClock';

const Frames = 200;
/** 2,400 points a second: a brisk fling. */
const Step = 40;

test.use({ playEveryMs: 0 });
test.beforeAll(() => void execSync('npm run web'));

/** The list in the middle of the screen, with its pages loaded up to this height or to its end. */
async function loadedList(app: App, page: Page, height: number) {
  const list = await page.evaluateHandle(() => {
    let view = document.elementFromPoint(innerWidth / 2, innerHeight / 2) as Element;
    // Climbs from the element in the middle to the nearest ancestor that scrolls. Where there is
    // none, the missing parent makes the next style lookup throw, so no wrong element is measured.
    while (getComputedStyle(view).overflowY !== 'auto') view = view.parentElement as Element;
    return view;
  });
  // Ends once a scroll to the bottom adds no height, or the wanted height is reached. Heights of
  // 5,000, 9,000 and 9,000 stop it after the third pass; with Infinity only standing still can end
  // it.
  for (let held = 0, before = -1; held !== before && held < height; ) {
    await list.evaluate((view) => view.scrollBy(0, view.scrollHeight));
    await page.waitForTimeout(150);
    await app.settle();
    [before, held] = [held, await list.evaluate((view) => view.scrollHeight)];
  }
  return list;
}

test('scrolling 1,000 cards beside a feed of plays', async ({ app, page, backend }) => {
  await app.start();
  const workedMs = await workClock(page);

  async function measure(open: Promise<unknown>, height: number, rowId: string) {
    await open;
    await expect(page.getByTestId(rowId).filter({ visible: true }).first()).toBeInViewport();
    await page.waitForTimeout(1000);
    const list = await loadedList(app, page, height);
    const rounds = [];
    for (const _ of range(5)) {
      await list.evaluate((view) => view.scrollBy(0, -view.scrollHeight));
      await page.waitForTimeout(500);
      const before = await workedMs();
      const scrolled = await list.evaluate(
        async (view, [frames, step]) => {
          for (let frame = 1; frame <= frames; frame++) {
            // The timer set inside the frame callback runs as a task of its own, so a step does
            // not add to the callback it waited for.
            await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
            view.scrollTop = frame * step;
          }
          return { to: view.scrollTop, of: view.scrollHeight, nodes: view.querySelectorAll('*').length };
        },
        [Frames, Step],
      );
      // A browser stops scrollTop at the end of the list. Reaching the full 200 × 40 = 8,000
      // points shows that no frame was spent standing still.
      expect(scrolled.to).toBe(Frames * Step);
      const ms = ((await workedMs()) - before) / Frames;
      rounds.push({ 'ms of work a frame': ms, nodes: scrolled.nodes, 'points high': scrolled.of });
    }
    await app.press('Back');
    await app.settle();
    return rounds;
  }

  const plays = { sport: seeded.sport };
  const cards = collectionOfMara(backend.world);
  // The awaits inside this object run in order, so the second screen is opened only after the
  // first has been left with Back.
  report('Scrolling a collection', {
    'a feed of plays': await measure(app.openScreen('ExplorePlays', plays), 2 * Frames * Step, 'play'),
    '1,000 cards': await measure(app.openScreen('EntityCollectionDisplay', cards), Infinity, 'card-grid'),
  });
});
