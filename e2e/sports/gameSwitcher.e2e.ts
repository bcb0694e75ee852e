/*
 * Moves through games by swipe, strip and Back, and counts what it costs: feed requests at the
 * backend, and games with an open socket in the page. Each arrival must end with one header, one
 * connected game and the expected total of feeds. The web test checks the address, which goes back
 * to the root when the games are closed and brings the game back after a reload.
 */
import { expect, type WebSocket } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { gameOnHome } from '../support/gameOnHome';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('from the grid through the games by swipe and strip, each loaded once and only one connected', async ({
  app,
  page,
  backend,
}) => {
  const sockets: WebSocket[] = [];
  page.on('websocket', (socket) => sockets.push(socket));
  const connectedGames = () => {
    const open = sockets.filter((socket) => !socket.isClosed());
    // Counts games, not sockets: two open sockets with the same gameId make 1, and a socket
    // without one is dropped by the empty array.
    return new Set(open.flatMap((socket) => new URL(socket.url()).searchParams.get('gameId') ?? [])).size;
  };
  const feedsAsked = () => backend.requests.all.filter(({ path }) => path.endsWith('/feed')).length;
  const headers = page.getByTestId('game-header');
  const strip = page.getByRole('tablist').filter({ hasText: 'Final' });
  const marked = strip.getByRole('tab', { selected: true });
  const gameTab = page.getByRole('tab', { name: 'Game', exact: true });

  // The number is the total since the start, not what this step adds. It is checked again after
  // settling, to catch a surplus request that comes late.
  async function arrive(feeds: number) {
    await expect.poll(feedsAsked).toBe(feeds);
    await expect(headers).toHaveCount(1);
    await expect(headers).toBeInViewport({ ratio: 0.9 });
    await expect.poll(connectedGames).toBe(1);
    await app.settle();
    expect(feedsAsked()).toBe(feeds);
  }

  await app.start();
  await gameOnHome(page, backend, seeded.liveGame).click();
  await arrive(1);
  await gameTab.click();
  await expect(gameTab).toHaveAttribute('aria-selected', 'true');

  const whileHeld = () => expect(headers).toHaveCount(2);
  // A neighbour that slides back stays loaded, without a connection.
  await app.drag(headers, { x: -30 }, { whileHeld });
  await expect.poll(feedsAsked).toBe(2);
  await app.settle();
  expect(connectedGames()).toBe(1);

  // The first full swipe leaves the total at 2, since the short drag above already loaded that
  // neighbour. The two after it add one each, giving 3 and 4.
  for (const feeds of [2, 3, 4]) {
    await app.drag(headers.first(), { x: -180 }, { whileHeld });
    await arrive(feeds);
  }
  // The selected tab must come to rest with its left edge at 168, to within half a pixel.
  await expect.poll(async () => (await marked.boundingBox())?.x).toBeCloseTo(48 + 120, 0);

  // Jumps to a game that was not loaded yet, hence the fifth feed. The Game tab chosen at the
  // start must still hold there.
  await strip.getByRole('tab').first().click();
  await arrive(5);
  await expect(gameTab).toHaveAttribute('aria-selected', 'true');

  await app.press('Back');
  await expect(headers).toHaveCount(0);
  await expect.poll(connectedGames).toBe(0);
});

test.describe('in the web edition', () => {
  test.use({ edition: 'web' });

  test('the address follows the game, until the games are closed', async ({ app, page }) => {
    const { live, final } = seeded.games.NBA;
    const path = () => new URL(page.url()).pathname;
    const pickFinal = async () => {
      await app.openScreen('GameSwitcher', { gameInfos: [live, final], gameInfo: live });
      await page.getByRole('tab', { name: /Final/ }).click();
      await expect.poll(path).not.toBe('/');
    };
    await app.start();
    await pickFinal();
    await page.goBack();
    await expect(page.getByTestId('game-header')).toHaveCount(0);
    await expect.poll(path).toBe('/');

    await pickFinal();
    await page.reload();
    await expect(page.getByTestId('game-header')).toContainText('Final');
  });
});
