/*
 * Works the drawer behind the game settings of a live game. Check-in is tried from no permission
 * through a refusing server and a lost network to success, with permission and position carried
 * from one step into the next. Alerts and Share must each close the drawer they were chosen from.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0, allowedErrors: /Failed to load resource|WebSocket/ });

test('a check-in says what became of it: no position, no server, offline, success', async ({
  app,
  page,
  context,
  backend,
}) => {
  await app.start();
  await app.openScreen('Game', seeded.liveGame);
  // Ends only when the menu is gone, so the next round can open it again.
  const checkIn = async (outcome: string | RegExp) => {
    await app.press('Game settings');
    await app.press(/^Check in/);
    await expect(page.getByText(outcome)).toBeVisible();
    await expect(page.getByRole('menu')).toHaveCount(0);
  };

  // An empty list grants nothing, the position included.
  await context.grantPermissions([]);
  await checkIn('Please check your device settings to enable location for Kivo.');

  await context.setGeolocation({ latitude: 47.6, longitude: -122.3 });
  await context.grantPermissions(['geolocation']);
  // Refuses a single request, so the later check-in gets through without a reset.
  backend.switches.set({ on: 'POST */checkin', refuse: { statusCode: 503, message: 'Down' }, times: 1 });
  await checkIn(/check your connection/);
  // Spelled out instead of using the helper: both failures show the same message, so the old one
  // must be hidden before the offline try, or it would pass for the new one.
  await app.press('Game settings');
  await expect(app.button(/^Check in/)).toBeVisible();
  await expect(page.getByText(/check your connection/)).toBeHidden();
  await context.setOffline(true);
  await app.press(/^Check in/);
  await expect(page.getByText(/check your connection/)).toBeVisible();
  await context.setOffline(false);

  await checkIn(/^Checked in: /);
  await app.press('Game settings');
  await expect(page.getByText('Checked in', { exact: true })).toBeVisible();
});

test('the alerts take the place of the drawer, and a share follows it with a picture', async ({
  app,
  page,
}) => {
  await app.start();
  await app.openScreen('Game', seeded.liveGame);
  await app.press('Game settings');
  await app.press(/^Alerts/);
  await expect(page.getByText('Mute notifications')).toHaveCount(0);
  await expect(app.button('Game settings')).toBeHidden();
  await page.goBack();

  await app.press('Game settings');
  await page.getByRole('menuitem', { name: 'Share' }).click();
  await expect(page.getByText(/copy link/i)).toBeVisible();
  await expect(page.getByText('Mute notifications')).toHaveCount(0);
});
