/*
 * Follows a tag, first refused by the backend and then allowed, and checks the bell each time.
 * Scrolling must then ask for the next page.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a tag pages on, and its bell goes out again with a follow that is refused', async ({
  app,
  page,
  backend,
}) => {
  await app.start();
  await app.openScreen('Tag', { tagId: seeded.tags.plays, sport: seeded.sport });
  await expect(app.button('Notifications off')).toBeVisible();
  backend.switches.set({ on: 'PUT /tags/*', refuse: { statusCode: 403, message: 'Not today' } });
  await app.press('Favorite');
  await expect(page.getByText('Not today')).toBeVisible();
  // The bell was off before the press as well, so the message has to be awaited first.
  await expect(app.button('Notifications off')).toBeVisible();

  backend.switches.reset();
  await app.press('Favorite');
  await expect(app.button('Notifications on')).toBeVisible();

  await app.settle();
  const nextPage = page.waitForRequest(/\/items\/.*beforeId=/);
  // The wheel acts where the mouse is, so the mouse moves over the page first.
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 3000);
  await nextPage;
});
