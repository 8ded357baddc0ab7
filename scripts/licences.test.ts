import { createRequire } from 'node:module';
import { expect, test } from 'vitest';
import { listLicences } from './licences.mjs';

const { resolve } = createRequire(import.meta.url);

test('each package is named once with its notice or its authors, and the fonts come last', async () => {
  const modules = ['react', 'react/jsx-runtime', 'formik', '@noble/ciphers/aes.js'];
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
