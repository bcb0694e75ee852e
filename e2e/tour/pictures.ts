import { mkdirSync } from 'node:fs';
import type { Themes } from '../../src/ui/theme/ThemeStore';
import type { App } from '../support/App';

/** Set by `npm run sheets`. Without it the tour takes no pictures. */
const folder = process.env.TOUR_PICTURES;
export const isPictured = Boolean(folder);
const themes = (process.env.TOUR_THEMES?.split(',') ?? []) as Themes[];

export async function takePicture(app: App, title: string, state: string) {
  if (!folder) return;
  const { page, edition } = app;
  for (const theme of themes) {
    await app.setTheme(theme);
    await page.waitForFunction(() => {
      const images = [...document.images].filter((image) => image.getBoundingClientRect().top < innerHeight);
      // Left to itself, one that a list hides behind its edge would never load.
      for (const image of images) image.loading = 'eager';
      return images.every((image) => image.complete);
    });
    mkdirSync(`${folder}/${theme}`, { recursive: true });
    const path = `${folder}/${theme}/${title}, ${edition}, ${state}.png`;
    await page.screenshot({ path, animations: 'disabled' });
  }
}
