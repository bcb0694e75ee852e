/*
 * Scrubs the gallery's charts by finger and by mouse, and reads the overlay to tell whether a
 * scrub is under way.
 */
import { expect } from '@playwright/test';
import { test } from '../test';

test('a finger scrubs a chart sideways, and scrolls the page from it up and down', async ({ app, page }) => {
  await app.start({ path: '/_gallery/charts' });
  const chart = page.getByTestId('scrubbed chart').first();
  const overlay = page.getByTestId('scrub overlay');
  // The overlay is there only while the finger is down, so its text is checked before the drag
  // ends.
  await app.drag(chart, { x: 190 }, { whileHeld: () => expect(overlay).toHaveText(/100.*80/) });
  await expect(overlay).toHaveCount(0);

  const top = async () => (await chart.boundingBox())?.y ?? 0;
  const before = await top();
  // A drag upwards must move the chart up with the page, and leave no overlay behind.
  await app.drag(chart, { y: -90 });
  await expect.poll(top).toBeLessThan(before);
  await expect(overlay).toHaveCount(0);
});

test.describe('in the web edition', () => {
  test.use({ edition: 'web' });

  test('the mouse scrubs while it is over the chart', async ({ app, page }) => {
    await app.start({ path: '/_gallery/charts' });
    // Hovering is enough here: no button is held.
    await page.getByTestId('scrubbed chart').first().hover();
    await expect(page.getByTestId('scrub overlay')).toHaveText(/50.*40/);
    await page.mouse.move(0, 0);
    await expect(page.getByTestId('scrub overlay')).toHaveCount(0);
  });
});
