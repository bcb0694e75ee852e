/*
 * Follows one shared play from its picture to its link. The saved file is examined pixel by pixel
 * in the browser, the copied link is compared with what the backend has stored, and a second tab
 * then opens it.
 */
import { readFile } from 'node:fs/promises';
import { expect, type Page } from '@playwright/test';
import { seeded } from '../backend/seeded';
import { Shares } from '../backend/sharing/Shares';
import { ActivityEntities } from '../src/constants/SharedConstants';
import { test } from './test';

test.use({ playEveryMs: 0, permissions: ['clipboard-read', 'clipboard-write'] });

/** The first pixel, and how many colours there are in a part of the picture, given in shares of its sides. */
const lookAt = (page: Page, png: Buffer, part: { x: number; y: number; width: number; height: number }) =>
  page.evaluate(
    async ({ base64, part }) => {
      const picture = Object.assign(new Image(), { src: `data:image/png;base64,${base64}` });
      // Without this wait the picture might not be ready, and nothing would be drawn.
      await picture.decode();
      const { width, height } = picture;
      const canvas = new OffscreenCanvas(width, height).getContext('2d') as OffscreenCanvasRenderingContext2D;
      canvas.drawImage(picture, 0, 0);
      const { data } = canvas.getImageData(
        part.x * width,
        part.y * height,
        part.width * width,
        part.height * height,
      );
      // Four bytes make one pixel, so reading them as 32-bit numbers lets the set count whole
      // colours.
      return {
        corner: [...canvas.getImageData(0, 0, 1, 1).data],
        colours: new Set(new Uint32Array(data.buffer)).size,
      };
    },
    { base64: png.toString('base64'), part },
  );

test('a page shares its picture, and its link opens the same thing elsewhere', async ({
  app,
  page,
  context,
  backend,
}) => {
  await app.start({ path: '/_gallery/sharing', theme: 'light' });
  const card = await page.getByTestId('sharedPlay').boundingBox();
  const face = await page.getByTestId('sharedPlay').locator('img').first().boundingBox();
  if (!card || !face) throw new Error('The play is not drawn');

  await app.press('Open the menu');
  await page.getByRole('menuitem', { name: 'Share' }).click();
  // Listening starts before the press and is awaited after it, or a quick download could be
  // missed.
  const download = page.waitForEvent('download');
  await app.press('Save');
  const png = await readFile(await (await download).path());
  // A patch inside the face, as shares of the card, so the picture's resolution does not matter.
  // With a card 400 wide at 100 and a face 80 wide at 120, x is (120 + 20 - 100) / 400 = 0.1.
  const { corner, colours } = await lookAt(page, png, {
    x: (face.x + face.width / 4 - card.x) / card.width,
    y: (face.y + face.height / 4 - card.y) / card.height,
    width: face.width / 2 / card.width,
    height: face.height / 3 / card.height,
  });
  expect(corner).toEqual([255, 255, 255, 255]);
  // A face that failed to draw would leave a single flat colour.
  expect(colours).toBeGreaterThan(1);

  await page.getByRole('menuitem', { name: 'Copy link' }).click();
  await expect(page.getByText('Link copied')).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());
  const shares = backend.world.of(Shares);
  await expect.poll(() => [...shares.previewByPath.keys()]).toEqual([new URL(link).pathname]);
  await page.goBack();
  // Saving and copying the link together count as one share.
  await expect.poll(() => shares.countByEntityType.get(ActivityEntities.Play)).toBe(1);

  const tab = await context.newPage();
  await tab.goto(link);
  await expect(tab.getByText(String(seeded.playId)).first()).toBeVisible();
});
