/*
 * Leads a pass through its whole life as ines: bought, nicknamed, boosted, paid for a game, and
 * resold. The page does the buying and selling, while the backend ends the game and settles its
 * earnings. The balance is compared with its starting value after the purchase and again after the
 * resale.
 */
import { expect } from '@playwright/test';
import { Earnings } from '../../backend/earnings/Earnings';
import { Passes } from '../../backend/passes/Passes';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a pass is got, named, boosted, earns, and is resold', async ({ app, page, backend }) => {
  const { world } = backend;
  const ines = world.accounts.asked(seeded.users.ines);
  const balance = () => ines.user.virtualCurrencyBalance;
  const before = balance();
  const match = world.schedule.match(seeded.liveGame.gameId);
  if (!match) throw new Error('The live game is missing');
  // The player comes from the home team of the live game, so that ending this game can bring the
  // pass earnings.
  const [star] = world.directory.rosterOf(match.home.team);
  const series = { sport: star.sport, entityType: 'Player', entityId: star.id } as const;
  const card = page.getByTestId('pass-card').last();

  await app.start({ user: 'ines', path: '/_gallery' });
  await app.openScreen('UserPassEntity', series);
  await app.press('Get card');
  await app.press('Yes');
  await page.getByRole('group', { name: 'Nickname' }).getByRole('button').click();
  await page.getByPlaceholder('My GOAT').fill('The Comet');
  await app.press('Send');
  await app.press('Done');
  await expect(card).toContainText('The Comet');
  await expect.poll(balance).toBe(before - 200);

  await card.click();
  // The boosters are the buttons whose names end in x and one digit, such as "x2".
  await page.getByRole('button', { name: /x\d$/ }).first().click();
  await expect(page.getByText('Booster applied')).toBeVisible();

  world.schedule.end(match);
  // Settled only after the game has ended, and before the pass is read for what it has earned.
  world.of(Earnings).settle(match);
  const [{ earned }] = world.of(Passes).of(ines);
  expect(earned).toBeGreaterThan(0);

  await card.click();
  await page.getByText('Manage card').click();
  await app.press('Resell card');
  await page.getByRole('textbox').fill('resell');
  await app.press('Yes');
  // The pass cost 200 and the resale returns 100, with the earnings on top. If it earned 30, the
  // balance ends at before - 200 + 100 + 30, which is 70 below the start.
  await expect.poll(balance).toBe(before - 100 + earned);
  await expect(page.getByText('Card holders')).toHaveCount(0);
});
