/*
 * Checks how the gallery's list and strip scroll under a mouse, a finger and a wheel. The page
 * writes out what its views report, so `heard` compares the whole course of events as one exact
 * text, and `offset` tells where a view came to rest.
 */
import { expect, type Page } from '@playwright/test';
import { drag } from './hand';
import { test } from './test';

const text = (page: Page, name: string) => page.getByText(name, { exact: true });
const heard = (page: Page, what: string) => expect(text(page, what)).toBeVisible();
/**
 * Each of the two views scrolls along one axis, so the sum is its offset whichever axis that is.
 */
const offset = (page: Page, name: string) =>
  page.getByTestId(name).evaluate((view) => view.scrollTop + view.scrollLeft);

test.beforeEach(async ({ page }) => {
  await page.goto('/_gallery');
  await page.getByTestId('list').evaluate((list) => list.scrollIntoView({ block: 'center' }));
});

for (const by of ['mouse', 'finger'] as const) {
  test(`a ${by} scrolls the view that goes its way, which coasts only after a fling`, async ({ page }) => {
    // The drag begins on the strip but goes upwards, so the list has to take it.
    await drag(text(page, 'Tile 1'), { by, y: -40 });
    await heard(page, 'list dragged, let go');
    expect(await offset(page, 'list')).toBeGreaterThan(0);

    await drag(text(page, 'Row 3'), { by, y: -120, isFling: true });
    await heard(page, 'list dragged, let go, coasts, rests');
    expect(await offset(page, 'strip')).toBe(0);
  });

  test(`a strip that a ${by} lets go snaps, and presses no tile`, async ({ page }) => {
    await drag(text(page, 'Tile 1'), { by, x: -100 });
    await heard(page, 'strip dragged, let go, coasts, rests');
    // The pull of 100 pixels ends between two stops and snaps on to 120. Pressing tile 2 below
    // likewise leads to 240, twice that.
    expect(await offset(page, 'strip')).toBe(120);
  });

  test(`a long pull of a ${by} refreshes, a short one does not`, async ({ page }) => {
    // The pull that refreshes must be longer than 60 pixels and no longer than 180.
    await drag(text(page, 'Row 0'), { by, y: 60 });
    await heard(page, 'list dragged, let go');
    await drag(text(page, 'Row 0'), { by, y: 180 });
    await heard(page, 'list dragged, refreshes, let go');
  });
}

test('a wheel counts as a drag, and an animated scroll says when it has arrived', async ({ page }) => {
  await text(page, 'Tile 2').click();
  await heard(page, 'tile 2 pressed, coasts, rests');
  expect(await offset(page, 'strip')).toBe(240);
  // The pointer still rests on the strip's tile, yet a vertical turn goes to the list.
  await page.mouse.wheel(0, 100);
  await heard(page, 'list dragged, let go');
});

test.describe('in the web edition', () => {
  test.use({ edition: 'web' });
  test('a mouse selects text and does not scroll', async ({ page }) => {
    await drag(text(page, 'Row 3'), { y: -90 });
    expect(await page.evaluate(() => String(getSelection()))).toContain('Row 2');
    expect(await offset(page, 'list')).toBe(0);
  });
});
