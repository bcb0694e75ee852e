/*
 * Checks the gallery's lists: how many rows a long feed mounts, how rows are moved by pointer and
 * keyboard, and how lists scroll and load. The feed is measured inside the page by rowsAt, which
 * is polled until the mounted rows fit the view; the other tests read the order and visibility of
 * rows.
 */
import { expect, type Locator } from '@playwright/test';
import { test } from '../test';

/** Jumps to a share of the way, and tells how far the mounted rows reach and where they leave the view blank. */
const rowsAt = (list: Locator, share: number) =>
  list.evaluate(async (view, share) => {
    // A share of 1 stops 16 pixels short of the end, and the last gap below leaves out the same
    // 16.
    view.scrollTop = share * (view.scrollHeight - view.clientHeight - 16);
    // Rows for the new offset get three frames to be mounted before they are measured.
    for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    const { top, bottom, height } = view.getBoundingClientRect();
    const rows = [...view.querySelectorAll(':scope > * > * > * > *')].map((row) =>
      row.getBoundingClientRect(),
    );
    const edges = [top, ...rows.map((row) => row.bottom)];
    // Each row's top is set against the bottom of the one before, the first against the top of the
    // view. In a view from 0, rows at 0–60 and 64–124 give gaps of 0 and 4.
    const gaps = [...rows.map((row) => row.top), bottom - 16].map((start, index) => start - edges[index]);
    // The first and the last row may reach out of it.
    const screens = ((rows.at(-1)?.top ?? 0) - rows[0].bottom) / height;
    // Up to 4 pixels between rows pass as filled. In a view 600 high, the rows between the first
    // and the last may span 900.
    return { isFilled: Math.max(...gaps) <= 4, isLean: screens <= 1.5 };
  }, share);

test('a feed of 5,000 rows fills its view with a screen and a half of them, to the end and back', async ({
  app,
  page,
}) => {
  await app.start({ user: null, path: '/_gallery/feed' });
  const feed = page.getByTestId('feed');
  // Long jumps leave no mounted row to reuse, while 1, 0.999 and 0.998 turn back in small steps at
  // the end.
  for (const share of [0.01, 0.5, 1, 0.999, 0.998, 0.3, 0.02]) {
    await expect.poll(() => rowsAt(feed, share)).toEqual({ isFilled: true, isLean: true });
  }
  await app.press('Add a row');
  await app.press('New rows');
  await expect(page.getByText('News 5000')).toBeInViewport();
});

for (const pointer of ['finger', 'mouse'] as const) {
  test(`a ${pointer} moves a row by its grip, and a touch alone leaves it as it was`, async ({
    app,
    page,
  }) => {
    await app.start({ user: null, path: '/_gallery/lists' });
    // The locator yields the names in document order, so comparing the texts compares the order of
    // the rows.
    const sports = page.getByText(/^(Basketball|Football|Hockey)$/);
    await app.drag(page.getByTestId('grip').first(), { y: 100 }, { with: pointer });
    await expect(sports).toHaveText(['Football', 'Hockey', 'Basketball']);
    // A touch without a drag must not leave the row looking lifted.
    await page.getByTestId('grip').first().click();
    await expect(app.button('Football').locator('..')).toHaveCSS('opacity', '1');
  });
}

test('a row moves by the keyboard too, and keeps the focus', async ({ app, page }) => {
  await app.start({ user: null, path: '/_gallery/lists' });
  await app.button('Basketball').focus();
  await page.keyboard.press('Alt+ArrowDown');
  await page.keyboard.press('Alt+ArrowDown');
  await expect(page.getByText(/^(Basketball|Football|Hockey)$/)).toHaveText([
    'Football',
    'Hockey',
    'Basketball',
  ]);
  await expect(page.getByText('3 of 7')).toBeAttached();
  // Four more presses take the row from place 3 to 7, and the list has to scroll along to keep it
  // in full view.
  for (let place = 4; place <= 7; place++) await page.keyboard.press('Alt+ArrowDown');
  await expect(page.getByText('7 of 7')).toBeAttached();
  await expect(page.getByText('Basketball')).toBeInViewport({ ratio: 1 });
});

test.describe('in the web edition', () => {
  test.use({ edition: 'web' });

  test('a wheel moves a horizontal list', async ({ app, page }) => {
    await app.start({ user: null, path: '/_gallery/lists' });
    const strip = page.getByTestId('strip');
    // The wheel acts on what lies under the pointer, so the pointer goes there first. It turns
    // vertically, yet the strip must move sideways.
    await strip.getByText('500').hover();
    await page.mouse.wheel(0, 720);
    await expect(strip.getByText('512')).toBeInViewport();
  });
});

test.describe('on a tall monitor', () => {
  test.use({ viewport: { width: 1280, height: 1600 } });

  test('pages that do not fill the window are loaded to the last', async ({ app, page }) => {
    await app.start();
    await app.openScreen('GroupExplore', { header: 'Popular', moreParams: { section: 'popular' } });
    // Nothing is scrolled, so the pages must follow one another until the last group shows and no
    // progress bar is left.
    await expect(page.getByText('Referee Defenders')).toBeInViewport();
    await expect(page.getByRole('progressbar')).toHaveCount(0);
  });
});
