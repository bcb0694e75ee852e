/*
 * Checks in a browser that a drag is not taken for a press, nor a double click for two. Each test
 * starts signed in on the first page, makes its gestures with the helpers from `./hand`, and
 * judges by the heading or dialog that is left.
 */
import { expect, type Page } from '@playwright/test';
import { doubleClick, drag } from './hand';
import { signIn } from './signIn';
import { test } from './test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const title = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'ines');
});

test('a drawer that is dragged by its button is not confirmed', async ({ page }) => {
  await button(page, 'Menu').click();
  await button(page, 'Log out').click();
  await drag(button(page, 'Confirm'), { y: 40 });
  // This click also proves that the drag left the drawer open.
  await button(page, 'Cancel').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(title(page, 'ines')).toBeVisible();
});

test('a double click opens one screen and closes one', async ({ page }) => {
  await doubleClick(page.getByText('Final', { exact: true }).first());
  await button(page, 'Open a player').click();
  await expect(title(page, 'Player')).toBeVisible();
  // The double click must close the player alone: the game's heading has to appear, not `Today`.
  await doubleClick(button(page, 'Back'), () => expect(title(page, / @ /)).toBeVisible());
  await button(page, 'Open a team').click();
  await expect(title(page, 'Team')).toBeVisible();

  // Single clicks count, however quickly they follow each other.
  await button(page, 'Back').click();
  // Two single clicks close two screens, the team and then the game.
  await button(page, 'Back').click();
  await expect(title(page, 'Today')).toBeVisible();
});

test('a finger swipes a card back across its scroll view', async ({ page }) => {
  await page.getByText('Final', { exact: true }).first().click();
  // The swipe starts on a button, which must not open the player.
  await drag(button(page, 'Open a player'), { by: 'finger', x: 190, isFling: true });
  await expect(title(page, 'Today')).toBeVisible();
});
