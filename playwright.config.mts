import { tmpdir } from 'node:os';
import path from 'node:path';
import { defineConfig } from '@playwright/test';
import { browserArguments, findBrowser } from './scripts/setUp.mjs';

// Playwright empties this folder before it begins, so runs side by side need one each.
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
    // Tests wait until a button stands still, so animations would slow them down.
    contextOptions: { reducedMotion: 'reduce' },
    actionTimeout: 10_000,
    // Screenshots of every moment would slow the tests down.
    trace: { mode: 'retain-on-failure', screenshots: false, sources: false },
    launchOptions: { executablePath: findBrowser(), args: browserArguments },
  },
});
