// Bundles the app for the browser.
import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readdir, readFile, rm, stat, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { listLicences } from './licences.mjs';
import { runProgram } from './programs.mjs';
import { sandboxSettings } from './sandboxSettings.mjs';
import { expo, root } from './setUp.mjs';

const SCRIPTS = '_expo/static/js/web';

/** What a build is made from, and by. */
const SOURCES = [
  'src',
  'assets',
  'public',
  'index.tsx',
  'app.json',
  'metro.config.js',
  'package-lock.json',
  'sandbox/schema',
  'scripts/buildPhones.mjs',
  'scripts/buildWeb.mjs',
  'scripts/licences.mjs',
];

/**
 * Modules export plain values. As getters, which allow for exports that change as a few of React
 * Native's do on phones, they would make the scripts a tenth larger and slower.
 */
const BROWSER_OPTIONS = { EXPO_UNSTABLE_LIVE_BINDINGS: '0' };

async function listFiles(place) {
  if (!existsSync(place)) return [];
  if (!(await stat(place)).isDirectory()) return [place];
  const entries = await readdir(place, { recursive: true, withFileTypes: true });
  return entries
    .filter((entry) => entry.isFile())
    .map((entry) => path.join(entry.parentPath, entry.name));
}

async function fingerprintSources(settings) {
  const hash = createHash('sha256').update(JSON.stringify(settings));
  const lists = await Promise.all(SOURCES.map((source) => listFiles(path.join(root, source))));
  for (const file of lists.flat().sort()) hash.update(file).update(await readFile(file));
  return hash.digest('hex');
}

/** Runs Expo's bundler offline and lets its output through only when it fails. */
export async function exportBundle(options, outputFolder, settings, project = root) {
  const { succeeded, output } = await runProgram(
    process.execPath,
    [expo, 'export', ...options, '--output-dir', outputFolder],
    {
      cwd: project,
      env: { ...process.env, ...settings, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    },
  );
  if (!succeeded) throw new Error(`The bundle failed.\n${output}`);
}

/** Builds into the folder, unless its last build was made from the same files. */
export async function buildOnce(outputFolder, settings, build) {
  const stampFile = `${outputFolder}.stamp`;
  const fingerprint = await fingerprintSources(settings);
  const lastFingerprint = existsSync(stampFile) ? await readFile(stampFile, 'utf8') : '';
  if (lastFingerprint !== fingerprint) {
    console.error('Building the app…');
    // A build that is stopped or fails leaves half a folder.
    await rm(stampFile, { force: true });
    await build();
    await writeFile(stampFile, fingerprint);
  }
  return outputFolder;
}

/** Has the browser compile each script whole while it loads, instead of bit by bit when it runs. */
async function compileAhead(folder) {
  for (const file of await readdir(folder)) {
    const script = path.join(folder, file);
    await writeFile(script, `//# allFunctionsCalledOnLoad\n${await readFile(script, 'utf8')}`);
  }
}

/** Returns the folder with the built pages. */
export function buildWeb({
  outputFolder = path.join(root, '.build/web'),
  settings = sandboxSettings,
} = {}) {
  return buildOnce(outputFolder, settings, async () => {
    const moduleList = `${outputFolder}.modules.json`;
    await mkdir(path.dirname(moduleList), { recursive: true });
    await exportBundle(['--platform', 'web'], outputFolder, {
      ...settings,
      ...BROWSER_OPTIONS,
      MODULE_LIST: moduleList,
    });
    await compileAhead(path.join(outputFolder, SCRIPTS));
    const licences = await listLicences(JSON.parse(await readFile(moduleList, 'utf8')));
    await writeFile(path.join(outputFolder, SCRIPTS, 'licences.txt'), licences);
  });
}

if (process.argv[1] === import.meta.filename) {
  const outputFolder = process.argv[2] && path.resolve(process.argv[2]);
  console.log(await buildWeb({ outputFolder }));
}
