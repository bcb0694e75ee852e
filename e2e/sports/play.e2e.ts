/*
 * Tags a play and enters its raffle with a page clock that runs ahead, then moves the backend's
 * raffles on to the draw instead of waiting for it.
 */
import { expect } from '@playwright/test';
import { Raffles } from '../../backend/plays/Raffles';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a person whose clock is 3 minutes fast tags a play, enters its raffle and sees the draw', async ({
  app,
  page,
  backend,
}) => {
  // Set before the start, so the app loads with the wrong time.
  await page.clock.setSystemTime(Date.now() + 180_000);
  await app.start();
  await app.openScreen('Play', { playId: seeded.rafflePlayId });

  await app.press('add');
  await app.press(/^Posterized/);
  await app.press('Done');
  await expect(page.getByRole('link', { name: '#posterized' })).toBeVisible();

  await app.press('Enter');
  await app.press('Submit');
  await expect(page.getByText('Your entries')).toBeVisible();
  await expect(page.getByText('Entries', { exact: true }).locator('..')).toContainText('5/60');

  // Two minutes ahead is still one behind the page's clock.
  backend.world.of(Raffles).advance(Date.now() + 120_000);
  await expect(page.getByText('Drawn from 5 entries')).toBeVisible();
});
