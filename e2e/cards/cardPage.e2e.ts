/*
 * Opens a card in a window 600 pixels high, checks that it fits, and locks it through its menu.
 * The lock is looked for twice, as a badge on the page and as a flag in the backend.
 */
import { expect } from '@playwright/test';
import { Cards } from '../../backend/cards/Cards';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ edition: 'web', viewport: { width: 1280, height: 600 }, playEveryMs: 0 });

test("a card's page fits a low window, and its menu locks the card", async ({ app, page, backend }) => {
  await app.start();
  await app.openScreen('EntityCardViewer', { cardId: seeded.cards.legendary });
  const card = page.getByTestId('card');
  await expect(card).toBeInViewport({ ratio: 0.99 });

  await card.click();
  await page.getByText('Set untouchable').click();
  await expect(card.getByRole('img', { name: 'Untouchable' })).toBeVisible();
  // Polled, because the badge may show before the backend has the change.
  await expect.poll(() => backend.world.of(Cards).asked(seeded.cards.legendary).untouchable).toBe(true);
});
