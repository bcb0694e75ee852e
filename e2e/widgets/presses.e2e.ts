/*
 * Checks in a browser which presses, taps and clicks count when the thing under the pointer moves,
 * is replaced, or is hit twice. The tests open modals or screens through `app`, make a doubtful
 * gesture, and often follow it with a plain one. Since `answer()` gives what closed the modal, the
 * value tells which of the two gestures counted.
 */
import { expect } from '@playwright/test';
import { doubleClick } from '../support/doubleClick';
import { centreOf } from '../support/drag';
import { test } from '../test';

const question = { header: 'Log out', text: 'Log out mara?' };

test.beforeEach(({ app }) => app.start({ path: '/_gallery' }));

test('a drawer that is dragged by its button is not confirmed', async ({ app }) => {
  const drawer = await app.openModal('Confirmation', question);
  // Had letting go of the button counted as a press, the drawer would answer `confirmed: true`,
  // and the `No` that follows would come too late.
  await app.drag(app.button('Yes'), { y: 40 }, { with: 'mouse' });
  await app.press('No');
  expect(await drawer.answer()).toEqual({ confirmed: false });
});

test('a tap goes to what it began on, also when a drawer that still comes moves on under it', async ({
  app,
  page,
}) => {
  const options = ['A', 'B', 'C'].map((value) => ({ value, label: `Option ${value}` }));
  const tapAt = async (below: number) => {
    const menu = await app.openModal('Menu', { options });
    // The centre is measured before the touch, and the drawer jumps 70 px up at `pointerdown`.
    // With `below` 0 the touch begins on Option A, which has moved away by its end, yet A must be
    // chosen. With -70 it begins above, where A arrives only afterwards, and A must not be chosen.
    const { x, y } = await centreOf(page.getByRole('menuitem', { name: 'Option A' }));
    await page.evaluate(() => {
      const drawer = document.querySelector<HTMLElement>('[role=dialog]');
      addEventListener('pointerdown', () => drawer?.style.setProperty('translate', '0 -70px'), {
        once: true,
      });
    });
    await page.touchscreen.tap(x, y + below);
    return menu.answer();
  };
  expect(await tapAt(0)).toMatchObject({ confirmed: true, value: 'A' });
  expect(await tapAt(-70)).toEqual({ confirmed: false });
});

test('a double click answers one of two questions', async ({ app, page }) => {
  const lower = await app.openModal('Confirmation', question);
  const upper = await app.openModal('Confirmation', question);
  await expect(page.getByText(question.text)).toHaveCount(2);
  // Both drawers ask the same, so the second click could land on the `Yes` of the lower one. The
  // count must fall from 2 to 1, and the lower question is then still open for `No`.
  await doubleClick(app.button('Yes'), () => expect(page.getByText(question.text)).toHaveCount(1));
  await app.press('No');
  expect([await upper.answer(), await lower.answer()]).toEqual([{ confirmed: true }, { confirmed: false }]);
});

test('a double click goes back once, and single clicks count however quick they are', async ({ app }) => {
  // Three screens, one double click and two single ones: 3 - 1 - 1 - 1 leaves none. A double click
  // that counted twice would leave the last press without a button, and a single one that was
  // ignored would leave a button over.
  for (let screens = 0; screens < 3; screens++) await app.openScreen('Theme');
  await doubleClick(app.button('Back'));
  await app.press('Back');
  await app.press('Back');
  await expect(app.button('Back')).toHaveCount(0);
});

test('a press counts although what it began on was replaced meanwhile, as by the next play', async ({
  app,
  page,
}) => {
  const menu = await app.openModal('Menu', { options: [{ value: 'A', label: 'Option A' }] });
  const { x, y } = await centreOf(page.getByText('Option A'));
  await page.mouse.move(x, y);
  await page.mouse.down();
  // The pointer is down on the old label and comes up over its copy, so both ends of the press
  // have different targets.
  await page.getByText('Option A').evaluate((label) => label.replaceWith(label.cloneNode(true)));
  await page.mouse.up();
  expect(await menu.answer()).toMatchObject({ value: 'A' });
});

test('a click without a pointer counts, also after a touch that has scrolled', async ({ app, page }) => {
  await app.drag(app.button('lists'), { y: -200 });
  // `dispatchEvent` sends the click alone, with no pointer event before it. `detail: 1` gives it
  // the click count of an ordinary single click.
  await app.button('lists').dispatchEvent('click', { detail: 1 });
  await expect(page).toHaveURL(/_gallery\/lists/);
});

test.describe('in the web edition', () => {
  test.use({ edition: 'web' });

  const options = ['A', 'B', 'C'].map((value) => ({ value, label: `Option ${value}` }));

  test('a press counts as long as the hand that slips stays on the row', async ({ app, page }) => {
    const menu = await app.openModal('Menu', { options });
    const row = (name: string) => page.getByRole('menuitem', { name });
    // This one leaves its row downwards and must leave the menu open. The next slips 100 px along
    // its row and must choose B.
    await app.drag(row('Option A'), { y: 50 }, { with: 'mouse' });
    await app.drag(row('Option B'), { x: 100 }, { with: 'mouse' });
    expect(await menu.answer()).toMatchObject({ value: 'B' });
  });

  test('a press that is let go elsewhere does not count', async ({ app, page }) => {
    const menu = await app.openModal('Menu', { options });
    const { x, y } = await centreOf(page.getByText('Option A'));
    const { y: elsewhere } = await centreOf(page.getByText('Option C'));
    await page.mouse.move(x, y);
    await page.mouse.down();
    // To the side first, or the drawer would follow.
    await page.mouse.move(x + 20, y);
    await page.mouse.move(x + 20, elsewhere);
    await page.mouse.up();
    // An answer of B shows that the press from A to C chose neither of them.
    await page.getByText('Option B').click();
    expect(await menu.answer()).toMatchObject({ value: 'B' });
  });
});
