/*
 * Takes a player out of a squad, renames it, opens it under its new name and deletes it, after
 * which another squad must show.
 */
import { expect } from '@playwright/test';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a squad is edited and deleted from Home', async ({ app, page }) => {
  await app.start();
  await app.press('Fantasy');
  await app.press('Manage Fantasy');
  const tiles = app.button(/^Remove /);
  await tiles.first().click();
  // A name of blanks alone must not be accepted.
  await page.getByLabel('Name').fill(' ');
  await expect(app.button('Update')).toBeDisabled();
  await page.getByLabel('Name').fill('Starters');
  await app.press('Update');
  await app.press('Starters');
  await app.press('Manage Starters');
  await expect(tiles).toHaveCount(5);
  await app.press('Delete squad');
  await app.press('Yes');
  await expect(app.button('Sleepers')).toBeVisible();
});
