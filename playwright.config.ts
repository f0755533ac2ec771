import { defineConfig } from '@playwright/test';
import { browserPath } from './scripts/browser';
import './scripts/without-settings';

/** Journeys through the built app, each with a local cloud of its own. */
export default defineConfig({
  testDir: 'e2e',
  testIgnore: 'phones/**',
  outputDir: 'dist/journeys',
  globalSetup: './e2e/build.ts',
  fullyParallel: true,
  // Everything is slow when many run at the same time.
  timeout: 180_000,
  expect: { timeout: 20_000 },
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    launchOptions: { executablePath: browserPath() },
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
