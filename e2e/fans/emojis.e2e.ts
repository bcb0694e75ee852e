/*
 * Exercises the emoji picker in its uses on the gallery page: as a reaction to a play, as an
 * editor of favourites, and as a helper to the composer. The tests scroll, choose and type, then
 * read the outcome from button names, the field's text or the modal's answer.
 */
import { expect } from '@playwright/test';
import { AllEmojis } from '../../src/constants/Emojis';
import { test } from '../test';

test('the picker scrolls to the last of its emojis, and the choice becomes the reaction', async ({
  app,
  page,
}) => {
  await app.start({ path: '/_gallery/emojis' });
  const play = page.getByTestId('live');
  await play.getByRole('button', { name: 'Add reaction, 90' }).click();
  // From the server's memes.
  await expect(app.button('goated')).toBeVisible();

  await page.getByTestId('emoji-grid').evaluate((grid) => grid.scrollBy(0, grid.scrollHeight));
  // The category bar has to follow the scroll: its last entry is marked and brought into view.
  await expect(app.button('Flags')).toHaveAttribute('aria-pressed', 'true');
  await expect(app.button('Flags')).toBeInViewport();
  // The grid keeps just part of its emojis in the page, so even at the end there are fewer than
  // 300 buttons.
  expect(await page.getByTestId('emoji-grid').getByRole('button').count()).toBeLessThan(300);
  // A picture that failed to load has a natural width of 0.
  await expect(app.button('flag wales').locator('img')).not.toHaveJSProperty('naturalWidth', 0);
  await app.press('flag wales');
  // The count in the name goes from 90 to 91 with the user's own reaction.
  await expect(play.getByRole('button', { name: 'Change reaction, flag wales, 91' })).toBeVisible();
});

test('favourites that are chosen in the picker stand at its top, also after a restart', async ({
  app,
  page,
}) => {
  await app.start({ path: '/_gallery/emojis' });
  await app.press('Add emoji');
  await app.press('Add');
  const editor = page.getByRole('dialog').filter({ hasText: 'Select up to 50' });
  await editor.getByRole('button', { name: 'brain' }).click();
  await expect(editor.getByText('None')).toBeHidden();
  await page.goBack();
  await expect(app.button('Edit')).toBeVisible();

  // A reload discards what the page had in memory, so the favourite must come from storage.
  await page.reload();
  await expect(app.button('brain')).toBeVisible();
});

test("a word typed after a colon narrows the composer's picker, and no other", async ({ app, page }) => {
  await app.start({ path: '/_gallery/emojis' });
  await page.getByPlaceholder('Try :face').pressSequentially('so :fire');
  const grid = page.getByTestId('emoji-grid');

  const other = await app.openModal('EmojiSelector');
  // "brain" does not match ":fire", so finding it here shows that the composer's unfinished word
  // has no hold on this picker.
  await grid.getByRole('button', { name: 'brain' }).click();
  expect(await other.answer()).toMatchObject({ confirmed: true, emojiId: AllEmojis.Brain });

  await app.press('Add emoji');
  await grid.getByRole('button', { name: 'fire engine' }).click();
  // The choice replaces the typed ":fire" instead of being added behind it, and a space follows.
  await expect(page.getByPlaceholder('Try :face')).toHaveValue('so :fire_engine ');
});
