/*
 * Takes the network or the script files away from an open page, and checks what a person sees when
 * a feature then has to be loaded. The tests depend on what has been loaded before: each begins
 * signed in with the menu still to be fetched, and cuts the connection at a chosen point after
 * that. Blocked files, a lost connection and a new deployment each have their own way back.
 */
import { expect, type Page } from '@playwright/test';
import { chooseRow } from '../support/chooseRow';
import { test } from '../test';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/** Signed in, with neither the menu nor the sign-in loaded. */
test.beforeEach(({ app }) => app.start({ user: 'ines' }));

test('a feature that fails to load says so in its place, and a press loads it', async ({ page }) => {
  // Set after the start, so that the page itself has its scripts and the menu's are the first to
  // fail.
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
  // Menu and settings are open by now, so their rows can still be pressed without a connection.
  await context.setOffline(true);

  await chooseRow(page, 'Log out');
  await press(page, 'No');
  await expect(dialog).toHaveCount(0);

  await chooseRow(page, 'Add account');
  await dialog.getByRole('button', { name: 'Close', exact: true }).click();
  await expect(dialog).toHaveCount(0);

  await chooseRow(page, 'Add account');
  await expect(dialog.getByTestId('load-failed')).toBeVisible();
  // Nothing is pressed after this: the open modal has to load by itself.
  await context.setOffline(false);
  await expect(page.getByPlaceholder('Username')).toBeVisible();
});

/** The host has deleted the files of the open page, and has those of a new build, which the next load gets. */
const deploy = (page: Page) =>
  page.route('**/*', async (route) => {
    const request = route.request();
    // A page load lifts the block, so the new page gets its files. Until then scripts are answered
    // with 410, and other requests pass through.
    if (request.isNavigationRequest()) await page.unrouteAll();
    else if (request.url().endsWith('.js')) return route.fulfill({ status: 410 });
    return route.fallback();
  });

test('after a deployment, a second try that fails loads the page anew', async ({ page }) => {
  await deploy(page);
  await press(page, 'Menu');
  // The wait begins before the press, since the page could have loaded again before a later one
  // started.
  const reload = page.waitForEvent('load');
  await press(page, 'Try again');
  await reload;
  await press(page, 'Menu');
  await expect(page.getByText('@ines')).toBeInViewport();
});

test('where that would lose what was typed, the page first says so', async ({ page }) => {
  await page.getByRole('tab', { name: /^Explore/ }).click();
  const field = page.locator('textarea').first();
  await field.fill('Otters');
  await deploy(page);
  await page.getByRole('tab', { name: /^Cards/ }).click();
  await press(page, 'Try again');
  await expect(page.getByText(/loses what you have typed/)).toBeInViewport();
  // The text is still there, so the page has asked before loading anew and not after.
  await expect(field).toHaveValue('Otters');
  const reload = page.waitForEvent('load');
  await press(page, 'Restart');
  await reload;
});
