/*
 * Checks in a browser how Home behaves while it is scrolled, when its tab is pressed again, and
 * when one of its updates is followed. Both tests start the app through the shared fixtures and
 * then judge by what the page shows. The second also waits on the backend's own log of requests.
 */
import { expect } from '@playwright/test';
import { seeded } from '../backend/seeded';
import { gameOnHome } from './support/gameOnHome';
import { test } from './test';

test.use({ playEveryMs: 0 });

test('Home grows as it is scrolled, and its tab leads to the top and then to the next sport', async ({
  app,
  page,
  backend,
}) => {
  await app.start();
  const games = gameOnHome(page, backend, seeded.liveGame);
  await expect(page.getByText('Top performances')).toBeAttached();
  await expect(page.getByText('Top teams')).toHaveCount(0);
  await games.hover();
  await page.mouse.wheel(0, 700);
  await expect(page.getByText('Top teams')).toBeAttached();

  const tab = page.getByRole('tab', { name: 'Home', exact: true });
  await tab.click();
  await expect(games).toBeInViewport();
  await expect(page.getByRole('tab', { name: 'NBA', exact: true, selected: true })).toBeVisible();
  // A click may come too early to lead on, so click and check are tried again as a pair. The short
  // timeout ends a vain try after a second.
  await expect(async () => {
    await tab.click();
    await expect(page.getByText('Official NBA Data')).toHaveCount(0, { timeout: 1000 });
  }).toPass();
});

test('an update leads where it says, and stays away afterwards', async ({ app, page, backend }) => {
  await app.start();
  await page.getByRole('tab', { name: 'NFL', exact: true }).click();
  await app.press(/Game of the Night is/);
  await expect(page.getByTestId('game-header')).toBeVisible();
  // The request goes out on its own, so it is awaited before the page is left.
  await expect.poll(() => backend.requests.all.some(({ path }) => path === '/home/NFL/updates/1')).toBe(true);
  await app.settle();
  await page.goto('/');
  await expect(app.button(/Press Home once more/)).toBeVisible();
});
