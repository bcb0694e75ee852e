/*
 * Puts a play into albums and rearranges a gallery of cards, both through the interface, and
 * compares the result with what the backend holds. The new album starts from a sheet opened
 * directly, the gallery from its own screen.
 */
import { expect } from '@playwright/test';
import { Albums } from '../../backend/albums/Albums';
import { Galleries } from '../../backend/albums/Galleries';
import { seeded } from '../../backend/seeded';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { choosePicture } from '../support/choosePicture';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a play goes into a new album with a cover, and stays in those that held it', async ({
  app,
  page,
  backend,
}) => {
  const { world } = backend;
  // Reads the albums anew at each call and leaves out empty ones, so an album counts only once
  // something is in it.
  const names = () =>
    world
      .of(Albums)
      .of(world.accounts.asked(seeded.users.mara))
      .filter(({ items }) => items.length > 0)
      .map(({ name }) => name);
  await app.start({ path: '/_gallery' });
  await app.openModal('VaultContent', { contentId: seeded.playId, type: ActivityEntities.Play });
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await app.press('Create album');
  await page.getByPlaceholder('Name').fill('Dunks');
  await choosePicture(app.button('Avatar'));
  await app.press('Create');
  // The play was in two albums already, and the one just created is ticked by itself: 2 + 1 = 3.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(3);
  await page.getByPlaceholder('Add a caption (optional)...').fill('Poster');
  await app.press('Add play');
  // The new album comes first, which the destructuring below relies on.
  await expect.poll(names).toEqual(['Dunks', 'Buzzer beaters', 'To watch again']);

  const [dunks] = world.of(Albums).of(world.accounts.asked(seeded.users.mara));
  expect(dunks.avatar).toBeTruthy();
  await app.openScreen('Album', { albumId: dunks.id });
  await expect(page.getByText('Poster', { exact: true }).last()).toBeVisible();
});

test('a card moves into the gap of a gallery, and the check mark saves it', async ({
  app,
  page,
  backend,
}) => {
  const { cardAlbumId } = seeded;
  // Fetched once and polled at the end, which works because the backend changes this same object.
  const gallery = backend.world.of(Galleries).asked(cardAlbumId, undefined);
  await app.start({ path: '/_gallery' });
  await app.openScreen('CardAlbum', { cardAlbumId });
  await expect(page.getByTestId('slot-2_2')).toBeVisible();
  await app.press('More');
  await page.getByRole('menuitem', { name: 'Update cards' }).click();
  await expect(app.button('Add row')).toBeVisible();
  await page.getByTestId('slot-0_0').click();
  await page.getByRole('menuitem', { name: 'Swap card' }).click();
  await app.press('Add card');
  // The first slot is now the gap, as its card has moved to the one that was free.
  await expect(page.getByTestId('slot-0_0').getByLabel('Add card')).toBeVisible();
  await app.press('Done');
  // Looks for the card by its id, since its place in the list says nothing about its row and
  // column.
  await expect
    .poll(() => gallery.items.find(({ cardId }) => cardId === seeded.cards.legendary))
    .toMatchObject({ row: 1, col: 1 });
});
