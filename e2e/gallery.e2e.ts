/*
 * Runs on the gallery page, which shows the widgets without a backend being set up by the tests.
 * It goes through the themes looking for errors and missing pictures, then tests presses and drags
 * at their limits with raw mouse input, because a locator's own click goes to the middle and can't
 * slip or miss.
 */
import { expect, type Page } from '@playwright/test';
import { collectErrors } from './collectErrors';
import { test } from './test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('every widget is drawn in every theme without an error', async ({ page }) => {
  // Has to listen before the page is opened, or errors during loading would be lost.
  const errors = collectErrors(page);
  await page.goto('/_gallery');
  for (const theme of ['light', 'gray', 'dark']) {
    await press(page, theme);
    // Pictures load as they come into view.
    for (const section of await page.getByRole('heading').all()) await section.scrollIntoViewIfNeeded();
  }
  const widths = await page
    .locator('img')
    .evaluateAll((images) => images.map((image) => (image as HTMLImageElement).naturalWidth));
  // A picture that hasn't loaded has a natural width of 0, so the smallest width speaks for all of
  // them.
  expect(Math.min(...widths)).toBeGreaterThan(0);
  expect(errors).toEqual([]);
});

test('the page has the colour of the chosen theme before the app has loaded', async ({ page }) => {
  await page.goto('/_gallery');
  await press(page, 'light');
  await expect(page.getByRole('button', { name: 'light', pressed: true })).toBeVisible();
  const corner = { clip: { x: 0, y: 800, width: 8, height: 8 } };
  const chosen = await page.screenshot(corner);
  // Without its script files the app can't start after the reload, so the colour in the corner has
  // to come from the page itself.
  await page.route('**/*.js', (route) => route.abort());
  await page.reload();
  expect(await page.screenshot(corner)).toEqual(chosen);
});

test('presses count as far outside a button as it says', async ({ page }) => {
  await page.goto('/_gallery');
  // Clicks to the right of the button's edge, at half its height: 5 lies within a margin of 7, and
  // 14 within one of 16.
  const pressBeside = async (name: string, distance: number) => {
    const target = page.getByTestId(name);
    await target.scrollIntoViewIfNeeded();
    const box = await target.boundingBox();
    if (box) await page.mouse.click(box.x + box.width + distance, box.y + box.height / 2);
  };
  await pressBeside('default: 7 around', 5);
  await expect(page.getByText('Pressed: default: 7 around')).toBeVisible();
  await pressBeside('LargeHitSlop: 16 around', 14);
  await expect(page.getByText('Pressed: LargeHitSlop: 16 around')).toBeVisible();
  await pressBeside('none (null)', 3);
  // Still the name from the press before, so the click 3 pixels beside a button without a margin
  // has done nothing.
  await expect(page.getByText('Pressed: LargeHitSlop: 16 around')).toBeVisible();
});

test('a press that slips over the label is still a press', async ({ page }) => {
  await page.goto('/_gallery');
  const label = await page.getByRole('button', { name: 'gray' }).boundingBox();
  if (!label) throw new Error('the button has no place');
  const [x, y] = [label.x + label.width / 2, label.y + label.height / 2];
  // Goes down 6 pixels left of the middle and comes up 6 pixels right of it, with moves in
  // between.
  await page.mouse.move(x - 6, y);
  await page.mouse.down();
  await page.mouse.move(x + 6, y, { steps: 3 });
  await page.mouse.up();
  await expect(page.getByRole('button', { name: 'gray', pressed: true })).toBeVisible();
});

test('a toast stays when it is dragged down, and goes when it is flicked up, even if a finger then catches it', async ({
  page,
}) => {
  await page.goto('/_gallery');
  await press(page, 'success');
  const toast = page.getByRole('alert');
  await expect(toast).toHaveCSS('opacity', '1');
  const box = await toast.boundingBox();
  if (!box) throw new Error('the toast has no place');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  // A positive distance goes up, a negative one down. The button stays pressed, so the caller
  // decides whether to let go.
  const drag = async (distance: number) => {
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x, y - distance, { steps: 4 });
  };
  await drag(-24);
  await page.mouse.up();
  // Gives a toast that was wrongly dismissed the time to leave before it is looked for.
  await page.waitForTimeout(300);
  await expect(toast).toBeVisible();

  // On a busy machine a flick may come out too slow to be one.
  await expect(async () => {
    // A failed try ends with the button still down from the catching drag, so it is released
    // before the next toast is called.
    await page.mouse.up();
    await press(page, 'success');
    await expect(toast).toHaveCSS('opacity', '1');
    await drag(24);
    await page.mouse.up();
    // Catches the leaving toast and doesn't let go; it has to disappear all the same.
    await drag(10);
    await expect(toast).toHaveCount(0, { timeout: 1500 });
  }).toPass();
});
