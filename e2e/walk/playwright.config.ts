/*
 * Layers the walks over the main configuration, with no time limit.
 */
import { defineConfig } from '@playwright/test';
import tests from '../../playwright.config';

export default defineConfig(tests, {
  testDir: '.',
  testMatch: '*.walk.ts',
  outputDir: '../../test-results/walk',
  timeout: 0,
});
