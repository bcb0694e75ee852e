/*
 * Drives the gallery's fields, sliders, toggles and card strips, and compares the sizes, places
 * and reported values that follow. Sizes are polled, since they may change some frames after the
 * input.
 */
import { expect, type Locator } from '@playwright/test';
import { test } from '../test';

const heightOf = (target: Locator) => () => target.evaluate((element) => element.clientHeight);

test('a field grows and shrinks with its lines, and keeps the focus when it is cleared', async ({
  app,
  page,
}) => {
  await app.start({ path: '/_gallery/inputs' });
  const field = page.getByLabel('several lines');
  // Two lines take 62 pixels and three take 82, so a line adds 20. Nine would need 202, but the
  // field stops at 108. Going back to 2 lines shows that it shrinks too.
  for (const [lines, height] of [
    [3, 82],
    [9, 108],
    [2, 62],
  ]) {
    await field.fill(Array(lines).fill('a').join('\n'));
    await expect.poll(heightOf(field)).toBe(height);
  }
  await field.locator('..').getByLabel('Clear').click();
  await expect.poll(heightOf(field)).toBe(42);
  await expect(field).toBeFocused();
  await field.press('Escape');
  await expect(field).not.toBeFocused();
});

test('a slider follows finger, mouse and keys, and stays in its range', async ({ app, page }) => {
  await app.start({ path: '/_gallery/inputs' });
  const slider = page.getByRole('slider', { name: 'ends between steps' });
  const reported = (value: number) => expect(page.getByText(`steps: reported ${value}`)).toBeVisible();
  // The 95 reported here is no multiple of the 10 that an arrow key adds.
  await app.drag(slider, { x: 190 });
  await reported(95);
  await app.drag(slider, { x: -75 }, { with: 'mouse' });
  await reported(30);
  // A click lands in the middle of the slider, which gives 50 whatever the value was before.
  await slider.click();
  await reported(50);
  await slider.press('ArrowRight');
  await reported(60);
  // Enter must change nothing: the next arrow goes on from 60 to 70.
  await slider.press('Enter');
  await slider.press('ArrowRight');
  await reported(70);
});

test('the knob of a segmented toggle comes to lie under the chosen tab', async ({ app, page }) => {
  await app.start({ path: '/_gallery/choosers' });
  const toggle = page.getByText('segmented', { exact: true }).locator('..').getByRole('tablist');
  const tab = toggle.getByRole('tab', { name: 'Season' });
  await tab.press('Enter');
  // Adds up how far the knob, the first child of the toggle, is from the tab in left edge, top
  // edge and width. It nears 0 as the knob comes to rest.
  const distance = async () => {
    const [knob, segment] = [await toggle.locator('> *').first().boundingBox(), await tab.boundingBox()];
    return knob && segment && Math.hypot(knob.x - segment.x, knob.y - segment.y, knob.width - segment.width);
  };
  await expect.poll(distance).toBeLessThan(1.5);
});

test.describe('in the web edition', () => {
  test.use({ edition: 'web' });
  test('a short page loads on by itself, and a mouse drags a strip of cards', async ({ app, page }) => {
    await app.start({ path: '/_gallery/scrollframes' });
    // Nothing has been scrolled yet, so this row can only have come by itself.
    await expect(page.getByText('Row 16')).toBeAttached();
    const card = (number: number) => page.getByText(`Card ${number}`).locator('..');
    await app.drag(card(1), { x: -160 }, { with: 'mouse' });
    // The cards grow as the offset that they share brings them to the middle.
    const widthOf = async (number: number) => (await card(number).boundingBox())?.width ?? 0;
    await expect.poll(async () => (await widthOf(2)) - (await widthOf(1))).toBeGreaterThan(10);
  });
});
