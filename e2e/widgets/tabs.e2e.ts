/*
 * Checks in three editions that the header keeps its place while tabs change, and that swipes turn
 * a carousel and a strip of pages. `headerMoveDuring` measures inside the browser, frame by frame,
 * while the steps it is given run from the test. The steps use `arriveAt` to let one change of tab
 * finish before the next begins. The same round of tabs is made twice, after a short scroll and
 * after a long one.
 */
import { expect, type Page } from '@playwright/test';
import { test } from '../test';

const text = (page: Page, name: string) => page.getByText(name, { exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const selectorTop = (page: Page) =>
  page.getByRole('tablist').evaluate((bar) => bar.getBoundingClientRect().top);
const leftOf = (page: Page, name: string) =>
  text(page, name).evaluate((view) => view.getBoundingClientRect().left);
/**
 * A point instead of an element, as elements move with their page. In the window of 390 px, a drag
 * by -170 ends at x = 30 and one by 170 at x = 370, both inside it.
 */
const onPage = { x: 200, y: 640 };

/** Gives the furthest that the selector, and so the header above it, strays in any frame of the steps. */
async function headerMoveDuring(page: Page, steps: () => Promise<void>) {
  // The handle keeps `seen` alive in the page, where `look` goes on updating it, and the last line
  // reads the same object. A jump that is over within a few frames is thus still found: tops of
  // 300, 340 and 300 give 40.
  const watch = await page.getByRole('tablist').evaluateHandle((bar) => {
    const seen = { top: bar.getBoundingClientRect().top, furthest: 0 };
    const look = () => {
      seen.furthest = Math.max(seen.furthest, Math.abs(bar.getBoundingClientRect().top - seen.top));
      requestAnimationFrame(look);
    };
    look();
    return seen;
  });
  await steps();
  return watch.evaluate(({ furthest }) => furthest);
}

async function arriveAt(page: Page, name: string, row: RegExp) {
  await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
  const panel = page.getByRole('tabpanel');
  await expect(panel.getByText(row).first()).toBeVisible();
  // The tab may be marked as selected while its page still slides, so the left edge has to reach 0
  // too.
  await expect.poll(() => panel.evaluate((view) => view.getBoundingClientRect().left)).toBe(0);
}

for (const edition of ['ios', 'android', 'web'] as const) {
  test.describe(edition, () => {
    test.use({ edition });

    for (const by of ['finger', 'mouse'] as const) {
      test(`the header never jumps as a ${by} changes tabs`, async ({ app, page }) => {
        await app.start({ path: '/_gallery/tabs' });
        await arriveAt(page, 'Feed', /Play/);
        const open = await selectorTop(page);
        const press = (name: string) => (by === 'finger' ? tab(page, name).tap() : tab(page, name).click());
        // The neighbour is filled while the drag still holds it.
        const whileHeld = () => expect(text(page, 'Game 9')).toBeAttached();
        // Here Android changes tabs by a press alone, while the other editions drag the page.
        const turn = (name: string, x: number) =>
          edition === 'android' ? press(name) : app.drag(onPage, { x }, { with: by, whileHeld });
        const visitAll = async () => {
          await turn('Games', -170);
          await arriveAt(page, 'Games', /Game/);
          await press('Players');
          await arriveAt(page, 'Players', /Player/);
          // A page out of step would give itself away at its first scroll.
          await page.getByRole('tabpanel').evaluate((panel) => {
            for (const view of panel.querySelectorAll('*'))
              if (view.scrollHeight > view.clientHeight) view.dispatchEvent(new Event('scroll'));
          });
          await turn('Games', 170);
          await arriveAt(page, 'Games', /Game/);
          await press('Feed');
          await arriveAt(page, 'Feed', /Play/);
        };

        await app.drag(onPage, { y: -90 }, { with: by });
        if (edition === 'ios') await expect.poll(() => selectorTop(page)).toBeLessThan(open - 40);
        // `headerMoveDuring` compares with the top at its start, so a header still moving from the
        // drag would count as a jump.
        await app.settle();
        expect(await headerMoveDuring(page, visitAll)).toBeLessThanOrEqual(1);

        await app.drag(onPage, { y: -400 }, { with: by });
        // By now the header has gone up by 200 px, except on the web, where it has not moved: from
        // an `open` of 260 the selector would come to 60.
        await expect.poll(() => selectorTop(page)).toBe(edition === 'web' ? open : open - 200);
        expect(await headerMoveDuring(page, visitAll)).toBeLessThanOrEqual(1);
      });
    }

    test('a carousel and a strip of three pages turn by a swipe', async ({ app, page }) => {
      await app.start({ path: '/_gallery/pagers' });
      // Play 4 is not drawn at first, so finding it at 16 px from the left later proves that the
      // page was turned.
      await expect(text(page, 'Play 4')).toHaveCount(0);
      await app.drag(text(page, 'Play 2'), { x: -190 }, { flick: true });
      await expect(page.getByLabel('Page 2 of 3')).toBeVisible();
      await expect.poll(() => leftOf(page, 'Play 4')).toBe(16);

      await app.drag(text(page, 'November'), { x: -170 });
      // Turning from November brings December wholly into view, and January has to be there beyond
      // it, once and not doubled.
      await expect(text(page, 'January')).toHaveCount(1);
      await expect(text(page, 'December')).toBeInViewport({ ratio: 1 });
    });
  });
}
