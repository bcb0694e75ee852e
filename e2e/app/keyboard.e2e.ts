/*
 * Uses the app with the keyboard and checks at the stops of Tab that a person could see where the
 * focus is. `tabOn` presses Tab once and polls `lostFocus` inside the page until it finds nothing
 * wrong; `tabTo` repeats that until a given element is reached. So the tests that merely press Tab
 * in a loop still check something: they fail at the first stop that stays hidden, covered or
 * unmarked.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import type { App } from '../support/App';
import { gameOnHome } from '../support/gameOnHome';
import { test } from '../test';

/** What has the focus, if a person could not tell: it is out of view or covered, or has neither a ring nor a caret. */
function lostFocus() {
  const focused = document.activeElement as HTMLElement;
  // Past the last stop, a browser's own buttons are next.
  if (focused === document.body) return null;
  const { top, bottom, left, right } = focused.getBoundingClientRect();
  // A part in view is enough: in a window 360 high, a row from 340 to 400 passes.
  const isInView = bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
  // Looks at the centre alone. Where that lies outside the window the answer is null, as for the
  // row from 340 to 400 with its centre at 370, and the row then counts as not covered.
  const onTop = document.elementFromPoint((left + right) / 2, (top + bottom) / 2);
  // A hit on a child, such as the icon in a button, or on a parent is no cover; an element from
  // another branch is.
  const isCovered = onTop && !focused.contains(onTop) && !onTop.contains(focused);
  const hasMark = focused.matches('input, textarea') || getComputedStyle(focused).outlineStyle !== 'none';
  // Null means that all is well. Otherwise the start of the element's HTML comes back, so that the
  // failed poll shows where the focus was.
  return isInView && !isCovered && hasMark && !focused.closest('[inert]')
    ? null
    : focused.outerHTML.slice(0, 300);
}

async function tabOn(page: Page) {
  await page.keyboard.press('Tab');
  // The page may scroll there a moment later.
  await expect.poll(() => page.evaluate(lostFocus), { intervals: [20, 50, 100] }).toBeNull();
}

async function tabTo(app: App, target: Locator) {
  const { page } = app;
  // A screen or drawer that opens takes the focus on its way in.
  await app.settle();
  // A focused parent of the target counts too. The body is left out, as it contains everything and
  // would end the search at once.
  const holdsFocus = () =>
    target.evaluate(
      (element) => document.activeElement?.contains(element) && document.activeElement !== document.body,
    );
  // The check follows the press, so a target that has the focus already is found when Tab comes
  // round to it again. Sixty stops without success end in the error below.
  for (let stops = 0; stops < 60; stops++) {
    await tabOn(page);
    if (await holdsFocus()) return;
  }
  throw new Error('Tab does not lead there');
}

test('with the keyboard alone a person signs in, opens a live game and comments', async ({
  app,
  page,
  backend,
}) => {
  const { keyboard } = page;
  await app.start({ user: null });
  await app.skipIntro('comments');
  await tabTo(app, app.button('Log in'));
  await keyboard.press('Enter');
  // The typing below goes to whatever has the focus, so it must have reached the field first.
  await expect(page.getByPlaceholder(/^Username,/)).toBeFocused();
  await keyboard.type('mara');
  await keyboard.press('Tab');
  await keyboard.type('mara-plays');
  await keyboard.press('Enter');

  const game = gameOnHome(page, backend, seeded.liveGame);
  await game.waitFor();
  await tabTo(app, game);
  await keyboard.press('Space');
  await tabTo(app, app.button('Game chat'));
  await keyboard.press('Enter');

  const field = page.getByRole('dialog').getByRole('textbox');
  await field.waitFor();
  await tabTo(app, field);
  await keyboard.type('What a quarter');
  await tabTo(app, app.button('Send'));
  await keyboard.press('Enter');
  await expect(page.getByText('What a quarter', { exact: true })).toBeVisible();
  await keyboard.press('Escape');
  // Closing the dialog has to give the focus back to the button that opened it, or the person
  // would have to start over.
  await expect(app.button('Game chat')).toBeFocused();
});

test("a game's bar covers no row that the focus goes to", async ({ app, page }) => {
  await app.start();
  await app.openScreen('Game', seeded.liveGame);
  // Begins at the fifth such button, since `nth` counts from 0.
  await app.button('Share').nth(4).focus();
  // Some four rows of it.
  for (let stops = 0; stops < 25; stops++) await tabOn(page);
});

test('a tip that floats over a list covers no row that the focus goes to', async ({ app, page }) => {
  await app.start();
  await app.openScreen('Explore', undefined);
  await page.getByRole('tab', { name: 'Polls' }).click();
  await expect(page.getByText('Got it')).toBeVisible();
  for (let stops = 0; stops < 25; stops++) await tabOn(page);
});

test.describe('in a low window', () => {
  test.use({ edition: 'web', viewport: { width: 640, height: 360 } });

  test('a tip that floats in its middle covers no row either', async ({ app, page }) => {
    await app.start();
    await app.openScreen('Explore', undefined);
    await expect(page.getByText('Got it')).toBeVisible();
    await app.settle();
    for (let stops = 0; stops < 25; stops++) await tabOn(page);
  });

  test('a key scrolls a list that begins below the middle', async ({ app, page }) => {
    await app.start();
    const id = seeded.users.mara;
    const user = { id, userName: 'mara' };
    await app.openModal('PlayerTrophyViewer', { userId: id, user, isConfigurable: true });
    // It stands still then.
    await app.button('Edit Top 10').hover();
    await page.keyboard.press('PageDown');
    const views = page.getByRole('dialog').locator('*');
    // Which element scrolls is not fixed here, so every one in the dialog is asked, and a single
    // one that has moved is enough.
    const scrolled = () => views.evaluateAll((all) => all.some(({ scrollTop }) => scrollTop > 0));
    await expect.poll(scrolled).toBe(true);
  });
});
