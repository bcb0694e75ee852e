/*
 * Checks two lists of plays on the Explore screens: the live feed, which holds back new plays
 * while the reader is scrolled down, and the list for a chosen day, which loads further pages. The
 * first test makes news by ending the seeded game in the backend; the second counts requests to
 * see that another page was fetched.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('live plays wait behind "New plays" while the reader is further down', async ({
  app,
  page,
  backend,
}) => {
  const { schedule, live } = backend.world;
  await app.start();
  await app.openScreen('Explore');
  await app.settle();
  // The backend must know of the subscription before the game ends, or the new plays would reach
  // nobody.
  await expect.poll(() => live.isHeard('LiveFeed', { topic: 'all' })).toBe(true);
  const feed = page.getByTestId('liveFeed');
  await feed.evaluate((view) => view.scrollBy(0, 400));
  await app.settle();
  schedule.end(schedule.asked(seeded.liveGame));
  await expect(app.button('New plays')).toBeVisible();
  await app.press('New plays');
  await expect(app.button('New plays')).toHaveCount(0);
  await expect.poll(() => feed.evaluate((view) => view.scrollTop)).toBe(0);
});

test('a day of plays pages on, and its dates go with the first other choice', async ({
  app,
  page,
  backend,
}) => {
  const { day = '' } = backend.world.schedule.asked(seeded.liveGame).game;
  const asked = () => backend.requests.all.filter(({ path }) => path.includes('/plays/Top'));
  await app.start();
  await app.openScreen('ExplorePlays', {
    sport: seeded.sport,
    viewFrame: 'Custom',
    viewFrameInfo: { afterDate: day, beforeDate: day },
  });
  await app.settle();
  await page.mouse.move(200, 500);
  // Scrolls again until a second request is recorded, since a single turn of the wheel may come
  // before the list can scroll.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    expect(asked().length).toBeGreaterThan(1);
  }).toPass();

  await page.getByText(/^Top of /).click();
  await page.getByRole('menuitemradio', { name: 'Top today', checked: false }).click();
  await expect(page.getByRole('menuitemradio')).toHaveCount(0);
  await app.press('Top today');
  await expect(page.getByRole('menuitemradio').first()).toHaveText('Latest');
});
