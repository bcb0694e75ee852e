/*
 * Walks through the gallery as a user would, and checks what its pages share: themes, modals,
 * screens, lazy pictures, the reach of buttons, and toasts. Each test starts the app at the
 * gallery path it needs, acts through the app helper or the page, and then waits for the visible
 * outcome.
 */
import { expect } from '@playwright/test';
import { galleryPageNames } from '../../src/gallery/galleryPages';
import { centreOf } from '../support/drag';
import { test } from '../test';

test('the index leads to every page, which is drawn in every theme', async ({ app, page }) => {
  // The time grows with the gallery: 10 pages get 110 seconds.
  test.setTimeout(60_000 + galleryPageNames.length * 5_000);
  await app.start({ path: '/_gallery' });
  for (const name of galleryPageNames) {
    await app.press(name);
    await expect(page).toHaveURL(`/_gallery/${name}`);
    await app.settle();
    for (const theme of ['light', 'gray', 'dark'] as const) await app.setTheme(theme);
    // The next round presses a name in the index, so each one has to end there.
    await app.press('All pages');
  }
});

test('modals and screens open over a page', async ({ app, page }) => {
  await app.start({ user: 'theo', path: '/_gallery/texts' });
  const menu = await app.openModal('Menu', { options: [{ id: 7, label: 'Seven' }] });
  await page.getByRole('menuitem').click();
  expect(await menu.answer()).toEqual({ confirmed: true, value: 7 });
  await app.openScreen('Theme');
  await app.press('Back');
  await expect(page.getByRole('heading', { name: 'Text types' })).toBeVisible();
});

test('what takes the place of a first screen keeps its state when that has gone', async ({ app, page }) => {
  await app.start({ path: '/_gallery' });
  await app.openScreen('Top players', { sport: 'NBA' });
  // The first screen has to be gone before the state is read, or the check would prove nothing
  // about its removal.
  await expect(page.getByLabel('All pages')).toHaveCount(0);
  await app.settle();
  expect(await page.evaluate(() => kivo.inView())).toBe('Top players');
});

test('pictures load as they come into view', async ({ app, page }) => {
  await app.start({ path: '/_gallery/images' });
  // all() does not wait for elements, so the page must be drawn before its headings are gathered.
  await expect(page.getByRole('heading', { name: 'Pictures' })).toBeAttached();
  for (const section of await page.getByRole('heading').all()) await section.scrollIntoViewIfNeeded();
  // An image has a natural width of 0 until it has loaded, so a minimum above 0 means that none is
  // outstanding.
  const narrowest = () =>
    page
      .locator('img')
      .evaluateAll((images: HTMLImageElement[]) => Math.min(...images.map((image) => image.naturalWidth)));
  await expect.poll(narrowest).toBeGreaterThan(0);
});

test('the page has the colour of the chosen theme before the app has loaded', async ({ app, page }) => {
  await app.start({ user: null, path: '/_gallery' });
  await app.press('light');
  // The picture of the corner may be taken only once the theme has been applied.
  await expect(page.getByRole('button', { name: 'light', pressed: true })).toBeVisible();
  const corner = { clip: { x: 0, y: 800, width: 8, height: 8 } };
  const chosen = await page.screenshot(corner);
  // With its scripts blocked the app cannot start, so the corner after the reload shows what the
  // document paints without it.
  await page.route('**/*.js', (route) => route.abort());
  await page.reload();
  expect(await page.screenshot(corner)).toEqual(chosen);
});

test('presses count as far outside a button as it says', async ({ app, page }) => {
  await app.start({ path: '/_gallery/buttons' });
  // Clicks at the given distance beyond the right edge, halfway down. The box is relative to the
  // viewport, hence the scroll before it is measured.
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
  // This press must not count, so the text still names the button before it.
  await pressBeside('none (null)', 3);
  await expect(page.getByText('Pressed: LargeHitSlop: 16 around')).toBeVisible();
});

test('a press that slips over the label is still a press', async ({ app, page }) => {
  await app.start({ path: '/_gallery' });
  await app.drag(app.button('gray'), { x: 12 }, { with: 'mouse' });
  await expect(page.getByRole('button', { name: 'gray', pressed: true })).toBeVisible();
});

test('a toast stays when it is dragged down, and goes when it is flicked up, even if a finger then catches it', async ({
  app,
  page,
}) => {
  await app.start({ path: '/_gallery/states' });
  await app.press('lasting');
  const toast = page.getByRole('alert');
  await expect(toast).toHaveCSS('opacity', '1');
  // The point is taken once, as the toast moves and then vanishes while the later drags still need
  // the place.
  const place = await centreOf(toast);
  await app.drag(place, { y: 40 }, { flick: true });
  // One that is leaving has begun to fade after these few frames.
  await app.settle();
  await expect(toast).toHaveCSS('opacity', '1');

  await app.drag(place, { y: -24 }, { flick: true });
  // The finger comes down where the toast was and stays there: the toast must go while it is held,
  // not after its release.
  await app.drag(place, { y: -10 }, { whileHeld: () => expect(toast).toHaveCount(0) });
});
