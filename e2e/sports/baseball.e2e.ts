/*
 * Opens a finished game's scorebook, follows its first 1B cell to the at-bat, and checks the drawn
 * flight, the stadium image and the text behind the exit velocity.
 */
import { expect } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { test } from '../test';

test.use({ playEveryMs: 0 });

test('a cell of the scorebook leads to its at-bat, where the pitch flies and the ball lies in its stadium', async ({
  app,
  page,
}) => {
  await app.start();
  await app.openScreen('BaseballScorebook', seeded.games.MLB.final);
  await page.getByRole('link', { name: /^1B/ }).first().click();

  // At an offset of 0 the path is drawn in full, so this waits for the flight to end.
  await expect(page.getByTestId('flight').locator('path')).toHaveAttribute('stroke-dashoffset', '0');
  // A drawing that the browser cannot read is refused here.
  await page
    .getByTestId('stadium')
    .locator('img')
    .evaluate((drawing: HTMLImageElement) => drawing.decode());
  await app.press(/Exit velocity/);
  await expect(page.getByText('How fast the ball left the bat')).toBeVisible();
});
