/*
 * Checks what people see when something can not be had: missing content, a failing image, stored
 * data of the wrong shape and a browser without a needed function. Each test causes its failure
 * through an unknown id, a backend switch or a script in the page. Errors that a failure is bound
 * to log are allowed just for the group that causes them.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { gameOnHome } from '../support/gameOnHome';
import { test } from '../test';

test.use({ playEveryMs: 0 });

const down = { statusCode: 503, message: 'Down' };

test.describe('what is gone', () => {
  test.use({ allowedErrors: /status of 404/ });

  test('is called so, and offers no other try', async ({ app, page }) => {
    await app.start();
    for (const open of [
      () => app.openScreen('EntityCardViewer', { cardId: 999_999 }),
      () => app.openScreen('PlayerBoxScore', { playerBoxScoreId: 999_999, sport: seeded.sport }),
      () => app.openScreen('MessageChannel', { channelId: 999_999 }),
    ]) {
      await open();
      await expect(page.getByText('Content not found')).toBeInViewport();
      await expect(app.button('Try again')).toHaveCount(0);
      await expect(app.button(/^(More|Share)$/)).toHaveCount(0);
      await app.press('Back');
      // Waits until the message is gone, so that the next round can not take the previous screen's
      // message for its own.
      await expect(page.getByText('Content not found')).toHaveCount(0);
    }
  });
});

test('a crest that can not be had gives way to the short name, until the connection returns', async ({
  app,
  page,
  backend,
}) => {
  const { avatar, key } = backend.world.directory.teamsOf(seeded.sport)[0];
  // Set before the app starts, so that no crest is loaded and kept before the refusals begin.
  backend.switches.set({ on: 'GET /assets/*', refuse: down });
  await app.start();
  await app.openScreen('Team', { teamId: seeded.teamId, sport: seeded.sport });
  const header = page.getByTestId('entity-header');
  await expect(header.getByText(key, { exact: true })).toBeInViewport();
  backend.switches.reset();
  // The browser itself never went offline and would not fire this event, so it is sent by hand to
  // prompt another try.
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await expect(header.locator(`img[src*="${avatar}"]`)).toBeInViewport();
});

test.describe('a stored answer of another shape', () => {
  test.use({ allowedErrors: /TypeError/ });

  test('ends one start at most, and takes along nothing that only the device knows', async ({
    app,
    page,
    backend,
  }) => {
    await app.start();
    await page.evaluate(() => {
      // The first two values make the start fail and may be dropped. The third is known to the
      // device alone and has to read back as the very same string after the restart.
      localStorage.setItem('sportToCohortOptions', '{"NBA":{"all":"All"}}');
      localStorage.setItem('memeEmojisByUser', '{"1001":{"emojis":{"id":"1"},"version":1}}');
      localStorage.setItem('recentSearches', '{"kept":[]}');
    });
    await page.reload();
    await app.press('Restart');
    await expect(gameOnHome(page, backend, seeded.liveGame)).toBeVisible();
    expect(await page.evaluate(() => localStorage.getItem('recentSearches'))).toBe('{"kept":[]}');
  });
});

test('a browser that is too old is told so', async ({ page }) => {
  // Removed before the app's scripts run, so that its check finds the function lacking.
  await page.addInitScript(() => Reflect.deleteProperty(AbortSignal, 'timeout'));
  // It stops loading, and so never tells that it has loaded.
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.locator('body')).toHaveText('Kivo needs a newer browser.');
});
