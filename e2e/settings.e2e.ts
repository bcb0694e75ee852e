/*
 * Changes settings through the app's own pages and checks that they last. The theme test compares
 * with the account that the backend holds, the notifications test with what the page lists.
 */
import { expect } from '@playwright/test';
import { chooseRow } from './support/chooseRow';
import { test } from './test';

test.use({ playEveryMs: 0 });

test('a colour from the wheel reaches the server, and outlasts a change of theme', async ({
  app,
  page,
  backend,
}) => {
  // Read afresh at each poll, since the choice reaches the server some time after the click.
  const kept = () => backend.world.accounts.find('mara')?.user.additionalInfo?.themeInfo;
  await app.start();
  await app.openScreen('Theme');
  await page.getByLabel('Color wheel').click({ position: { x: 60, y: 150 } });
  // Which colour lies under the click is not fixed here, so the button's text is kept for the
  // comparison.
  const hex = await app.button(/^#/).innerText();
  await chooseRow(page, 'Gray');
  await expect.poll(kept).toMatchObject({ theme: 'gray', customThemeColorHex: hex });
  // Gray kept the custom colour, but green must clear it.
  await chooseRow(page, 'Green');
  await expect.poll(kept).toMatchObject({ customThemeColorHex: null });
});

test('a team is added to the notifications, gets a rule, and is swiped away', async ({ app, page }) => {
  await app.start({ user: 'admin' });
  await app.openScreen('Notifications', { category: 'NBA' });
  await expect(page.getByText('None added yet')).toBeVisible();
  await app.press('Add NBA team');
  const dialog = page.getByRole('dialog');
  // Asks for a space between two word characters, so a button such as `Add` is passed over and a
  // name of two words is found.
  const found = dialog.getByRole('button', { name: /\w \w/ }).first();
  const name = await found.innerText();
  await found.click();

  await app.press('Add');
  await page.getByRole('switch', { name: 'Any rating' }).click();
  await dialog.getByRole('button', { name: 'Add', exact: true }).click();
  await expect(page.getByText('Rated 6 or more · Any period')).toBeVisible();

  await app.press('Back');
  await expect(page.getByText('Add another')).toHaveCount(0);
  // Dragging the row to the left uncovers `Remove`.
  await app.drag(app.button(name), { x: -120 });
  await page.getByText('Remove', { exact: true }).click();
  await app.press('Yes');
  await expect(page.getByText('None added yet')).toBeVisible();
});
