import { defineConfig } from '@playwright/test';
import '../../scripts/without-settings';
import { PATIENCE } from './phone/person';
import { SYSTEMS, type System } from './specs';

/** Journeys through the app as phones get it, each with a local cloud of its own. */
export default defineConfig<object, { system: System }>({
  testDir: '.',
  outputDir: '../../dist/phone-journeys',
  globalSetup: './build.ts',
  fullyParallel: true,
  timeout: 90_000,
  expect: { timeout: PATIENCE },
  forbidOnly: !!process.env.CI,
  reporter: 'list',
  projects: SYSTEMS.map((system) => ({ name: system, use: { system } })),
});
