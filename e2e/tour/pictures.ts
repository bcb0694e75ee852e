import type { Themes } from '../../src/ui/theme/ThemeStore';
import type { App } from '../support/App';

/** Set by `npm run sheets`. Without it the tour takes no pictures. */
const folder = process.env.TOUR_PICTURES;
export const sheetTheme = process.env.TOUR_THEME as Themes | undefined;

export async function takePicture({ page, edition }: App, title: string, state: string) {
  if (!folder) return;
  // Those below the edge load late or never.
  await page.waitForFunction(() =>
    [...document.images].every((image) => image.complete || image.getBoundingClientRect().top > innerHeight),
  );
  await page.screenshot({ path: `${folder}/${title}, ${edition}, ${state}.png`, animations: 'disabled' });
}
