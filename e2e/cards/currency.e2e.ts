import { expect } from '@playwright/test';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('Zib bought in the store and at the checkout shows in the balance and its history', async ({
  app,
  page,
}) => {
  page.on('dialog', (dialog) => dialog.accept());
  await app.start();
  await app.openScreen('UserVirtualCurrency', { userName: 'mara' });
  await app.press('1,100 Zib for $9.99');
  await app.press('Apple');
  await expect(page.getByText('1,600', { exact: true }).first()).toBeVisible();

  await expect(app.button('1,100 Zib for $9.99')).not.toHaveAttribute('aria-busy');
  await app.press('6,500 Zib for $49.99');
  const pay = page.frameLocator('iframe').getByRole('button', { name: 'Pay $49.99' });
  await pay.click({ trial: true });
  // A pointer's click now and then gets lost on its way into a frame that has just slid in.
  await pay.dispatchEvent('click');
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect(page.getByText('8,100', { exact: true }).first()).toBeVisible();
  await expect(page.getByText('Bought 6,500 Zib')).toHaveCount(1);

  // Paying has left an entry of the checkout's own in the browser's history.
  await page.evaluate(() => history.back());
  await expect(page.getByText('Zib Balance')).toHaveCount(0);
});
