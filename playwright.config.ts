import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.e2e.ts',
  outputDir: 'test-results',
  timeout: 60_000,
  // Long enough for a busy machine, short enough for who waits for a failure.
  expect: { timeout: 10_000 },
  fullyParallel: true,
  reporter: 'list',
  use: {
    actionTimeout: 15_000,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    launchOptions: {
      executablePath: findChromium(),
      args: ['--disable-background-networking', '--disable-quic'],
    },
    screenshot: 'only-on-failure',
  },
});
