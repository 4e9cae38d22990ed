/*
 * Runs the `.bench.ts` files with one worker, so that no parallel test skews a timing.
 */
import { defineConfig } from '@playwright/test';
import browserTests from '../playwright.config.mjs';

export default defineConfig({
  use: browserTests.use,
  expect: { timeout: 60_000 },
  testMatch: '*.bench.ts',
  outputDir: '../test-results/bench',
  workers: 1,
  timeout: 600_000,
  reporter: 'dot',
});
