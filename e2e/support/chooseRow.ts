import type { Page } from '@playwright/test';

/** Presses the row of a menu that begins with `label`. Like a button, it works in the frame after the click. */
export async function chooseRow(page: Page, label: string) {
  await page
    .locator('[role^=menuitem]', { hasText: new RegExp(`^${label}`) })
    .first()
    .click();
  await page.evaluate(() => new Promise(requestAnimationFrame));
}
