import { defineConfig } from '@playwright/test';
import tests from '../playwright.config';

export default defineConfig(tests, {
  testDir: '.',
  testMatch: '*.browser.ts',
  outputDir: '../test-results',
  // Each bench makes its own build first.
  timeout: 600_000,
  workers: 1,
  reporter: 'dot',
});
