import { expect } from '@playwright/test';
import { doubleClick } from '../support/doubleClick';
import { centreOf } from '../support/drag';
import { test } from '../test';

const question = { header: 'Log out', text: 'Log out mara?' };

test.beforeEach(({ app }) => app.start({ path: '/_gallery' }));

test('a drawer that is dragged by its button is not confirmed', async ({ app }) => {
  const drawer = await app.openModal('Confirmation', question);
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
  await doubleClick(app.button('Yes'), () => expect(page.getByText(question.text)).toHaveCount(1));
  await app.press('No');
  expect([await upper.answer(), await lower.answer()]).toEqual([{ confirmed: true }, { confirmed: false }]);
});

test('a double click goes back once, and single clicks count however quick they are', async ({ app }) => {
  for (let screens = 0; screens < 3; screens++) await app.openScreen('Theme');
  await doubleClick(app.button('Back'));
  await app.press('Back');
  await app.press('Back');
  await expect(app.button('Back')).toHaveCount(0);
});
