/*
 * Shares a play as a picture and as a link, then checks both. The saved PNG is compared with a
 * screenshot of the card by the mean colours of its pictures, which leaves room for small
 * differences in rendering. The link is read from the clipboard, matched with the backend's
 * previews and opened in a second tab.
 */
import { readFile } from 'node:fs/promises';
import { expect, type Locator } from '@playwright/test';
import { seeded } from '../../backend/seeded';
import { Shares } from '../../backend/sharing/Shares';
import { ActivityEntities } from '../../src/constants/SharedConstants';
import { test } from '../test';

test.use({ playEveryMs: 0, permissions: ['clipboard-read', 'clipboard-write'] });

/** The mean of each channel, in a PNG of the view, where the view has its avatar and its logos. */
const coloursOfPictures = (view: Locator, png: Buffer) =>
  view.evaluate(async (element, base64) => {
    // The image travels into the page as base64 text, because arguments of evaluate have to be
    // serialized.
    const whole = Object.assign(new Image(), { src: `data:image/png;base64,${base64}` });
    await whole.decode();
    const canvas = new OffscreenCanvas(whole.width, whole.height).getContext('2d');
    canvas?.drawImage(whole, 0, 0);
    const frame = element.getBoundingClientRect();
    // The PNG may have more pixels than the view: 800 across a view of 400 gives 2, so a picture
    // at 10 is read from pixel 20.
    const scale = whole.width / frame.width;
    return Array.from(element.querySelectorAll('[role=link] img')).flatMap((picture) => {
      const { x, y, width, height } = picture.getBoundingClientRect();
      const [left, top] = [x - frame.x, y - frame.y];
      const data = canvas?.getImageData(left * scale, top * scale, width * scale, height * scale).data ?? [];
      const sums = [0, 0, 0, 0];
      // Pixels come as four values in a row: red, green, blue, alpha. Two pixels with red 100 and
      // 200 sum to 300, and 8 values / 4 make 2 pixels, so the mean is 150.
      for (const [index, value] of data.entries()) sums[index % 4] += value;
      return sums.map((sum) => sum / (data.length / 4));
    });
  }, png.toString('base64'));

test('a page shares its picture, and its link opens the same thing elsewhere', async ({
  app,
  page,
  context,
  backend,
}) => {
  await app.start({ theme: 'gray' });
  await app.openScreen('Play', { playId: seeded.playId });
  const card = page.getByTestId('sharedPlay');
  await card.waitFor();
  await app.settle();
  await card
    .locator('img')
    .evaluateAll((all) => Promise.all(all.map((img) => (img as HTMLImageElement).decode())));
  // Taken once all images are decoded, and before the odd characters are added, so it shows the
  // card as people see it.
  const onScreen = await card.screenshot();
  // No XML can hold these, people's texts can.
  await card.evaluate((element) => element.append('\u0001\ud83d'));

  await app.press('More');
  await page.getByRole('menuitem', { name: 'Share' }).click();
  // Waiting starts before the press, or a fast download could be missed.
  const download = page.waitForEvent('download');
  await app.press('Save');
  const saved = await readFile(await (await download).path());

  await page.getByRole('menuitem', { name: 'Copy link' }).click();
  await expect(page.getByText('Link copied')).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());
  const shares = backend.world.of(Shares);
  await expect.poll(() => [...shares.previewByPath.keys()]).toEqual([new URL(link).pathname]);
  await page.goBack();
  // Saving and copying on one visit to the sheet count as a single share.
  await expect.poll(() => shares.countByEntityType.get(ActivityEntities.Play)).toBe(1);

  // A missing logo shows in the colours, a missing background in the fourth channel.
  const wanted = await coloursOfPictures(card, onScreen);
  const found = await coloursOfPictures(card, saved);
  // Two empty lists would give a maximum of -Infinity and pass the next check.
  expect(wanted).not.toEqual([]);
  expect(Math.max(...found.map((mean, index) => Math.abs(mean - wanted[index])))).toBeLessThan(50);

  const tab = await context.newPage();
  await tab.goto(link);
  await expect(tab.getByText(backend.world.schedule.askedPlay(seeded.playId).label ?? '')).toBeVisible();
});
