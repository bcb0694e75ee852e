/*
 * Drives Home in a browser against a backend that the tests can steer: how it grows, what a start
 * asks for, and where its tab, a pull, a swiped card and an update lead. Delays and dates are set
 * on the backend before the page loads, and the requests it has recorded show what the page asked
 * for. Where a test looks for a particular request, it first clears that record, so that an
 * earlier load does not count.
 */
import { expect, type WebSocket } from '@playwright/test';
import { Dating } from '../../backend/dating/Dating';
import { seeded } from '../../backend/seeded';
import { gameOnHome } from '../support/gameOnHome';
import { test } from '../test';

test.use({ playEveryMs: 0 });

/**
 * Goes by the query in the URL, so that a socket of another type does not end the wait.
 */
const isUserChannel = (socket: WebSocket) => socket.url().includes('socketType=User');

test('Home grows as it is scrolled, and its tab leads to the top and then to the next sport', async ({
  app,
  page,
  backend,
}) => {
  await app.start();
  const games = gameOnHome(page, backend, seeded.liveGame);
  await expect(page.getByText('Top performances')).toBeAttached();
  // Proves that the rest is not there yet; without it, the check after the scroll would also pass
  // on a page that had loaded in full.
  await expect(page.getByText('Top teams')).toHaveCount(0);
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the list first.
  await games.hover();
  await page.mouse.wheel(0, 700);
  await expect(page.getByText('Top teams')).toBeAttached();

  const tab = page.getByRole('tab', { name: /^Home/ });
  await tab.click();
  await expect(games).toBeInViewport();
  await expect(page.getByRole('tab', { name: /^NBA/, selected: true })).toBeVisible();
  // Presses again until the text is gone. The inner limit of one second keeps a try short, so that
  // another press can follow.
  await expect(async () => {
    await tab.click();
    await expect(page.getByText('Official NBA Data')).toHaveCount(0, { timeout: 1000 });
  }).toPass();
});

test('a start asks once for the games, and connects the user when they show', async ({
  app,
  page,
  backend,
}) => {
  await app.start({ path: '/_gallery' });
  backend.requests.clear();
  backend.switches.set({ on: 'GET /home/NBA/next', delayMs: 1000 });
  // The wait begins before the load, since a socket that opened earlier would be missed.
  const connected = page.waitForEvent('websocket', isUserChannel);
  await app.load('/');
  await connected;
  // `isVisible` answers at once and does not retry, so the games must already show when the socket
  // opens. A retrying check would also pass if they came later.
  expect(await gameOnHome(page, backend, seeded.liveGame).isVisible()).toBe(true);
  expect(backend.requests.all.filter(({ path }) => path === '/home/NBA/next')).toHaveLength(1);
});

test('whoever opens something else first does not wait for Home', async ({ app, page, backend }) => {
  await app.start({ path: '/_gallery' });
  // With the games held back for a minute, the connection has to follow from opening Explore and
  // not from their arrival.
  backend.switches.set({ on: 'GET /home/NBA/next', delayMs: 60_000 });
  const connected = page.waitForEvent('websocket', isUserChannel);
  await app.load('/');
  await page.getByRole('tab', { name: 'Explore' }).click();
  await connected;
});

test('a pull loads the day anew', async ({ app, page, backend }) => {
  await app.start();
  // The start has asked for the same path, so without this the poll would pass with no pull at
  // all.
  backend.requests.clear();
  await app.drag(page.getByText('Official NBA Data'), { y: 220 });
  await expect.poll(() => backend.requests.all.map(({ path }) => path)).toContain('/home/NBA/next');
});

test('on 1 April a game is swiped into the matches, and the banner does not cover the way out', async ({
  app,
  page,
  backend,
}) => {
  backend.world.of(Dating).isOn = true;
  await page.setViewportSize({ width: 390, height: 600 });
  await app.start({ user: null });
  await app.press("I'll sign up later");
  await page.getByRole('tab', { name: /Apr 1/ }).last().click();
  await app.drag(page.getByTestId('swipe-card'), { x: 160 });
  await expect(page.getByText('Swipe right to match with games')).toHaveCount(0);
  await app.press('Disable dating mode');
  await expect(app.button('Re-enable dating mode')).toBeAttached();
});

test('an update leads where it says, and stays away afterwards', async ({ app, page, backend }) => {
  await app.start();
  await app.press(/Is your stream behind/);
  await expect(page.getByTestId('game-header')).toBeVisible();
  // Waits until the backend has heard of the press, because a page load straight after it could
  // cut the request off.
  await expect.poll(() => backend.requests.all.some(({ path }) => path === '/home/NBA/updates/1')).toBe(true);
  await app.settle();
  await page.goto('/');
  await expect(app.button(/Pick your players/)).toBeVisible();
});
