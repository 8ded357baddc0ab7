// What every command needs before it can run, fetched on first use.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

export const root = path.resolve(import.meta.dirname, '..');

function run(command, commandArguments) {
  return spawnSync(command, commandArguments, { cwd: root, encoding: 'utf8' });
}

function stopWith(message, details = '') {
  console.error(`${message}\n${details.trim()}`.trim());
  process.exit(1);
}

/** Installs the packages of package-lock.json, unless they are there already. */
export function ensurePackages() {
  const stampFile = path.join(root, 'node_modules/.tolvane-lock');
  const lock = createHash('sha256')
    .update(readFileSync(path.join(root, 'package-lock.json')))
    .digest('hex');
  const typesFile = path.join(root, 'src/graphql/generated/introspection.d.ts');
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === lock && existsSync(typesFile))
    return;

  console.log('Installing packages…');
  const { status, error, stdout, stderr } = run('npm', ['ci']);
  if (error) stopWith('npm is missing. It comes with Node.js 20 or newer.');
  if (status !== 0) stopWith('The packages could not be installed.', `${stdout}\n${stderr}`);
  writeFileSync(stampFile, lock);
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

/** The Chromium that the machine has, or the one named in CHROMIUM_PATH. */
export function findBrowser() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  for (const name of ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']) {
    const { status, stdout } = run('which', [name]);
    if (status === 0) return stdout.trim();
  }
  return undefined;
}

function installBrowser() {
  const isDebianRoot = process.getuid?.() === 0 && run('which', ['apt-get']).status === 0;
  if (isDebianRoot) {
    run('apt-get', ['update']);
    return run('apt-get', ['install', '--yes', '--no-install-recommends', 'chromium']);
  }
  return run('npx', ['playwright', 'install', 'chromium']);
}

/** Makes sure that there is a Chromium; gives its path, or nothing when Playwright brings its own. */
export function ensureBrowser() {
  const installed = findBrowser();
  if (installed) return installed;

  console.log('Installing Chromium…');
  const { status, stdout, stderr } = installBrowser();
  if (status !== 0) {
    stopWith(
      'Chromium is missing and could not be installed. Install it, or name it in CHROMIUM_PATH.',
      `${stdout}\n${stderr}`,
    );
  }
  return findBrowser();
}
