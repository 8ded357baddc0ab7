// What every command needs before it can run, fetched on first use.
import './requireNode.mjs';
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { runProgram } from './programs.mjs';

export const root = path.resolve(import.meta.dirname, '..');
export const expo = path.join(root, 'node_modules/expo/bin/cli');

const run = (program, programArguments) => runProgram(program, programArguments, { cwd: root });

export function stopWith(message, details = '') {
  console.error(`${message}\n${details.trim()}`.trim());
  process.exit(1);
}

async function installPackages() {
  const stampFile = path.join(root, 'node_modules/.tolvane-lock');
  const lock = createHash('sha256')
    .update(readFileSync(path.join(root, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === lock) return;

  console.log('Installing packages…');
  // What npm has fetched before needs no network.
  const { succeeded, output } = await run('npm', ['ci', '--prefer-offline']);
  if (!succeeded) stopWith('The packages could not be installed.', output);
  writeFileSync(stampFile, lock);
}

const getTime = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** The schema may have changed by hand, or with what git has brought. */
async function generateTypes() {
  const folder = path.join(root, 'sandbox/schema');
  const generator = path.join(root, 'scripts/generateGraphql.mjs');
  const files = readdirSync(folder).map((file) => path.join(folder, file));
  const sources = [generator, folder, ...files];
  const lastChange = Math.max(...sources.map(getTime));
  if (getTime(path.join(root, 'src/graphql/generated/schema.graphql')) > lastChange) return;

  const { succeeded, output } = await run('npm', ['run', 'schema']);
  if (!succeeded) stopWith('The schema’s types could not be made.', output);
}

/** Installs the packages of package-lock.json and makes the schema's types, unless both are up to date. */
export async function ensurePackages() {
  await installPackages();
  await generateTypes();
}

/**
 * The suggestions below Chromium's address bar are two pages of its own in each window, which
 * slow down everything beside them. Such a list replaces Playwright's, hence its other entries.
 */
const UNUSED_FEATURES = [
  'WebUIOmniboxPopup',
  'WebUIOmniboxAimPopup',
  'AimEnabled',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsFirstBalancedModeAutoEnable',
  'HttpsUpgrades',
  'LensOverlay',
  'MediaRouter',
  'NetworkTimeServiceQuerying',
  'OptimizationHints',
  'PaintHolding',
  'PreconnectToSearch',
  'SuppressFullscreenFromUnfocusedView',
  'TcpPortRandomizationWin',
  'ThirdPartyStoragePartitioning',
];
export const browserArguments = [`--disable-features=${UNUSED_FEATURES.join()}`];

/** Where the machine has a program; nothing if it hasn't. */
function findProgram(name) {
  return spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim();
}

/** The Chromium that the machine has, or the one named in CHROMIUM_PATH. */
export function findBrowser() {
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  return process.env.CHROMIUM_PATH || names.map(findProgram).find(Boolean);
}

async function installBrowser() {
  const isDebianRoot = process.getuid?.() === 0 && findProgram('apt-get');
  if (!isDebianRoot) return run('npx', ['playwright', 'install', 'chromium']);
  await run('apt-get', ['update']);
  return run('apt-get', ['install', '--yes', '--no-install-recommends', 'chromium']);
}

/** Makes sure that there is a Chromium; gives its path, or nothing when Playwright brings its own. */
export async function ensureBrowser() {
  const installed = findBrowser();
  if (installed) return installed;

  console.log('Installing Chromium…');
  const { succeeded, output } = await installBrowser();
  if (!succeeded) {
    stopWith(
      'Chromium is missing and could not be installed. Install it, or name it in CHROMIUM_PATH.',
      output,
    );
  }
  return findBrowser();
}

// `npm run format` needs no more than the packages.
if (process.argv[1] === import.meta.filename) await ensurePackages();
