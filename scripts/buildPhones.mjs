// Bundles the app for both phones.
import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { buildHermesBundleAsync } from '@expo/metro-config/build/serializer/exportHermes.js';
import { buildOnce, exportBundle } from './buildWeb.mjs';
import { phoneSettings } from './sandboxSettings.mjs';
import { root } from './setUp.mjs';

const OPTIONS = ['--platform', 'android', '--platform', 'ios', '--no-bytecode', '--no-minify'];

const folder = path.join(root, '.build/phones');

export function findPhoneBundle(os) {
  const scripts = path.join(folder, '_expo/static/js', os);
  const [bundle] = readdirSync(scripts);
  return path.join(scripts, bundle);
}

/** Phones run bytecode while the tests run the scripts, so the bytecode only has to compile. */
async function compile(os) {
  const filename = findPhoneBundle(os);
  const code = await readFile(filename, 'utf8');
  await buildHermesBundleAsync({ projectRoot: root, code, map: null, minify: true, filename });
}

/** Returns the folder with the bundles. */
export function buildPhones() {
  return buildOnce(folder, phoneSettings, async () => {
    await exportBundle(OPTIONS, folder, phoneSettings);
    await Promise.all(['android', 'ios'].map((os) => compile(os)));
  });
}

if (process.argv[1] === import.meta.filename) console.log(await buildPhones());
