/*
 * Puts obstacles between a press and its result: a slow pick while a pool is being entered, and a
 * refused cash-out of a streak. Both tests then compare mara's account in the backend with the
 * number copied at the start.
 */
import { expect } from '@playwright/test';
import { Pools } from '../../backend/pools/Pools';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a pool is entered once all its picks have reached the server', async ({ app, page, backend }) => {
  const { user } = backend.world.accounts.asked(seeded.users.mara);
  const karma = user.karma;
  await app.start();
  await app.openScreen('Post', { postId: seeded.pools.open });
  await app.press('Enter for 100 karma');
  await expect(page.getByText('Fill all polls to enter the pool')).toBeVisible();

  const { polls } = backend.world.of(Pools).get(seeded.pools.open);
  // The third pick takes 1.5 seconds to be answered, so the entry is pressed while it is still
  // under way and has to wait for it.
  backend.switches.set({ on: `PUT /polls/${polls[2].id}`, delayMs: 1500 });
  for (const { draft } of polls)
    await page.getByTestId('poll').getByRole('button', { name: draft.choices[0].label }).click();
  await app.press('Enter for 100 karma');
  await app.press('Yes');
  await expect(page.getByText('Entered', { exact: true })).toBeVisible();
  expect(user.karma).toBe(karma - 100);
});

test('a refused cash-out keeps the streak, and the next one pays it', async ({ app, page, backend }) => {
  const { user } = backend.world.accounts.asked(seeded.users.mara);
  const balance = user.virtualCurrencyBalance;
  const cashOut = async () => {
    await app.press('Cash out for 150 Zib');
    await app.press('Yes');
  };
  await app.start();
  await app.openScreen('Post', { postId: seeded.polls.daily });
  const json = { success: false, message: 'Not now' };
  // A browser withholds a cross-origin reply without this header, and the app would then not get
  // to read the refusal.
  const headers = { 'access-control-allow-origin': '*' };
  // Only the first cash-out gets this answer; the second one goes through to the backend.
  await page.route('**/cashout', (route) => route.fulfill({ json, headers }), { times: 1 });
  await cashOut();
  await expect(page.getByText('Not now')).toBeVisible();
  // The button is busy until the streak has been read again.
  await app.settle();

  await cashOut();
  await expect(page.getByText('Cashed out')).toBeVisible();
  expect(user.virtualCurrencyBalance).toBe(balance + 150);
});
