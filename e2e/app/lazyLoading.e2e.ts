import { expect, type Page } from '@playwright/test';
import { chooseRow } from '../support/chooseRow';
import { test } from '../test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** Signed in, with neither the menu nor the sign-in loaded. */
test.beforeEach(({ app }) => app.start({ user: 'ines' }));

test('a feature that fails to load says so in its place, and a press loads it', async ({ page }) => {
  await page.route('**/*.js', (route) => route.abort());
  await press(page, 'Menu');
  await expect(page.getByTestId('load-failed')).toBeInViewport();
  await page.unrouteAll();
  await press(page, 'Try again');
  await expect(page.getByText('@ines')).toBeInViewport();
});

test("offline the generic modals open; a feature's can be left, and loads when the connection returns", async ({
  page,
  context,
}) => {
  const dialog = page.getByRole('dialog');
  await press(page, 'Menu');
  await chooseRow(page, 'Settings');
  await expect(page.getByText('Add account')).toBeInViewport();
  await context.setOffline(true);

  await chooseRow(page, 'Log out');
  await press(page, 'No');
  await expect(dialog).toHaveCount(0);

  await chooseRow(page, 'Add account');
  await dialog.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(dialog).toHaveCount(0);

  await chooseRow(page, 'Add account');
  await expect(dialog.getByTestId('load-failed')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByPlaceholder('Username')).toBeVisible();
});
