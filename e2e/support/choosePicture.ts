import type { Locator } from '@playwright/test';

/** Presses what opens the picker, chooses a picture of 1024 by 1024, and keeps the crop as it is offered. */
export async function choosePicture(opener: Locator) {
  const page = opener.page();
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), opener.click()]);
  await chooser.setFiles('assets/icon.png');
  await page.getByRole('button', { name: 'Choose', exact: true }).click();
}
