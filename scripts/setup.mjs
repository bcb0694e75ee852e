// Runs before `npm start` and `npm test`: brings what is missing, and does nothing when nothing is.
import { execSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { findChromium } from './chromium.mjs';

const run = (command) => execSync(command, { stdio: 'inherit' });
const root = new URL('../', import.meta.url);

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

if (!packagesAreInstalled()) {
  console.log('Installing the packages…');
  run('npm ci --no-fund --no-audit');
}

if (!findChromium()) {
  const mayInstall = existsSync('/etc/debian_version') && process.getuid?.() === 0;
  if (!mayInstall) {
    console.error(
      'The browser tests need Chromium. Install it (Debian: "sudo apt-get install chromium"), ' +
        'or name an installed one in the variable CHROMIUM.',
    );
    if (process.env.npm_lifecycle_event === 'pretest') process.exit(1);
  } else {
    console.log('Installing Chromium…');
    run('apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq chromium');
  }
}
