/*
 * Types into the composer on its gallery page and compares the field's exact text after each
 * insertion. The first test keeps the caret in the middle of a sentence, and the second switches
 * to the web edition, where Enter sends. A switch in the backend makes it refuse a comment.
 */
import { expect } from '@playwright/test';
import { test } from '../test';

test('suggestions and the emoji bar write at the caret, and the typing goes on behind them', async ({
  app,
  page,
}) => {
  await app.start({ path: '/_gallery/composer' });
  const field = page.getByPlaceholder('To Kivo...');
  await field.tap();
  await page.keyboard.type('nice one');
  // One step left for each of the four characters in " one", which puts the caret right after
  // "nice".
  for (const _ of ' one') await page.keyboard.press('ArrowLeft');
  await page.keyboard.type(' @in');
  await app.button('ines').tap();
  // Two spaces: one is written behind the name, the other already stood before "one".
  await expect(field).toHaveValue('nice @ines  one');
  await expect(page.getByTestId('suggestions')).toBeHidden();

  await page.keyboard.type(':fir');
  await app.press(':fire');
  await expect(field).toHaveValue('nice @ines :fire  one');
  await app.press('goated');
  await expect(field).toHaveValue('nice @ines :fire :goated  one');
  // Typed without touching the field again, so the focus and the caret must have survived the
  // presses on the buttons.
  await page.keyboard.type('big');
  await expect(field).toHaveValue('nice @ines :fire :goated big one');
});

test.describe('in the web edition', () => {
  // The browser reports the refused request as a console error, which is expected here.
  test.use({ edition: 'web', allowedErrors: /status of 403/ });

  test('Enter sends only what the button would, and a refusal keeps the text', async ({
    app,
    page,
    backend,
  }) => {
    await app.start({ path: '/_gallery/composer' });
    const field = page.getByPlaceholder('To Kivo...');
    // Enter in the empty field must neither send nor leave a line break; a stray one would show up
    // later in front of "one\ntwo".
    await field.press('Enter');
    await page.keyboard.type('one');
    await field.press('Shift+Enter');
    await page.keyboard.type('two');

    backend.switches.set({
      on: 'POST /comments/*',
      refuse: { statusCode: 403, message: 'You are timed out' },
    });
    await field.press('Enter');
    await expect(page.getByText('You are timed out')).toBeVisible();
    await expect(field).toHaveValue('one\ntwo');

    backend.switches.reset();
    await field.press('Enter');
    await expect(page.getByText('sent last')).toBeVisible();
    await expect(field).toHaveValue('');
  });
});
