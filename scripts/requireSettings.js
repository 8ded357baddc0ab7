const { existsSync, readFileSync } = require('node:fs');
const path = require('node:path');
const { parseEnv } = require('node:util');

const table = readFileSync(path.join(__dirname, '../.env.example'), 'utf8');
const needed = [...table.matchAll(/^(\w+)=/gm)].map(([, name]) => name);

/** In bytes. With a longer one the encrypted store ends the app at each start. */
const LONGEST_KEY = 32;

/**
 * Stops a release that hasn't been told all that `.env.example` lists. Expo says "production" when
 * it bundles a release, and not for `npx expo prebuild` or a build for development.
 */
exports.requireSettings = () => {
  if (process.env.NODE_ENV !== 'production') return;
  const missing = needed.filter((name) => !process.env[name]);
  if (missing.length > 0) {
    throw new Error(`A release needs these settings (see .env.example):\n${missing.join('\n')}`);
  }
  const keyLength = Buffer.byteLength(process.env.EXPO_PUBLIC_MMKV_ENCRYPTION_KEY);
  if (keyLength > LONGEST_KEY) {
    throw new Error(
      `EXPO_PUBLIC_MMKV_ENCRYPTION_KEY has ${keyLength} bytes, and may have ${LONGEST_KEY} at the most.`,
    );
  }
};

const RELEASE_SETTINGS = path.join(__dirname, '../.env.production.local');

/** `npx expo prebuild` writes a release's project, too, but reads the settings for development. */
exports.readReleaseSetting = (name) => {
  if (process.env[name]) return process.env[name];
  return existsSync(RELEASE_SETTINGS)
    ? parseEnv(readFileSync(RELEASE_SETTINGS, 'utf8'))[name]
    : undefined;
};
