/*
 * Drives the search panel of Explore in a browser: typing, recalled searches, the sport it starts
 * in, and the ways to close it. Each test starts the app and goes to Explore itself. The panel is
 * found by its test id, and most steps end in an expectation that waits, so that the next one
 * meets a finished screen.
 */
import { expect } from '@playwright/test';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a person searches for a team, a member and an answer, and finds the searches again', async ({
  app,
  page,
}) => {
  await app.start();
  await page.getByRole('tab', { name: 'Explore' }).click();
  const field = page.getByRole('textbox');
  const panel = page.getByTestId('search');

  await field.pressSequentially('herons');
  await expect(page.getByText('Kivo Tip')).toBeHidden();
  await expect(panel.getByText('Port Alder Herons').first()).toBeVisible();
  // Enter gives up the field's focus but keeps its text.
  await field.press('Enter');
  await expect(field).not.toBeFocused();
  await expect(field).toHaveValue('herons');

  await field.fill('');
  // The match is exact because a result such as "Port Alder Herons" holds the same word.
  await expect(panel.getByRole('button', { name: 'herons', exact: true })).toBeVisible();
  await app.press('Best performances today');
  await expect(panel.getByText('The best performances today:')).toBeVisible();

  await page.getByRole('tab', { name: 'Members' }).click();
  await field.fill('ines');
  await expect(panel.getByText('ines', { exact: true })).toBeVisible();

  // A single step back has to undo both the panel and the move to Members.
  await page.goBack();
  await expect(panel).toBeHidden();
  await expect(page.getByRole('tab', { name: 'All', exact: true })).toHaveAttribute('aria-selected', 'true');
});

test("search shows that it looks in Home's sport, also in the last one", async ({ app, page }) => {
  await app.start();
  await page.getByRole('tab', { name: /^FC/ }).click();
  await page.getByRole('tab', { name: 'Explore' }).click();
  await page.getByRole('textbox').click();
  // At least nine tenths of the tab must be visible, so a selected tab that is scrolled out of its
  // row fails.
  await expect(page.getByRole('tab', { name: 'FC', selected: true })).toBeInViewport({ ratio: 0.9 });
});

test('a quick pull or Escape closes search, a slow pull lets it spring back', async ({ app, page }) => {
  await app.start();
  await page.getByRole('tab', { name: 'Explore' }).click();
  await page.getByRole('textbox').click();
  const panel = page.getByTestId('search');
  const example = app.button('Top plays today');

  // Both pulls cover 200 pixels; only the flick differs, so speed decides. The check while held
  // shows that the panel follows the finger before it springs back.
  await app.drag(example, { y: 200 }, { whileHeld: () => expect(panel).not.toHaveCSS('opacity', '1') });
  await expect(panel).toHaveCSS('opacity', '1');
  await app.drag(example, { y: 200 }, { flick: true });
  await expect(panel).toHaveCount(0);

  const field = page.getByRole('textbox');
  await field.click();
  await expect(panel).toHaveCSS('opacity', '1');
  // The first press only leaves the field.
  await field.press('Escape');
  await page.keyboard.press('Escape');
  await expect(panel).toHaveCount(0);
});
