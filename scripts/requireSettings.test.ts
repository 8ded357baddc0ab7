/*
 * Holds `.env.example` and the app's sources to the same set of names, and checks when
 * `requireSettings` throws. Paths are relative, so the tests must run from the repository's root.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { expect, test, vi } from 'vitest';
import { requireSettings } from './requireSettings';
import { browserSettings, sandboxSettings } from './sandboxSettings.mjs';

const readNames = (text: string) => text.match(/EXPO_PUBLIC_\w+/g) ?? [];

test('the table of settings names all that phones read, and nothing else', () => {
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) => readNames(readFileSync(path.join('src', file), 'utf8')));
  // Names in `browserSettings` are left out, as the table lists only what phones read.
  const readByPhones = sources.filter((name) => !(name in browserSettings));

  const table = readNames(readFileSync('.env.example', 'utf8'));
  expect(new Set(table)).toEqual(new Set(readByPhones));
});

test('a release stops and names each setting that is missing, and a key that is too long', () => {
  for (const [name, value] of Object.entries(sandboxSettings)) vi.stubEnv(name, value);
  vi.stubEnv('NODE_ENV', 'production');
  expect(requireSettings).not.toThrow();

  vi.stubEnv('EXPO_PUBLIC_MMKV_ENCRYPTION_KEY', 'f'.repeat(64));
  expect(requireSettings).toThrow('EXPO_PUBLIC_MMKV_ENCRYPTION_KEY has 64 bytes');

  // Empty and unset both count as missing. Missing names are reported before the key's length is
  // checked, so the 64-byte key from above doesn't appear here.
  vi.stubEnv('EXPO_PUBLIC_GRAPHQL_SERVER_URL', '');
  vi.stubEnv('EXPO_PUBLIC_SENTRY_DSN', undefined);
  expect(requireSettings).toThrow(/:\nEXPO_PUBLIC_GRAPHQL_SERVER_URL\nEXPO_PUBLIC_SENTRY_DSN$/);

  // The bad values are still set; only the changed NODE_ENV makes it return early.
  vi.stubEnv('NODE_ENV', 'development');
  expect(requireSettings).not.toThrow();
});
