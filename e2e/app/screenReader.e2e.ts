/*
 * Runs axe over the most visited screens in every edition, then checks by hand what it cannot
 * judge: names that make sense, arrow keys and where the focus stays. The screens come from the
 * shared list of stops, which know how to prepare and open themselves; the gallery is opened again
 * before each, so that none starts from what the last one left.
 */
import AxeBuilder from '@axe-core/playwright';
import { expect } from '@playwright/test';
import { Editions } from '../../src/constants/Editions';
import { test } from '../test';
import { stops } from '../tour/stops';

/** The most visited, some to a page. */
const visited = [
  ['screen Home', 'screen Explore', 'screen ItemShop', 'screen Marketplace', 'screen Groups'],
  ['screen Game', 'modal GameChat', 'modal EmojiSelector', 'screen Play', 'screen Comment', 'modal Share'],
  ['screen PlayerBoxScore', 'screen Player', 'screen Team', 'screen PredictionMarket', 'screen Post'],
  ['screen Profile', 'screen Activity', 'screen MessageChannel', 'screen EntityCardViewer', 'main menu'],
];

const options = {
  resultTypes: ['violations' as const],
  rules: {
    // Teams, cards and themes bring their colours.
    'color-contrast': { enabled: false },
    // The screens of a phone are short: their headings lead through them.
    region: { enabled: false },
    // A picture that shows initials is called by the whole name.
    'label-content-name-mismatch': { enabled: false },
  },
};

for (const edition of Editions) {
  test.describe(edition, () => {
    test.use({ edition, playEveryMs: 0 });

    for (const titles of visited) {
      test(`a screen reader finds its way through ${titles.join(', ')}`, async ({ app, page, backend }) => {
        // Axe takes long on a busy machine.
        test.setTimeout(300_000);
        await app.start({ path: '/_gallery' });
        await app.skipIntro('comments');
        // Titles must equal those in `stops` to be visited, and the order is that of `stops`.
        for (const stop of stops.filter(({ title }) => titles.includes(title))) {
          await app.openGallery();
          await stop.prepare?.(app);
          await stop.open(app, backend.world);
          await app.settle();
          const { violations } = await new AxeBuilder({ page }).options(options).analyze();
          // Gives one line for each element at fault, the name of the rule before its HTML, so the
          // failure shows where to look.
          const faults = violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
          // A soft check records the faults and goes on, so one bad screen does not hide those
          // after it.
          expect.soft(faults, stop.title).toEqual([]);
        }
      });
    }
  });
}

test('Home has headings, says which emoji a quick reaction is, and lets the arrows go through the sports', async ({
  app,
  page,
}) => {
  await app.start();
  await expect(page.getByRole('heading', { name: 'Top plays' })).toBeAttached();
  // Asks for a letter after the words, so a button named by the bare emoji does not pass.
  await expect(page.getByRole('button', { name: /^Quick reaction [a-z]/ }).first()).toBeAttached();
  // The locator is looked up anew at each use, so the last check wants this tab selected as well
  // as focused.
  const chosen = page.getByRole('tab', { name: /^NBA/, selected: true, disabled: false });
  await chosen.press('ArrowRight');
  await expect(page.getByRole('tab', { name: /^MLB/ })).toBeFocused();
  await page.keyboard.press('ArrowLeft');
  await expect(chosen).toBeFocused();
});

test('a form keeps the focus while Enter has nothing to send, and where it is refused', async ({
  app,
  page,
}) => {
  await app.start({ user: null });
  await app.press('Log in');
  await page.getByPlaceholder(/^Username,/).fill('mara');
  const password = page.getByPlaceholder('Password');
  // The password is still empty, so Enter has nothing to send. The typing that follows names no
  // field and arrives only if the focus has stayed.
  await password.press('Enter');
  await page.keyboard.type('mara-play');
  await page.keyboard.press('Enter');
  await expect(page.getByText('That login and password do not match.')).toBeVisible();
  // Completes the refused 'mara-play' to 'mara-plays', which works only if both the text and the
  // focus have outlived the refusal.
  await page.keyboard.type('s');
  await expect(password).toHaveValue('mara-plays');
});
