import { defineConfig } from '@playwright/test';
import { launchOptions } from './sandbox/runner/browser';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/export.ts',
  outputDir: '.cache/test-results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: '100%',
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: { launchOptions },
});
