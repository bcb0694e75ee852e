/*
 * Books 9000 karma for ines straight into the backend's world before the app starts, then follows
 * it through the screens: the history shows it as +9k, the day's board puts her first, and the
 * overall board is still led by admin.
 */
import { expect } from '@playwright/test';
import { Karma } from '../../backend/karma/Karma';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test("won karma leads the history and the day's board, which scrolls on past its first page", async ({
  app,
  page,
  backend: { world },
}) => {
  const account = world.accounts.asked(seeded.users.ines);
  world.of(Karma).book({ account, amount: 9000, type: 'Poll', display: 'Won the big one' });
  await app.start({ user: 'ines' });
  await app.openScreen('KarmaFeed', { userId: account.user.id, userName: 'ines', karma: account.user.karma });
  await expect(app.button(/\+9k Won the big one/)).toBeVisible();

  await app.press(/1st Day/);
  await expect(page.getByText(/^You are 1st with/)).toBeVisible();
  await app.button(/^4 /).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    // The pattern takes ranks 30 to 99, so the wheel has to turn until rows far below the first
    // ones are attached.
    await expect(app.button(/^[3-9]\d /).first()).toBeAttached({ timeout: 500 });
  }).toPass();

  await page.getByRole('tab', { name: 'Overall' }).click();
  await expect(app.button(/^1 admin/)).toBeVisible();
});
