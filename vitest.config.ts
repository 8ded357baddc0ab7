/*
 * Has Vitest run the tests beside the code in src, sandbox and scripts, with React Native's
 * imports served by its web counterpart.
 */
import path from 'node:path';
import { defineConfig } from 'vitest/config';
import { sandboxSettings } from './scripts/sandboxSettings.mjs';

/**
 * `TZ` follows the spread, so it wins over any `TZ` in the sandbox settings, and local dates don't
 * depend on the machine.
 */
export default defineConfig({
  resolve: {
    alias: {
      '#': path.resolve(import.meta.dirname, 'src'),
      'react-native': 'react-native-web',
    },
  },
  test: {
    include: ['{src,sandbox,scripts}/**/*.test.{ts,tsx}'],
    env: { ...sandboxSettings, TZ: 'Asia/Kolkata' },
  },
});
