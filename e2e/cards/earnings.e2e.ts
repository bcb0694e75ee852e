/*
 * Claims card earnings on one page, then ends the live game in the backend and follows its entry
 * from the currency history to the passes behind it.
 */
import { expect } from '@playwright/test';
import { Balances } from '../../backend/currency/Balances';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a claim pays once, and what a game has earned leads from the history to its passes', async ({
  app,
  page,
  backend: { world },
}) => {
  // Fetched before the claim and polled after it: the check counts on this same list growing.
  const booked = world.of(Balances).transactions.of(world.accounts.asked(seeded.users.mara));
  await app.start();
  await app.openScreen('UserCardHistoricalEarnings');
  await app
    .button(/^Claim \d+/)
    .first()
    .click();
  await app.press('Yes');
  await expect(page.getByText('1 NBA claim remaining')).toBeVisible();
  await expect(page.getByText(/^Claimed \d+$/)).toBeVisible();
  await expect.poll(() => booked.length).toBe(1);

  // The game has to be over before the history opens, since its earnings are looked for there.
  world.schedule.end(world.schedule.asked(seeded.liveGame));
  await app.openScreen('UserVirtualCurrency', {});
  await page.getByText('Card earnings').first().click();
  await expect(page.getByText('Legendary 3x')).toBeVisible();
});
