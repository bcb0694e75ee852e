/*
 * Checks navigation in the iOS, Android and web editions: swipes, the browser's Back and Forward,
 * the address and the width of the page. The tests stack screens, menus and modals and then go
 * back one step at a time, checking what appears beneath. Several finish by going back once more
 * to the gallery page that came before the app, which proves that no history entry was left over.
 * Positions are polled, because they are reached by animation.
 */
import { expect, type Page } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { chooseRow } from '../support/chooseRow';
import { test } from '../test';

const player = { playerId: seeded.playerId, sport: seeded.sport };
const team = { teamId: seeded.teamId, sport: seeded.sport };

const title = (page: Page, name: string | RegExp) => page.getByRole('heading', { name, exact: true });

/** Back from the app's first screen leads to the page before it, which is the one that signed in. */
async function expectBackToLeave(page: Page) {
  // Waits just until the navigation is committed, as the address is what counts here, not the
  // loading of that page.
  await page.goBack({ waitUntil: 'commit' });
  await expect(page).toHaveURL(/_gallery/);
}

for (const pointer of ['finger', 'mouse'] as const) {
  test(`on iOS a ${pointer} swipes a card back and pulls the menu out`, async ({ app, page }) => {
    await app.start();
    await app.openScreen('Player', player);
    // A slow drag of 60 pixels is too little: the card returns to 0. The flick of 150 below closes
    // it.
    await app.drag(title(page, 'Player'), { x: 60 }, { with: pointer });
    await expect.poll(async () => (await app.button('Back').boundingBox())?.x).toBe(0);
    await app.drag(title(page, 'Player'), { x: 150 }, { with: pointer, flick: true });
    await expect(app.button('Back')).toHaveCount(0);

    // Hidden elements are included so that the tab is still found when the menu or a card takes it
    // out of the accessibility tree.
    const home = page.getByRole('tab', { name: 'Home', includeHidden: true });
    const tabsEdge = async () => (await home.boundingBox())?.x;
    const whileHeld = () => expect.poll(tabsEdge).toBeGreaterThan(180);
    // Checked twice: while the pointer is still down the tabs have to follow it past 180, and
    // after release they come to rest at 292. Dragging the other way brings them back to 0.
    await app.drag(home, { x: 250 }, { with: pointer, whileHeld });
    await expect.poll(tabsEdge).toBe(292);
    await app.drag({ x: 360, y: 400 }, { x: -250 }, { with: pointer });
    await expect.poll(tabsEdge).toBe(0);
  });
}

for (const edition of ['android', 'web'] as const) {
  test.describe(edition, () => {
    test.use({ edition });

    test('Back closes a modal, the screens and the menu one by one, and then leaves', async ({
      app,
      page,
    }) => {
      await app.start();
      // The web app's Home has no header.
      if (edition === 'web') await app.openScreen('Explore');
      await app.press('Menu');
      await chooseRow(page, 'Settings');
      await app.openScreen('Player', player);
      await app.openScreen('Team', team);
      const modal = await app.openModal('Confirmation', { header: 'Sure?' });
      await expect(page.getByRole('dialog')).toBeVisible();

      // Listed from the top down, in the order Back uncovers them. The first Back closes the modal
      // and shows Team, then come Player and Settings, then the open menu, and the fifth leaves
      // the menu closed.
      const screens = ['Team', 'Player', 'Settings'].map((name) => title(page, name));
      for (const beneath of [...screens, app.button('Close menu'), app.button('Menu')]) {
        await page.goBack();
        await expect(beneath).toBeVisible();
      }
      // Closing by Back counts as a refusal, so whoever opened the modal still gets an answer.
      expect(await modal.answer()).toEqual({ confirmed: false });
      await expectBackToLeave(page);
    });
  });
}

test.describe('web', () => {
  test.use({ edition: 'web' });

  test('the dot that waiting card pulls make leads to them', async ({ app, page }) => {
    await app.start();
    await page.getByRole('tab', { name: 'Explore' }).click();
    await app.press('Menu');
    await chooseRow(page, 'Card pulls');
    await expect(page.getByText('3 pulls remaining')).toBeVisible();
  });
});

test('screens closed in the app, Forward and a reload cost no extra press of Back', async ({ app, page }) => {
  await app.start();
  await app.openScreen('Team', team);
  await app.openScreen('Player', player);
  await app.openScreen('Settings');
  await expect(title(page, 'Settings')).toBeVisible();
  await app.press('Back');
  await expect(title(page, 'Player')).toBeVisible();
  await page.goBack();
  await expect(title(page, 'Team')).toBeVisible();
  // Player was closed by Back, and Forward must not bring it back: Team stays, and after the
  // reload a single Back leaves the app.
  await page.goForward();
  await expect(title(page, 'Team')).toBeVisible();
  await page.reload();
  await expect(app.button('Menu')).toBeVisible();
  await expectBackToLeave(page);
});

test('Back closes a menu that a finger has held open', async ({ app, page }) => {
  await app.start();
  const place = await page.getByRole('tab', { name: 'Groups' }).boundingBox();
  const session = await page.context().newCDPSession(page);
  // A touch held for 800 ms, sent through the browser's protocol so that it arrives as a real long
  // press. It lands 20 pixels inside the tab's corner.
  await session.send('Input.synthesizeTapGesture', {
    x: (place?.x ?? 0) + 20,
    y: (place?.y ?? 0) + 20,
    duration: 800,
    gestureSourceType: 'touch',
  });
  await expect(page.getByRole('menu')).toBeVisible();
  // The menu is visible before its history entry is sure to exist. Going back too early would
  // leave the app instead of closing the menu.
  await expect.poll(() => page.evaluate(() => history.state)).not.toBeNull();
  await page.goBack();
  await expect(page.getByRole('menu')).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Groups' })).toBeVisible();
});

test("Back leads from a link's screen to Home, and the address follows", async ({ app, page }) => {
  await app.start({ path: '/u/ines' });
  await expect(page.getByRole('tab', { name: 'Home' })).toBeHidden();
  await expect(page).toHaveURL('/u/ines?as=ios');
  await app.touch();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(page).toHaveURL('/?as=ios');
  await expectBackToLeave(page);
});

test('on a wide page the phone app is as wide as a phone, and a tab keeps its edition', async ({ page }) => {
  await page.setViewportSize({ width: 1400, height: 900 });
  const bar = page.getByRole('tablist', { includeHidden: true }).last();
  const width = async () => (await bar.boundingBox())?.width;
  // The order matters: the last address names no edition and has to keep the 620 of the web
  // edition chosen just before it in the same tab.
  for (const [address, expected] of Object.entries({ '/?as=android': 430, '/?as=web': 620, '/': 620 })) {
    await page.goto(address);
    await expect.poll(width).toBe(expected);
  }
});
