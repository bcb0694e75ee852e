/*
 * Adds a player to the favourites, drags it to the front and removes it, comparing the dialog with
 * the list that the backend keeps. The first save is held back, so the count can be seen at 4
 * before it goes through and at 5 after.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { heldSave } from '../support/changes';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a favourite is added, dragged to the front of all sports, and dropped', async ({
  app,
  page,
  backend,
}) => {
  const { accounts, directory } = backend.world;
  // Reads the backend anew at each call, which the polling below relies on.
  const kept = () => accounts.asked(seeded.users.mara).user.following.map(({ entityId }) => entityId);
  const [player] = directory.sideOf(directory.teamsOf(seeded.sport)[3]).players;
  const row = page.getByRole('link', { name: new RegExp(`${player.displayName}`) }).last();
  await app.start();
  await app.openModal('UserFavorites', { userId: seeded.users.mara, isConfigurable: true });
  await expect(page.getByText('4 in "All"')).toBeVisible();

  await app.press('Add more');
  await expect(page.getByText('Search NBA players')).toBeVisible();
  // The route has to be in place before the click. It holds just the first request that is not a
  // GET and lets later ones fall through.
  const saving = heldSave(page, { saves: '**/follow' });
  await row.click();
  const request = await saving;
  await app.button('Done').last().click();
  await expect(page.getByText('4 in "All"')).toBeVisible();
  await request.continue();
  await expect(page.getByText('5 in "All"')).toBeVisible();
  await expect(page.getByText('Add favorites', { exact: true })).toHaveCount(0);

  await app.drag(row.getByTestId('grip'), { y: -170 });
  await expect.poll(() => kept()[0]).toBe(player.id);

  await row.getByRole('button').first().click();
  await expect(page.getByText('4 in "All"')).toBeVisible();
  await expect.poll(kept).not.toContain(player.id);
});
