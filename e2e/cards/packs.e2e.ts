/*
 * Follows a pack from an empty purse to the summary of its cards. The balance is first brought
 * down in the backend, so the purchase has to pass through a top-up. Then the page is driven by
 * drags, flicks and the Back button, and at the end the account's transactions must show one entry
 * for each step that moved Zib.
 */
import { expect } from '@playwright/test';
import { Balances } from '../../backend/currency/Balances';
import { seeded } from '../../backend/seeded';
import { test } from '../test';
import { seasonOf } from '../tour/crafting';

test.use({ playEveryMs: 0 });

test('who is too poor tops up, drags the pack open, swipes, and sells a card: each is booked once', async ({
  app,
  page,
  backend,
}) => {
  const { world } = backend;
  const mara = world.accounts.asked(seeded.users.mara);
  const balances = world.of(Balances);
  // Booking the difference leaves exactly 99, one short of the pack's 100: a balance of 500 needs
  // 99 - 500 = -401.
  balances.book(mara, 99 - mara.user.virtualCurrencyBalance, 'Spent');
  // Playwright dismisses dialogs that have no listener, which would turn down a confirmation
  // during the purchase.
  page.on('dialog', (dialog) => dialog.accept());
  await app.start({ path: '/_gallery' });
  const modal = await app.openModal('PackPurchase', { ...seasonOf(world), packIdentifer: 'general' });

  await app.press('1,100 Zib for $9.99');
  await app.press('Apple');
  await app.press('Buy pack');
  const pack = page.getByTestId('pack');
  await app.drag(pack, { x: 40, y: -30 });
  await app.drag(pack, { x: 130, y: 100 });
  const count = page.getByTestId('card-count');
  await expect(count).toHaveText('Card 1 of 5');

  // Back is the header's button here: it must not take the cards away.
  await page.goBack();
  await expect(count).toHaveText('Card 2 of 5');
  const card = page.getByTestId('revealed-card');
  // Let go at rest, it springs back.
  await app.drag(card, { x: -150 });
  await expect(count).toHaveText('Card 2 of 5');
  // The distance is the same as in the drag that sprang back, so it is the speed at release that
  // sends the card away.
  const swipe = () => app.drag(card, { x: -150 }, { flick: true });
  await swipe();
  await expect(count).toHaveText('Card 3 of 5');

  await page.getByTestId('card').click();
  await page.getByText('Quick sell').click();
  await app.press('Sell');
  await expect(page.getByText('Sold', { exact: true })).toBeVisible();

  for (const next of ['Card 4 of 5', 'Card 5 of 5', 'Pack summary']) {
    await swipe();
    await expect(page.locator('body')).toContainText(next);
  }
  // The summary still has to know that one of the cards was sold on the way.
  await expect(page.getByText('Sold', { exact: true })).toBeVisible();
  await app.press('Done');
  expect(await modal.answer()).toMatchObject({ confirmed: true });
  // Gains become true, whatever their amount, and losses keep their value. The newest comes first:
  // the card's sale, the pack, the top-up, and the spending that began the test.
  await expect
    .poll(() => balances.transactions.of(mara).map(({ value }) => Math.sign(value) > 0 || value))
    .toEqual([true, -100, true, -401]);
});
