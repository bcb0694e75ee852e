import { execSync } from 'node:child_process';

const localBackend = {
  EXPO_PUBLIC_URL: 'http://localhost:8081',
  EXPO_PUBLIC_API_ENDPOINT: 'http://localhost:9088',
  EXPO_PUBLIC_MEDIA_ENDPOINT: 'http://localhost:8090',
};

/** Builds the web app as for production, but with the local backend for its server. Gives its folder. */
export function buildSite() {
  execSync('npm run build:web', { env: { ...process.env, ...localBackend } });
  return 'dist/site';
}
