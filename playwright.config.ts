import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';

const featuresOff = [
  // The address bar's popups are pages of their own, loaded anew for every test and never shown.
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  // Chromium heeds only the last such list, so this one repeats what matters here of Playwright's.
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'ThirdPartyStoragePartitioning',
];

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.e2e.ts',
  outputDir: 'test-results',
  // For what hangs: on a busy machine the longest take a minute.
  timeout: 120_000,
  // Long enough for a busy machine, short enough for who waits for a failure.
  expect: { timeout: 20_000 },
  fullyParallel: true,
  workers: '90%',
  reporter: 'list',
  use: {
    actionTimeout: 30_000,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    launchOptions: {
      executablePath: findChromium(),
      args: ['--disable-background-networking', '--disable-quic', `--disable-features=${featuresOff.join()}`],
    },
    screenshot: 'only-on-failure',
  },
});
