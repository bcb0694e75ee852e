import type { Themes } from '../../src/ui/theme/ThemeStore';
import type { App } from '../support/App';

/** Set by `npm run sheets`. Without it the tour takes no pictures. */
const folder = process.env.TOUR_PICTURES;
export const sheetTheme = process.env.TOUR_THEME as Themes | undefined;

export async function takePicture({ page, edition }: App, title: string, state: string) {
  if (!folder) return;
  await page.waitForFunction(() => {
    const images = [...document.images].filter((image) => image.getBoundingClientRect().top < innerHeight);
    // Left to itself, one that a list hides behind its edge would never load.
    for (const image of images) image.loading = 'eager';
    return images.every((image) => image.complete);
  });
  await page.screenshot({ path: `${folder}/${title}, ${edition}, ${state}.png`, animations: 'disabled' });
}
