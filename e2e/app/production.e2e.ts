/*
 * Runs the built site with the user agent of a phone, where links open in the browser and a press
 * can lead on to the store. The store's page is replaced by a short text, which shows when the
 * browser has got there and keeps the tests off the network.
 */
import { devices, expect } from '@playwright/test';
import { Comments } from '../../backend/comments/Comments';
import { pathTo } from '../../backend/links';
import { toPlainText } from '../../backend/richText';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

const { sport, liveGame, groupId, commentId } = seeded;

test.use({ build: 'dist/test-site', userAgent: devices['Pixel 7'].userAgent });
test.beforeEach(({ page }) =>
  page.route('https://store.example/kivo', (route) => route.fulfill({ body: 'Get the app' })),
);

test("a friend's link opens in a phone's browser, and nothing but a press leads on to the app", async ({
  app,
  page,
}) => {
  await page.goto('/u/theo');
  await expect(page.getByText('Theo Abara')).toBeVisible();
  await app.touch();
  await page.goBack();
  const profile = page.getByRole('tab', { name: 'Profile' });
  // Here the tab leaves the site. Going back afterwards must bring up the page with the tab again.
  await profile.click();
  await expect(page.getByText('Get the app')).toBeVisible();
  await page.goBack();
  await expect(profile).toBeVisible();
});

test('a link to a comment shows its thread there, over the game', async ({ page, backend }) => {
  const { content } = backend.world.of(Comments).numbered(commentId);
  await page.goto(`${pathTo('Game', liveGame.gameId, sport, groupId)}/${commentId}`);
  await expect(page.getByText(toPlainText(content))).toBeVisible();
  // Closes the thread, and the game has to be there beneath it.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId('game-header')).toBeVisible();
});
