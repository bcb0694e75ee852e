/*
 * Turns three copies of a card into one prestige card through the crafting dialog. The copies are
 * minted in the backend before the app starts, and the result is compared with the row's own text
 * and with the account's card count.
 */
import { expect } from '@playwright/test';
import { Cards } from '../../backend/cards/Cards';
import { seeded } from '../../backend/seeded';
import { test } from '../test';
import { seasonOf } from '../tour/crafting';

test.use({ playEveryMs: 0 });

test('three copies become a prestige card, and their row counts them off', async ({ app, page, backend }) => {
  const { world } = backend;
  const mara = world.accounts.asked(seeded.users.mara);
  // More than she has of any other card, so that they come first.
  const { moment } = world.of(Cards).asked(seeded.cards.legendary);
  world.of(Cards).mint(mara, Array(40).fill({ moment, rarity: 1 }));
  // Read after the minting, so that the last check sees what the crafting alone has changed.
  const count = mara.user.cardCount ?? 0;

  await app.start({ path: '/_gallery' });
  await app.openModal('CardPrestige', { ...seasonOf(world), level: 1, defaultView: 'ready' });
  const row = page.getByTestId('prestige-possibility').first();
  const owned = row.getByText(/\d+ cards owned/);
  // parseInt stops at the space: "43 cards owned" gives 43.
  const before = Number.parseInt(await owned.innerText(), 10);
  await row.getByRole('button', { name: 'Create', exact: true }).click();
  await app.press('Prestige');
  await app.press('Yes');
  await expect(page.getByText('Prestige 1 created')).toBeVisible();
  await app.press('Continue');
  await expect(app.button('Prestige')).toBeEnabled();
  await app.button('Close').last().click();

  await expect(owned).toHaveText(`${before - 3} cards owned`);
  // Three copies go and one prestige card comes: 100 cards would become 98.
  await expect.poll(() => mara.user.cardCount).toBe(count - 2);
});
