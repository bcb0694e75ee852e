import { execFileSync } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';

/** Builds one file as a site of its own, compiled and minified as the app is. Gives its folder. */
export function buildPage(entry: string) {
  const folder = `dist/bench/${basename(entry).split('.')[0]}`;
  mkdirSync(folder, { recursive: true });
  const settings = ['--platform', 'web', '--dev', 'false', '--minify', 'true'];
  const files = ['--entry-file', entry, '--bundle-output', `${folder}/page.js`];
  const build = ['--env-file=e2e/build.env', 'node_modules/expo/bin/cli', 'export:embed'];
  execFileSync(process.execPath, [...build, ...settings, ...files]);
  const page = readFileSync('public/index.html', 'utf8');
  writeFileSync(`${folder}/index.html`, page.replace('</body>', '<script src="/page.js"></script></body>'));
  return folder;
}
