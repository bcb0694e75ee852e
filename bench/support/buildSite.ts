import { execSync } from 'node:child_process';

/** Builds the web app as for production, but with the local backend for its server. Gives its folder. */
export function buildSite() {
  execSync('npm run site');
  return 'dist/test-site';
}
