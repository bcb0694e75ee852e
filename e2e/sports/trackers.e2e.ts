/*
 * Builds a tracker for a home player of a live game, then plays on and compares the value shown
 * with the points in the backend's book.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a tracker built on a live game fills as its plays come in', async ({ app, page, backend }) => {
  const { schedule } = backend.world;
  const match = schedule.asked(seeded.liveGame);
  const [player] = match.home.players;
  // A player without points yet counts as 0.
  const points = () => String(match.book.totalOf(player).pts ?? 0);
  await app.start({ user: 'ines' });
  await app.openScreen('StatTrackers', { sport: seeded.sport });
  await app.press('Track');
  await app.press('Select Player...');
  await page.getByPlaceholder(/Search/).fill(player.lastName);
  await page.getByText(`${player.firstName} ${player.lastName}`).click();
  // The Home key takes the slider to its lowest value.
  await page.getByRole('slider').press('Home');
  await app.press('Add Over');
  await expect(app.button(`Remove ${player.displayName}`)).toBeVisible();
  await app.button('Track').last().click();

  await expect(page.getByTestId('actualValue')).toHaveText(points());
  const before = points();
  // Goes on until this player's own total changes; points of others do not end it.
  while (points() === before) schedule.playOn(match);
  await expect(page.getByTestId('actualValue')).toHaveText(points(), { timeout: 20_000 });
});
