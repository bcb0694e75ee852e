// Runs before `npm start` and `npm test`: brings what is missing, and does nothing when nothing is.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { findChromium } from './chromium.mjs';

const root = new URL('../', import.meta.url);

function fail(message) {
  console.error(message);
  process.exit(1);
}

function run(command) {
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit', cwd: root });
  if (status !== 0) fail(`"${command}" has failed.`);
}

function packagesAreInstalled() {
  const installed = new URL('node_modules/.package-lock.json', root);
  if (!existsSync(installed)) return false;
  const wanted = JSON.parse(readFileSync(new URL('package-lock.json', root), 'utf8')).packages;
  const present = JSON.parse(readFileSync(installed, 'utf8')).packages;
  return Object.entries(wanted).every(
    ([path, { version, optional, peer }]) =>
      path === '' || present[path]?.version === version || ((optional || peer) && !present[path]),
  );
}

/** Playwright takes the browser that it has installed, if `findChromium` names none. */
function playwrightHasChromium() {
  const command = 'npx playwright install --dry-run chromium-headless-shell';
  const { stdout } = spawnSync(command, { shell: true, encoding: 'utf8', cwd: root });
  return existsSync(/location: +(.+)/.exec(stdout)?.[1] ?? '');
}

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19))
  fail(`Kivo needs Node 20.19 or newer, not ${process.version}.`);

if (!packagesAreInstalled()) {
  console.log('Installing the packages. This takes about a minute…');
  run('npm ci --no-fund --no-audit');
}

// The packages bring the Node that npm runs all scripts with, wherever there is one for the machine.
if (major < 24 && !existsSync(new URL('node_modules/.bin/node', root))) {
  fail('Kivo runs on Node 24, and npm has found none for this machine. Install it yourself, and try again.');
}

if (process.env.npm_lifecycle_event === 'pretest' && !findChromium() && !playwrightHasChromium()) {
  const mayInstall = existsSync('/etc/debian_version') && process.getuid?.() === 0;
  if (!mayInstall) {
    fail(
      'The browser tests need Chromium. "npx playwright install chromium-headless-shell" installs it. ' +
        'Or name an installed one in the variable CHROMIUM.',
    );
  }
  console.log('Installing Chromium…');
  run('apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq chromium-headless-shell');
}
