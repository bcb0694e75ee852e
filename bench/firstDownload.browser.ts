/*
 * Weighs the gzipped scripts of the production web build in widening circles: those that
 * index.html names, those asked for until the first screen is up, and all in the folder, with a
 * bare app beside them. Two checks follow, a limit of 600 KB before the first screen and a search
 * for code meant for developers only.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { expect } from '@playwright/test';
import { sumBy } from 'es-toolkit';
import { serveWeb } from '../e2e/support/serveWeb';
import { test } from '../e2e/test';
import { buildPage } from './support/buildPage';
import { buildSite } from './support/buildSite';
import { report } from './support/report';

const Scripts = '_expo/static/js/web';

/**
 * Zips each file by itself, as they are sent one by one, and counts 1,000 bytes as a KB.
 */
const gzipped = (files: string[]) => [
  { KB: sumBy(files, (file) => gzipSync(readFileSync(file)).length) / 1000 },
];

test('the script of the production web build', async ({ page }) => {
  const folder = buildSite();
  const all = readdirSync(`${folder}/${Scripts}`).map((file) => `${folder}/${Scripts}/${file}`);
  const named = [...readFileSync(`${folder}/index.html`, 'utf8').matchAll(/<script src="([^"]+)"/g)];
  const first = named.map(([, path]) => folder + path);
  const asked: string[] = [];
  // Has to listen before the page is opened, or the first requests would be missed. Each address
  // is turned back into a path in the build folder, so a script without a file there would fail
  // when it is read.
  page.on('request', (request) => {
    if (request.resourceType() === 'script') asked.push(folder + new URL(request.url()).pathname);
  });
  const site = await serveWeb(0, folder);
  await page.goto(site.url, { waitUntil: 'networkidle' });
  await expect(page.getByRole('dialog').getByRole('button').first()).toBeVisible();
  await site.close();

  report('Gzipped script of the production web build', {
    'an app of one text': gzipped([`${buildPage('bench/support/bareApp.tsx')}/page.js`]),
    'before the first screen': gzipped(first),
    'with the features of the first screen': gzipped(asked),
    'all of it': gzipped(all),
  });
  expect(gzipped(first)[0].KB, 'KB before the first screen').toBeLessThan(600);
  const forDevelopers = all.filter((file) => /skipMotion|All pages/.test(readFileSync(file, 'utf8')));
  expect(forDevelopers, 'files with the gallery or the remote control').toEqual([]);
});
