const { readFileSync } = require('node:fs');
const path = require('node:path');

const table = readFileSync(path.join(__dirname, '../.env.example'), 'utf8');
const needed = [...table.matchAll(/^(\w+)=/gm)].map(([, name]) => name);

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
};
