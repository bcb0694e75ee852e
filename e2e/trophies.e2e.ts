/*
 * Picks a lineup into the top ten, drags it lower and checks that the profile shows the new order.
 * The page is driven by hand, while the backend's shelf tells when each change has arrived.
 */
import { expect } from '@playwright/test';
import { seeded } from '../backend/seeded';
import { Trophies } from '../backend/trophies/Trophies';
import { test } from './test';

test.use({ playEveryMs: 0 });

test('a top ten that was picked and dragged is on the profile when the sheet has closed', async ({
  app,
  page,
  backend,
}) => {
  const { world } = backend;
  const shelf = world.of(Trophies).brawl.of(world.accounts.asked(seeded.users.mara));
  // Counted from zero, as is `nth(1)` below: both mean the second trophy.
  const picked = shelf.all()[1];
  const section = page.getByTestId('trophies-Lineups');
  await app.start({ path: '/_gallery' });
  await app.skipIntro('karma2');
  await app.openScreen('Profile');
  await section.getByRole('button', { name: 'Manage' }).click();
  await app.press('Edit Top 10');
  await expect(page.getByTestId('top-ten-editor')).toBeVisible();

  await page.getByTestId('trophies').getByRole('button').nth(1).click();
  await expect(page.getByText('Moved into Top 10')).toBeVisible();
  await expect.poll(() => shelf.topTen[0]).toBe(picked);

  await app.settle();
  await app.drag(page.getByTestId('grip').first(), { y: 100 });
  // The pick went in at index 0, and the drag takes it down two places.
  await expect.poll(() => shelf.topTen.indexOf(picked)).toBe(2);

  await app.press('Done');
  // A list of texts checks their number and order too.
  await expect(section.getByText(/^\w{3} \d+$/)).toHaveText(shelf.topTen.map(({ label = '' }) => label));
});
