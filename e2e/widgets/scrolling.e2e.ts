/*
 * Checks how a list, a strip of tiles and a drawer scroll by mouse, finger, wheel and keys. The
 * gallery page writes out what a view goes through, and `heard` waits for that exact text, so that
 * an extra `coasts` fails a test as much as a missing one. Tests wait for the text before they
 * read `offset`, which looks only once and would otherwise catch a view in motion.
 */
import { expect, type Page } from '@playwright/test';
import { test } from '../test';

const text = (page: Page, name: string) => page.getByText(name, { exact: true });
const heard = (page: Page, what: string) => expect(text(page, what)).toBeVisible();
/**
 * The sum serves views of either direction: for one that scrolls a single way, the other term is
 * 0.
 */
const offset = (page: Page, name: string) =>
  page.getByTestId(name).evaluate((view) => view.scrollTop + view.scrollLeft);

test.beforeEach(({ app }) => app.start({ path: '/_gallery/scrolling' }));

// The four tests in this loop run once for each kind of pointer, so both must give the same texts
// and offsets.
for (const by of ['mouse', 'finger'] as const) {
  test(`a ${by} scrolls the view that goes its way, which coasts only after a fling`, async ({
    app,
    page,
  }) => {
    // The drag begins on a tile of the strip but goes up, so the list has to take it and the strip
    // has to stay at 0.
    await app.drag(text(page, 'Tile 1'), { y: -40 }, { with: by });
    await heard(page, 'list dragged, let go');
    expect(await offset(page, 'list')).toBeGreaterThan(0);

    await app.drag(text(page, 'Row 3'), { y: -120 }, { with: by, flick: true });
    await heard(page, 'list dragged, let go, coasts, rests');
    expect(await offset(page, 'strip')).toBe(0);
  });

  test(`a strip that a ${by} lets go snaps, and presses no tile`, async ({ app, page }) => {
    await app.drag(text(page, 'Tile 1'), { x: -100 }, { with: by });
    await heard(page, 'strip dragged, let go, coasts, rests');
    // The drag covers 100 px and the strip rests at 120: the snap adds the rest. A pressed tile
    // would have shown in the text, as `tile 2 pressed` does further down.
    expect(await offset(page, 'strip')).toBe(120);
  });

  test(`a long pull of a ${by} refreshes, a short one does not`, async ({ app, page }) => {
    await app.drag(page.getByTestId('list'), { y: 60 }, { with: by });
    await heard(page, 'list dragged, let go');
    await app.drag(page.getByTestId('list'), { y: 180 }, { with: by });
    // `refreshes` stands before `let go`: the refresh begins while the pointer still holds the
    // list.
    await heard(page, 'list dragged, refreshes, let go');
  });

  test(`a ${by} scrolls the list in a drawer, and takes the drawer along only from the top`, async ({
    app,
    page,
  }) => {
    const options = Array.from({ length: 40 }, (_, id) => ({ id, label: `Option ${id}` }));
    const drawer = await app.openModal('Menu', { options });
    const menu = page.getByTestId('drawer-scroll');
    // From 900 a pull of 350 has enough list above it to end near 550, and the drawer stays. From
    // 0 the same pull finds nothing left to scroll, so it moves the drawer, which closes
    // unconfirmed.
    await menu.evaluate((list) => {
      list.scrollTop = 900;
    });
    await app.drag(menu, { y: 350 }, { with: by });
    await expect.poll(() => menu.evaluate((list) => list.scrollTop)).toBeLessThan(700);

    await menu.evaluate((list) => {
      list.scrollTop = 0;
    });
    await app.drag(menu, { y: 350 }, { with: by, flick: true });
    expect(await drawer.answer()).toEqual({ confirmed: false });
  });
}

test('a wheel counts as a drag, and an animated scroll says when it has arrived', async ({ page }) => {
  await text(page, 'Tile 2').click();
  await heard(page, 'tile 2 pressed, coasts, rests');
  expect(await offset(page, 'strip')).toBe(240);
  // The mouse still rests on the tile that it clicked, so this wheel turns over the strip and must
  // move the list.
  await page.mouse.wheel(0, 100);
  await heard(page, 'list dragged, let go');
});

test('keys scroll what lies in the middle while no list has the focus', async ({ page }) => {
  await page.keyboard.press('Space');
  await heard(page, 'list dragged, let go');
  expect(await offset(page, 'list')).toBeGreaterThan(0);
});

test('a key scrolls a list only once after a click on a text in it', async ({ page }) => {
  await text(page, 'Row 3').click();
  await page.keyboard.press('PageDown');
  await heard(page, 'list dragged, let go');
  // One `PageDown` moves a little less than the visible height. Were the key acted on twice, the
  // offset would exceed it.
  const height = await page.getByTestId('list').evaluate((list) => list.clientHeight);
  expect(await offset(page, 'list')).toBeLessThan(height);
});

test.describe('in the web edition', () => {
  test.use({ edition: 'web' });
  test('a mouse selects text and does not scroll', async ({ app, page }) => {
    await app.drag(text(page, 'Row 3'), { y: -90 }, { with: 'mouse' });
    expect(await page.evaluate(() => String(getSelection()))).toContain('Row 2');
    expect(await offset(page, 'list')).toBe(0);
  });
});

test.describe('in a wide window', () => {
  test.use({ viewport: { width: 1400, height: 900 } });
  test('a wheel beside the column scrolls what lies in it', async ({ page }) => {
    // Only the height is taken from the list. At x = 100 the mouse is left of the column, and 50
    // px of wheel must still move the list by exactly 50.
    const { y } = (await page.getByTestId('list').boundingBox()) ?? { y: 0 };
    await page.mouse.move(100, y + 100);
    await page.mouse.wheel(0, 50);
    await heard(page, 'list dragged, let go');
    expect(await offset(page, 'list')).toBe(50);
  });
});
