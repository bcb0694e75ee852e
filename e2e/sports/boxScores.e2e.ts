/*
 * Measures the box score of a live game: in the web edition names and numbers must share their row
 * tops, and on a small screen the Bench label must stay put during a substitution. Both tests open
 * the home team's tab and wait for the bench before they measure.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test.describe('on the web', () => {
  test.use({ edition: 'web' });

  test('names and numbers line up to the last row of the bench', async ({ app, page, backend }) => {
    const { homeTeam } = backend.world.schedule.asked(seeded.liveGame).game;
    await app.start();
    await app.openScreen('Game', seeded.liveGame);
    await page.getByRole('tab', { name: homeTeam.key }).click();
    await expect(page.getByText('Bench', { exact: true })).toBeVisible();
    const topsOf = (testId: string) =>
      page.getByTestId(testId).evaluateAll((views) => views.map((view) => view.getBoundingClientRect().top));
    // Both columns are measured anew at each try. Asking for more than 6 names keeps two empty
    // lists from passing as equal.
    await expect(async () => {
      const names = await topsOf('name-cell');
      expect(names.length).toBeGreaterThan(6);
      expect(await topsOf('stat-line')).toEqual(names);
    }).toPass();
  });
});

test('a substitution leaves the bench where one reads it', async ({ app, page, backend }) => {
  const match = backend.world.schedule.asked(seeded.liveGame);
  await page.setViewportSize({ width: 360, height: 640 });
  await app.start();
  await app.openScreen('Game', seeded.liveGame);
  await page.getByRole('tab', { name: match.game.homeTeam.key }).click();
  const bench = page.getByText('Bench', { exact: true });
  // Only the first line of a cell counts, so other text in it cannot pass for a substitution.
  const names = async () =>
    (await page.getByTestId('name-cell').allInnerTexts()).map((text) => text.split('\n')[0]);
  await expect(bench).toBeVisible();
  await bench.evaluate((label) => label.scrollIntoView());
  const [before, read] = [await names(), await bench.boundingBox()];
  // Each try plays on once more, until the names differ from those read before.
  await expect(async () => {
    backend.world.schedule.playOn(match);
    expect(await names()).not.toEqual(before);
  }).toPass();
  expect(await bench.boundingBox()).toEqual(read);
});
