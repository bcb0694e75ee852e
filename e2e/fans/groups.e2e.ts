/*
 * Takes a private group from its creation to a new admin, with mara and ines in two apps on one
 * backend. The steps build on each other: the code made in the first lets ines in, her comment is
 * there to be found at the end, and her removal leaves mara alone before theo is added. A separate
 * test leaves a group from within the list that puts groups in order.
 */
import { expect } from '@playwright/test';
import { Groups } from '../../backend/groups/Groups';
import { seeded } from '../../backend/seeded';
import { App } from '../support/App';
import { choosePicture } from '../support/choosePicture';
import { test } from '../test';

test.use({ playEveryMs: 0 });

const choose = ({ page }: App, option: string) => page.getByRole('menuitem', { name: option }).click();

test('a private group is created, joined by its invitation, moderated and handed over', async ({
  app: mara,
  otherPage,
  backend,
}) => {
  // Two apps and some forty steps.
  test.setTimeout(300_000);
  const ines = new App(otherPage, backend, 'ios');
  const { page } = mara;
  // Looked up anew at each call, because the group does not exist until mara has created it, and
  // its admin changes later.
  const group = () => backend.world.of(Groups).all.find(({ name }) => name === 'Tuesday Five');

  await test.step('mara creates it, and what arrives is the cropped picture', async () => {
    await mara.start();
    await mara.openScreen('Groups');
    await mara.press('Join or create a group');
    await mara.press('Create group');
    await page.getByPlaceholder('Name', { exact: true }).fill('Tuesday Five');
    // The switch takes the group out of public view, and the code that is filled in next is what
    // lets others join.
    await page.getByRole('switch', { name: 'Public' }).click();
    await page.getByPlaceholder('Code').fill('Hoops');
    await choosePicture(mara.button('Choose a picture'));
    await mara.press('Create');
    // The code was entered as "Hoops" and comes back in small letters, the form in which ines
    // types it.
    await expect(page.getByText('Join "Tuesday Five" with code "hoops" on Kivo!')).toBeVisible();
    const avatar = mara.page.locator(`img[src*="${group()?.avatar}"]`).last();
    // A natural width of 300 shows that the stored picture is the cropped one, whatever size it
    // has on the page.
    await expect(avatar).toHaveJSProperty('naturalWidth', 300);
    await page.goBack();
  });

  await test.step('ines joins with the code, and writes', async () => {
    await ines.start({ user: 'ines' });
    await ines.openScreen('Group', { groupId: String(group()?.id) });
    await ines.press('Join');
    await ines.page.getByPlaceholder('Code').fill('hoops');
    await ines.page.getByPlaceholder('Code').press('Enter');
    await expect(ines.button('Leave')).toBeVisible();
    // Opened again from the list, which shows that joining has put the group there.
    await ines.openScreen('Groups');
    await ines.press('Tuesday Five');
    await ines.page.getByPlaceholder('To Tuesday Five...').fill('Who brings the ball?');
    await ines.press('Send');
    await expect(ines.page.getByRole('article')).toContainText('Who brings the ball?');
  });

  await test.step('a timeout silences her, and a ban takes the group away', async () => {
    await page.getByPlaceholder('Search by username...').fill('ines');
    await mara.press(/Inés Marchetti/);
    await choose(mara, 'Timeout for 24 hours');
    await expect(page.getByText(/Timeout lifts in/)).toBeVisible();
    // Her page was open before the timeout began, so it is the sending that must be refused, with
    // the group's name in the message.
    await ines.page.getByPlaceholder('To Tuesday Five...').fill('Anybody?');
    await ines.press('Send');
    await expect(ines.page.getByText('You are timed out in Tuesday Five.')).toBeVisible();
    await choose(mara, 'Kick from group');
    await mara.press('Yes');
    // The ban reaches her open page by itself: the field for this group gives way to that of
    // another.
    await expect(ines.page.getByPlaceholder('To Kivo...')).toBeVisible();
    // The member count is down to mara alone. Screens that lie behind the current one stay in the
    // page as inert, and a "1" on them must not match.
    await expect(page.getByText('1', { exact: true }).and(page.locator(':not([inert] *)'))).toBeVisible();
  });

  await test.step('mara hands it to theo', async () => {
    const { world } = backend;
    // Theo joins through the backend, since the transfer needs another member and ines has just
    // been removed.
    world.of(Groups).add(world.of(Groups).asked(group()?.id), world.accounts.asked(seeded.users.theo));
    await mara.press('Settings');
    await choose(mara, 'Transfer group admin');
    await mara.press(/Theo Abara\s*Transfer/);
    // The transfer has to be confirmed by typing the new admin's name.
    await page.getByPlaceholder('Type the username of the member').fill('theo');
    await mara.press('Yes');
    await expect(page.getByRole('article')).toContainText('Who brings the ball?');
    // The admin is read from the backend, where the change may arrive after the page has moved on.
    await expect.poll(() => group()?.adminUserId).toBe(seeded.users.theo);
  });
});

test('a group that is left goes from the list that is being put in order', async ({ app, backend }) => {
  // The modal is handed the groups that the backend has on record for mara, so the names below are
  // those of her seeded groups.
  const { groups } = backend.world.accounts.asked(seeded.users.mara).user;
  await app.start({ path: '/_gallery' });
  await app.signIn('mara');
  await app.openModal('GroupReorder', { groups });
  await app.press('Leave Film Room');
  await app.press('Yes');
  await expect(app.page.getByText('Film Room')).toBeHidden();
  // Leaving one group must not disturb the others in the list.
  await expect(app.button('Leave Night Owls')).toBeVisible();
});
