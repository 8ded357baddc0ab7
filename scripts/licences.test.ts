/*
 * Checks the text of the notices for a few installed packages, and that a native release writes
 * that text where its platform's files go. The first test calls the listing directly with resolved
 * module paths. The second imitates the bundler's command line and reads the file back from a
 * temporary folder.
 */
import { mkdtempSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { expect, test, vi } from 'vitest';
import { listLicences } from './licences.mjs';

const { resolve } = createRequire(import.meta.url);

test('each package is named once with its notice or its authors, and the fonts come last', async () => {
  const modules = ['react', 'react/jsx-runtime', 'formik', '@noble/ciphers/aes.js'];
  // Two modules of react must give one entry, and this test's own path, which lies in no package,
  // must give none.
  const licences = await listLicences([
    ...modules.map((name) => resolve(name)),
    import.meta.filename,
  ]);
  expect(licences.match(/^\S+ \d+\.\d+\.\d+ \(.+\)$/gm)).toEqual([
    expect.stringMatching(/^@noble\/ciphers .* \(MIT\)$/),
    expect.stringMatching(/^formik .* \(Apache-2.0\)$/),
    expect.stringMatching(/^react .* \(MIT\)$/),
  ]);
  expect(licences).toContain('Copyright (c) Meta Platforms');
  expect(licences).toMatch(/Copyright: \w+/);
  expect(licences).toContain('SIL Open Font License');
});

test.each([
  ['android', 'assets/licences.txt'],
  ['ios', 'app/licences.txt'],
])('a release for %s takes its notices along', async (platform, place) => {
  const folder = mkdtempSync(path.join(tmpdir(), 'release-'));
  const output = ['--bundle-output', `${folder}/assets/scripts`, '--assets-dest', `${folder}/app`];
  process.argv = ['node', 'expo', 'export:embed', '--platform', platform, ...output];
  // Has the import below evaluate the module again for each platform, after the arguments are set.
  vi.resetModules();
  const { addLicences } = await import('./addLicences');
  addLicences(platform, [resolve('formik')]);
  expect(readFileSync(path.join(folder, place), 'utf8')).toMatch(/^formik/);
});
