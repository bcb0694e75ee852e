import { expect } from '@playwright/test';
import { doubleClick } from '../support/doubleClick';
import { test } from '../test';

const question = { header: 'Log out', text: 'Log out mara?' };

test.beforeEach(({ app }) => app.start({ path: '/_gallery' }));

test('a drawer that is dragged by its button is not confirmed', async ({ app }) => {
  const drawer = await app.openModal('Confirmation', question);
  await app.drag(app.button('Yes'), { y: 40 }, { with: 'mouse' });
  await app.press('No');
  expect(await drawer.answer()).toEqual({ confirmed: false });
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
