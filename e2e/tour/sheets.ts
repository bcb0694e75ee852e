// The tour's pictures in each theme, on a few contact sheets: npm run sheets -- [filter] [--theme light]
import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { chromium } from '@playwright/test';
import { chunk } from 'es-toolkit';
import { findChromium } from '../../scripts/chromium.mjs';

/**
 * Runs the tour with pictures switched on, then lays what it has left in the folder out on contact
 * sheets, a series for each theme. The two environment variables carry the folder and the themes
 * to `takePicture` in the child process. `spawnSync` blocks until the tour has ended, so the
 * sheets start from a finished set of pictures.
 */
const Folder = 'dist/sheets';
const Pictures = `${Folder}/pictures`;
const Columns = 6;
const Rows = 2;

const style = `
  body { margin: 0; padding: 12px; width: max-content; display: grid; gap: 12px; background: #777;
    grid-auto-flow: row; grid-template-columns: repeat(${Columns}, auto); }
  figure { margin: 0; width: 312px; font: bold 14px/22px sans-serif; color: white; }
  img { display: block; width: 100%; }`;

/**
 * The image goes into the markup itself, as a page filled by `setContent` has no folder from which
 * to load a relative path.
 */
const figure = (theme: string, file: string) => `<figure><figcaption>${file.replace('.png', '')}</figcaption>
  <img src="data:image/png;base64,${readFileSync(`${Pictures}/${theme}/${file}`, 'base64')}"></figure>`;

async function writeSheets() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage();
  for (const theme of readdirSync(Pictures)) {
    const pictures = readdirSync(`${Pictures}/${theme}`).sort();
    // Twelve pictures fill a sheet: 30 of them make sheets of 12, 12 and 6, numbered 01 to 03.
    for (const [index, files] of chunk(pictures, Columns * Rows).entries()) {
      const path = `${Folder}/${theme}-${String(index + 1).padStart(2, '0')}.png`;
      await page.setContent(`<style>${style}</style>${files.map((file) => figure(theme, file)).join('')}`);
      await page.locator('body').screenshot({ path });
      console.log(`${path}: from ${files[0].split(',')[0]}`);
    }
  }
  await browser.close();
}

const { values, positionals } = parseArgs({
  options: {
    theme: { type: 'string', multiple: true, default: ['dark', 'gray', 'light'] },
    workers: { type: 'string', default: '50%' },
  },
  allowPositionals: true,
});
// Pictures of an earlier run would otherwise turn up on the new sheets.
rmSync(Folder, { recursive: true, force: true });
mkdirSync(Pictures, { recursive: true });
/**
 * Without a filter, the pattern `.` matches any title.
 */
const filter = positionals.join(' ') || '.';
const { status } = spawnSync(
  process.execPath,
  [
    require.resolve('@playwright/test/cli'),
    'test',
    'tour.e2e.ts',
    '--grep',
    filter,
    '--workers',
    values.workers,
  ],
  { stdio: 'inherit', env: { ...process.env, TOUR_PICTURES: Pictures, TOUR_THEMES: values.theme.join() } },
);
// A row that has failed is the more worth looking at.
process.exitCode = status ?? 1;
writeSheets();
