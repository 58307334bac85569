import { defineConfig } from '@playwright/test';

import { provideBrowser } from './scripts/prepare.mjs';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'dist/browser-tests',
  fullyParallel: true,
  workers: 4,
  timeout: 180_000,
  // A busy computer takes long to show what a test looks for.
  expect: { timeout: 30_000 },
  maxFailures: 10,
  // Whole calls depend on the clock, and CI's computer can stall.
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  use: {
    viewport: { width: 360, height: 740 },
    hasTouch: true,
    isMobile: true,
    screenshot: 'only-on-failure',
    // Recording every test would take as long as the tests.
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: provideBrowser(),
      args: [
        '--disable-background-networking',
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
      ],
    },
  },
});
