/*
 * Checks the profile page by measuring it: where the banner, avatar and controls stand after
 * scrolling, how far a drag has moved the page, and how large the chosen pictures really are. The
 * remaining tests look at what a profile shows to others or after a change elsewhere, such as an
 * active skin, an accepted friend request or karma kept private.
 */
import { expect, type Locator } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { ConnectionTypes } from '../../src/constants/SharedConstants';
import { choosePicture } from '../support/choosePicture';
import { test } from '../test';

test.use({ playEveryMs: 0 });

/**
 * Rounds to whole pixels, so that fractions from scaling don't matter. An element without a box
 * comes out as zeros.
 */
const boxOf = async (view: Locator) => {
  const { y = 0, width = 0, height = 0 } = (await view.boundingBox()) ?? {};
  return { top: Math.round(y), width: Math.round(width), bottom: Math.round(y + height) };
};

test('scrolling folds the banner and shrinks the avatar, under controls that stand still', async ({
  app,
  page,
}) => {
  await app.start({ user: 'ines', path: `/u/${seeded.profiles.withActiveSkin}` });
  await expect(page.getByRole('heading', { name: 'Playoff Dev' })).toBeVisible();
  await page.getByTestId('profile-page').evaluate((view) => {
    // Set directly instead of by wheel, so that the sizes expected below belong to one exact
    // offset.
    view.scrollTop = 44;
  });
  await expect.poll(() => boxOf(page.getByTestId('profile-banner'))).toMatchObject({ bottom: 44 });
  await expect.poll(() => boxOf(page.getByTestId('profile-avatar'))).toMatchObject({ width: 99, top: 112 });
  await expect.poll(() => boxOf(app.button('Back'))).toMatchObject({ top: 6 });

  await app.press('Main profile');
  await expect(page.getByRole('heading', { name: 'Dev Raman' })).toBeVisible();
  // The other profile starts unscrolled, although the one before it was left at 44.
  await expect.poll(() => boxOf(page.getByTestId('profile-banner'))).toMatchObject({ top: 0 });
});

test('a drag that begins on the banner or on the avatar scrolls, and presses neither', async ({
  app,
  page,
}) => {
  await app.start();
  await app.skipIntro('karma2');
  await app.openScreen('Profile');
  for (const name of ['Change banner', 'Your avatar']) {
    await app.drag(app.button(name), { y: -200 });
    // Reads the offset and puts the page back to the top in one go, so the drag on the second
    // control starts from the same place as the first.
    const takeOffset = () =>
      page.getByTestId('profile-page').evaluate((view) => {
        const { scrollTop } = view;
        view.scrollTop = 0;
        return scrollTop;
      });
    await expect.poll(takeOffset).toBeGreaterThan(100);
  }
  await expect(page.getByRole('menu')).toHaveCount(0);
});

test('a new skin gets cropped pictures and a name, and is what another account sees', async ({
  app,
  page,
}) => {
  // Gives the size of the picture files themselves, not the size at which they are drawn, so it
  // shows whether cropping took place. The lists expected below also require that there is exactly
  // one picture.
  const sizeIn = (testId: string) =>
    page
      .getByTestId(testId)
      .locator('img')
      .evaluateAll((pictures: HTMLImageElement[]) =>
        pictures.map((each) => `${each.naturalWidth}x${each.naturalHeight}`),
      );
  await app.start({ user: 'ines', path: '/_gallery' });
  await app.skipIntro('karma2');
  await app.openScreen('Profile');
  await app.press('Add a skin');
  await expect(app.button('Edit skin')).toBeVisible();
  await choosePicture(app.button('Your avatar'));
  await expect.poll(() => sizeIn('profile-avatar')).toEqual(['300x300']);
  await choosePicture(app.button('Change banner'));
  await expect.poll(() => sizeIn('profile-banner')).toEqual(['800x320']);

  await app.press('Edit skin');
  await page.getByPlaceholder('Name').fill('Away Inés');
  await app.press('Done');
  await expect(page.getByRole('heading', { name: 'Away Inés' })).toBeVisible();
  await app.press('Manage skins');
  await app.press(/Away Inés/);
  await page.getByRole('menuitem', { name: 'Set as active skin' }).click();
  await expect(page.getByText('Active', { exact: true })).toBeVisible();

  // Starts anew as theo under the plain address of ines, so the name and pictures can only come
  // from what was saved as her active skin.
  await app.start({ user: 'theo', path: '/u/ines' });
  await expect(page.getByRole('heading', { name: 'Away Inés' })).toBeVisible();
  await expect.poll(() => sizeIn('profile-avatar')).toEqual(['300x300']);
  await expect.poll(() => sizeIn('profile-banner')).toEqual(['800x320']);
});

test('a friend request that is accepted shows on the profile behind the list', async ({ app, page }) => {
  await app.start({ path: '/u/jojo' });
  // Looked up inside the profile page, so that a button of the same name in the list above it
  // can't be taken for it.
  const friends = page.getByTestId('profile-page').getByRole('button', { name: 'Friends', exact: true });
  await app.openModal('ConnectionViewer', { type: ConnectionTypes.FriendRequest });
  await app.press('Approve jojo');
  await app.press('Done');
  await expect(friends).toBeVisible();
});

test.describe('a private member', () => {
  // A refused request is logged by the browser as an error with these words. The group keeps this
  // allowance to the one test that expects the refusal.
  test.use({ allowedErrors: /status of 403/ });

  test('is said to be one where their karma leads', async ({ app, page }) => {
    await app.start({ path: `/u/${seeded.profiles.private}` });
    await page.getByRole('button', { name: 'Karma' }).click();
    await expect(page.getByText('This member keeps that private.')).toBeVisible();
  });
});
