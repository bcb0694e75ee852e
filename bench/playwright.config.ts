import { defineConfig } from '@playwright/test';
import tests from '../playwright.config';

export default defineConfig(tests, {
  testDir: '.',
  testMatch: '*.browser.ts',
  outputDir: '../test-results',
  // Each bench makes its own build first, and the machine may be busy.
  timeout: 1_800_000,
  workers: 1,
  reporter: 'dot',
});
