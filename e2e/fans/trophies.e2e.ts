/*
 * Edits what mara shows on her profile by pressing, dragging and holding, with the backend's shelf
 * as the measure for the top ten. The second test is about a badge that vanishes under the finger.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { Trophies } from '../../backend/trophies/Trophies';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a top ten that was picked and dragged is on the profile when the sheet has closed', async ({
  app,
  page,
  backend,
}) => {
  const { world } = backend;
  const shelf = world.of(Trophies).brawl.of(world.accounts.asked(seeded.users.mara));
  // The second trophy of the shelf, which is also the second button pressed in the editor below;
  // both have to follow the same order.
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
  // So far that the sheet would close if it followed.
  await app.drag(page.getByTestId('grip').first(), { y: 650 });
  // Index 9 is the last of ten places, so the trophy has gone from the first place to the bottom.
  await expect.poll(() => shelf.topTen.indexOf(picked)).toBe(9);

  await app.press('Done');
  // Given a list, toHaveText compares the number of the labels and their order too.
  await expect(section.getByText(/^\w{3} \d+$/)).toHaveText(shelf.topTen.map(({ label = '' }) => label));
});

test('holding a favourite badge removes it, and does not press the one that moves up', async ({
  app,
  page,
}) => {
  await app.start({ path: '/_gallery' });
  await app.openModal('UserBadges', { user: { id: seeded.users.mara }, isConfigurable: true });
  // Looked up anew at each use: once the held badge is gone, the count is 11 and the first badge
  // is the one that moved up.
  const badges = page.getByTestId('favorite-badges').locator('[aria-pressed]');
  await expect(badges).toHaveCount(12);

  // By the clock of the events it is over at once, as a tap.
  await app.drag(badges.first(), {}, { flick: true, whileHeld: () => expect(badges).toHaveCount(11) });
  // By a key, which no busy machine can stretch to a hold.
  await badges.last().press('Enter');
  await expect(badges.last()).toHaveAttribute('aria-pressed', 'true');
});
