/*
 * Works through a large seeded collection, with the page and the backend's world checked against
 * each other. The first test selects three cards, has the sale refused because of a locked one,
 * drops that one and sells the rest. The second looks at the map of the same collection.
 */
import { expect } from '@playwright/test';
import { Cards } from '../../backend/cards/Cards';
import { seeded } from '../../backend/seeded';
import { test } from '../test';
import { collectionOfMara } from '../tour/collectionOfMara';

test.use({ playEveryMs: 0 });

test('a bulk sale with a locked card is refused; without it, count, grid and balance agree', async ({
  app,
  page,
  backend: { world },
}) => {
  const collection = collectionOfMara(world);
  const mara = world.accounts.asked(collection.userId);
  // Read before the sale, as the last check compares with it.
  const balance = mara.user.virtualCurrencyBalance ?? 0;
  const cards = page.getByTestId('card-grid').getByTestId('card');
  const count = page.getByTestId('collection-count');
  await app.start();
  await app.openScreen('EntityCollectionDisplay', { ...collection, showSettings: true });
  await expect(count).toHaveText('1,000');

  await app.press('Settings');
  await page.getByRole('menuitem', { name: 'Bulk quick sell' }).click();
  await expect(app.button('0 cards')).toBeVisible();
  // Her newest: the legendary one, the locked one and the prestiged one.
  for (const place of [0, 1, 2]) await cards.nth(place).click();
  await app.press('3 cards');
  const refusal = page.getByText('One of those cards is untouchable.');
  await expect(refusal).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(refusal).toHaveCount(0);

  // The selection has outlived the refusal, so a second click on the locked card takes it out and
  // leaves 2 of 3.
  await cards.nth(1).click();
  await app.press('2 cards');
  await app.press('Sell');
  // 1,000 less the two sold.
  await expect(count).toHaveText('998');
  // No button that counts a selection may remain, whether it says "1 card" or "2 cards".
  await expect(app.button(/^\d+ cards?$/)).toHaveCount(0);
  // With its two neighbours gone, the locked card moves from second place to first.
  await expect(cards.first()).toContainText('Epic', { ignoreCase: true });
  // A card that could no longer be found would give undefined and fail here: it has to stay on
  // record, marked as destroyed.
  await expect.poll(() => world.of(Cards).find(seeded.cards.legendary)?.isDestroyed).toBe(true);
  await expect.poll(() => mara.user.virtualCurrencyBalance).toBeGreaterThan(balance);
});

test('a map whose first categories leave room shows them all', async ({ app, page, backend: { world } }) => {
  await app.start();
  await app.openScreen('EntityCollectionDisplay', collectionOfMara(world));
  await page.getByRole('tab', { name: 'Map' }).click();
  await expect(page.getByTestId(/^map-category/)).toHaveCount(4);
});
