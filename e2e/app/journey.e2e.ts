/*
 * Plays whole visits on one page, signing in through the form: a tour down to a player and back, a
 * link opened after a fresh load, and a start while Home gets no answer. After a step that closes
 * something, the tests wait until it has left the page before they press on, because screens
 * beneath or on their way out can hold buttons of the same name.
 */
import { expect, type Page } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { gameOnHome } from '../support/gameOnHome';
import { signIn } from '../support/signIn';
import { test } from '../test';

/**
 * Without `exact` a name matches as part of a longer one: 'Favorite' would also find 'Favorited'.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const title = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });

test('a person signs in, looks around, answers a modal and comes back', async ({ page, backend }) => {
  await page.goto('/');
  await signIn(page, 'ines');

  await page.getByRole('tab', { name: 'Explore' }).click();
  await expect(page.getByRole('tab', { name: 'Polls' })).toBeVisible();
  await page.getByRole('tab', { name: 'Home' }).click();
  // Explore has a menu button too, which is found until the tab has changed.
  await expect(page.getByRole('tab', { name: 'Polls' })).toHaveCount(0);

  await press(page, 'Menu');
  // Something moved off the edge of the window still counts as visible to Playwright, so an open
  // menu is checked by the viewport.
  await expect(page.getByText('@ines')).toBeInViewport();
  await press(page, 'Close menu');

  await page.getByRole('tab', { name: /^NBA/ }).click();
  await gameOnHome(page, backend, seeded.liveGame).click();
  await expect(page.getByTestId('game-header')).toBeVisible();
  await page.getByTestId('game-header').getByRole('link').first().click();
  await expect(title(page, 'Team')).toBeVisible();
  await page.getByRole('tab', { name: 'Players' }).click();
  // Takes a text that is a number sign and digits from end to end, such as #23, and presses the
  // last of them.
  await page
    .getByText(/^#\d+$/)
    .last()
    .click();
  await expect(title(page, 'Player')).toBeVisible();

  await press(page, 'Favorite');
  // The first press has renamed the button. Pressing it under its new name brings the question
  // that 'Yes' answers.
  await press(page, 'Favorited');
  await press(page, 'Yes');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.keyboard.press('Escape');
  await expect(title(page, 'Player')).toHaveCount(0);
  await press(page, 'Back');
  await expect(title(page, 'Team')).toHaveCount(0);
  await press(page, 'Back');
  await expect(gameOnHome(page, backend, seeded.liveGame)).toBeVisible();
});

test('a link opens its screen, and the person is still signed in', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'ines');
  // The account must have been stored by now; on an empty storage the next check would pass
  // without proving anything.
  await page.waitForFunction(() => localStorage.accounts);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('token');

  await page.goto('/u/mara');
  await expect(page.getByRole('heading', { name: 'Mara Lindqvist' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Connect' })).toBeVisible();
});

test('without the server the page says so, and mends itself when asked', async ({ page, backend }) => {
  // Set before the page loads, so that the first request for Home already fails. The pattern
  // leaves paths outside `/home/` alone.
  backend.switches.set({ on: 'GET /home/*', drop: 'request' });
  await page.goto('/');
  await signIn(page, 'ines');
  await expect(page.getByTestId('load-failed')).toBeVisible();
  // Has to come before the press, whose new request would be dropped as well.
  backend.switches.reset();
  await press(page, 'Try again');
  // Her first sport.
  await expect(gameOnHome(page, backend, seeded.games.Soccer.live)).toBeVisible();
});
