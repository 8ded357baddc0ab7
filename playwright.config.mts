import { tmpdir } from 'node:os';
import path from 'node:path';
import { defineConfig } from '@playwright/test';
import { browserArguments, findBrowser } from './scripts/setUp.mjs';

// Each run empties its folder first, which must not be that of a run beside it.
process.env.SCREEN_TEST_FOLDER ??= path.join(tmpdir(), `screen-tests-${process.pid}`);

export default defineConfig({
  testDir: '.',
  testMatch: '**/*.screen.ts',
  testIgnore: ['**/node_modules/**', '.build/**'],
  outputDir: path.join(process.env.SCREEN_TEST_FOLDER, 'results'),
  globalSetup: './tests/startSandbox.ts',
  fullyParallel: true,
  workers: process.env.SCREEN_TEST_WORKERS ? Number(process.env.SCREEN_TEST_WORKERS) : '50%',
  timeout: 30_000,
  expect: { timeout: 10_000 },
  reporter: 'line',
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'en-IN',
    timezoneId: 'Asia/Kolkata',
    // What doesn't move can be pressed at once.
    contextOptions: { reducedMotion: 'reduce' },
    actionTimeout: 10_000,
    // Pictures of every moment would slow the tests down.
    trace: { mode: 'retain-on-failure', screenshots: false, sources: false },
    launchOptions: { executablePath: findBrowser(), args: browserArguments },
  },
});
