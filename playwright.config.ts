import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';

const port = 8082;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.e2e.ts',
  outputDir: 'test-results',
  timeout: 60_000,
  fullyParallel: false,
  workers: 1,
  reporter: 'list',
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    launchOptions: {
      executablePath: findChromium(),
      args: ['--disable-background-networking', '--disable-quic'],
    },
    screenshot: 'only-on-failure',
  },
  webServer: [
    { command: 'tsx backend/main.ts', url: 'http://localhost:9088/_dev', reuseExistingServer: false },
    { command: `tsx e2e/serveWeb.ts ${port}`, url: `http://localhost:${port}`, reuseExistingServer: false },
  ],
});
