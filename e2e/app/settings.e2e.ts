/*
 * Changes settings through the interface and checks that they stick: the theme's colour in the
 * backend's own accounts, the notification rules on the screen, and logging out across a reload.
 * The first two tests build on their own earlier steps, so a rule must exist before it can be
 * edited or removed. Only the last one runs as the web edition.
 */
import { expect } from '@playwright/test';
import { chooseRow } from '../support/chooseRow';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a colour from the wheel reaches the server, and outlasts a change of theme', async ({
  app,
  page,
  backend,
}) => {
  // A function, so that every poll reads the account afresh; a value taken once would stay as it
  // was before the save.
  const kept = () => backend.world.accounts.find('mara')?.user.additionalInfo?.themeInfo;
  await app.start();
  await app.openScreen('Theme');
  const wheel = page.getByLabel('Color wheel');
  await wheel.click({ position: { x: 60, y: 150 } });
  await expect(app.button(/^#/)).toBeVisible();
  // Past the rim, and the way that swipes a screen back.
  const hex = '#ff0000';
  await app.drag(wheel, { x: 180 }, { flick: true });
  await expect(app.button(hex)).toBeVisible();
  await chooseRow(page, 'Gray');
  // Gray keeps the custom colour, while Green further down must clear it to null.
  await expect.poll(kept).toMatchObject({ theme: 'gray', customThemeColorHex: hex });
  await chooseRow(page, 'Green');
  await expect.poll(kept).toMatchObject({ customThemeColorHex: null });
});

test('a team is added to the notifications, gets a rule that is edited and removed, and is swiped away', async ({
  app,
  page,
}) => {
  await app.start({ user: 'admin' });
  await app.openScreen('Notifications', { category: 'NBA' });
  await expect(page.getByText('None added yet')).toBeVisible();
  await app.press('Add NBA team');
  const dialog = page.getByRole('dialog');
  // The pattern wants a space between two word characters, so it skips one-word buttons and takes
  // the first result with a longer name. The name is read before the click, for the swipe at the
  // end.
  const found = dialog.getByRole('button', { name: /\w \w/ }).first();
  const name = await found.innerText();
  await found.click();

  await app.press('Add');
  // The switch starts on. Turning it off yields "Rated 6 or more", and turning it on again in the
  // edit yields "Any rating".
  await page.getByRole('switch', { name: 'Any rating' }).click();
  await dialog.getByRole('button', { name: 'Add', exact: true }).click();
  await expect(page.getByText('Rated 6 or more · Any period')).toBeVisible();

  await app.press(/^Plays/);
  await chooseRow(page, 'Edit');
  await page.getByRole('switch', { name: 'Any rating' }).click();
  await app.press('Update');
  await expect(app.button(/^Plays/)).toHaveText(/Any rating · Any period/);
  await app.press(/^Plays/);
  await chooseRow(page, 'Remove');
  await app.press('Yes');
  await expect(app.button('Add')).toBeVisible();

  await app.press('Back');
  // The rule screen has to be gone before the drag, or the drag could start on a screen that is
  // leaving.
  await expect(page.getByText('Trades and signings')).toHaveCount(0);
  // A negative x pulls the row to the left, which brings out Remove.
  await app.drag(app.button(name), { x: -120 }, { with: 'mouse' });
  await page.getByText('Remove', { exact: true }).click();
  await app.press('Yes');
  await expect(page.getByText('None added yet')).toBeVisible();
});

test.describe('web', () => {
  test.use({ edition: 'web' });

  test('the menu in Explore leads to logging out, which outlasts a reload', async ({ app, page }) => {
    await app.start();
    await page.getByRole('tab', { name: 'Explore' }).click();
    await app.press('Menu');
    await chooseRow(page, 'Settings');
    await chooseRow(page, 'Log out');
    await app.press('Yes');
    await expect(app.button('Sign up or Log in')).toBeVisible();
    await app.settle();
    // The page's memory is lost here, so the login button afterwards shows that logging out was
    // stored.
    await page.reload();
    await expect(app.button('Log in')).toBeVisible();
  });
});
