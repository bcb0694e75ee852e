/*
 * Follows one link of the scorebook, the first that begins with 1B, to its at-bat, and checks that
 * the drawings there are finished and styled.
 */
import { expect } from '@playwright/test';
import { seeded } from '../backend/seeded';
import { test } from './test';

test.use({ playEveryMs: 0 });

test('a cell of the scorebook leads to its at-bat, where the pitch flies and the ball lies in its stadium', async ({
  app,
  page,
}) => {
  await app.start();
  await app.openScreen('BaseballScorebook', seeded.games.MLB.final);
  await page.getByRole('link', { name: /^1B/ }).first().click();

  // An offset of 0 means that the whole line is drawn, so this waits for the end of the flight.
  await expect(page.getByTestId('flight').locator('path')).toHaveAttribute('stroke-dashoffset', '0');
  // The drawing's colours are in its style sheet.
  await expect(page.getByTestId('stadium').locator('circle').first()).not.toHaveCSS('fill', 'rgb(0, 0, 0)');
  await app.press(/Exit velocity/);
  await expect(page.getByText('How fast the ball left the bat')).toBeVisible();
});
