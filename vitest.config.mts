import path from 'node:path';
import { defineConfig } from 'vitest/config';
import { sandboxSettings } from './scripts/sandboxSettings.mjs';

export default defineConfig({
  resolve: {
    alias: [
      { find: '#', replacement: path.resolve(import.meta.dirname, 'src') },
      { find: 'react-native', replacement: 'react-native-web' },
      // Packages that run as they are load this copy, and two copies refuse each other's types.
      { find: /^graphql$/, replacement: 'graphql/index.js' },
    ],
  },
  test: {
    include: ['{src,sandbox,scripts}/**/*.test.{ts,tsx}'],
    setupFiles: ['tests/pageStorage.ts'],
    env: { ...sandboxSettings, TZ: 'Asia/Kolkata' },
    silent: 'passed-only',
  },
});
