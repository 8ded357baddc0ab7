// npm run bench: how long a slow phone waits for the app, beside an app of one text, also on a
// slow line, and how well it copes with a long list.
import path from 'node:path';
import { ensureBrowser, ensurePackages, root } from './setUp.mjs';

// Static imports are resolved before any statement runs, so the modules that may rely on installed
// packages are imported dynamically, below this call.
await ensurePackages();
const executablePath = await ensureBrowser();
const { chromium } = await import('@playwright/test');
const { tsImport } = await import('tsx/esm/api');
const { buildBlankApp } = await import('./blankApp.mjs');
const { buildWeb } = await import('./buildWeb.mjs');
const { measurePaymentsList } = await import('./measurePaymentsList.mjs');
const { measurePresses } = await import('./measurePresses.mjs');
const { measureSlowLine } = await import('./measureSlowLine.mjs');
const { measureStarts } = await import('./measureStarts.mjs');
const { releaseSettings } = await import('./sandboxSettings.mjs');
/**
 * These helpers are TypeScript, which tsImport compiles as it loads them; their paths count from
 * this file.
 */
const { startSandboxProcess } = await tsImport('../tests/sandboxProcess.ts', import.meta.url);
const { demoSignIns } = await tsImport('../sandbox/demoSignIns.ts', import.meta.url);
const { leaveOnDevice, signIn, shownOnce } = await tsImport(
  '../tests/sandboxSession.ts',
  import.meta.url,
);

/**
 * The slowdown is a rate for throttling the processor, so 4 makes work take about four times as
 * long. The phone holds options for a new browser context.
 */
const slowPhone = {
  slowdown: 4,
  phone: { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true },
};

/**
 * What the device remembers is left in the context before the page opens, so the first load
 * already finds it. The bare '/' needs a context with a baseURL.
 */
async function openAgain(page) {
  await leaveOnDevice(page.context(), shownOnce);
  await page.goto('/');
}

async function openSignedIn(page) {
  await leaveOnDevice(page.context(), shownOnce);
  await signIn(page);
}

/**
 * Goes through the form itself and expects the login screen to be open. The password field appears
 * under an exact label, because getByLabel otherwise also matches longer labels that contain the
 * word.
 */
async function logIn(page) {
  const { email, password } = demoSignIns.owner;
  await page.getByLabel('Mobile number or email ID').fill(email);
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Login' }).click();
}

/**
 * The release has a folder and a stamp of its own, so it neither replaces the build in .build/web
 * nor is rebuilt while its sources and settings stay the same. The blank app is built anew at each
 * run.
 */
const release = await buildWeb({
  outputFolder: path.join(root, '.build/release'),
  settings: releaseSettings,
});
const blank = await startSandboxProcess(await buildBlankApp());
const app = await startSandboxProcess(release);
process.env.SANDBOX_URL = app.url;
const browser = await chromium.launch({ executablePath });

/**
 * The results come in the order of this list. The blank app has to stay first, since timesFirst is
 * reported below as a multiple of it.
 */
const [blankStart, loginStart, homeStart] = await measureStarts(
  browser,
  [
    { url: blank.url, element: '[data-testid="blank"]', open: (page) => page.goto('/') },
    { url: app.url, element: '[data-testid$="/login-input"]', open: openAgain },
    { url: app.url, element: '[data-testid$="/payments-item-0"]', open: openSignedIn },
  ],
  slowPhone,
);
const presses = await measurePresses(browser, {
  url: app.url,
  openLogin: openAgain,
  signIn: openSignedIn,
  ...slowPhone,
});
const slowLine = await measureSlowLine(browser, {
  url: app.url,
  openLogin: openAgain,
  logIn,
  signIn: openSignedIn,
  ...slowPhone,
});
const list = await measurePaymentsList(browser, {
  url: app.url,
  signIn: openSignedIn,
  ...slowPhone,
});

await browser.close();
app.stop();
blank.stop();

/**
 * A figure without a limit is only printed, for comparison; one with a limit can also fail the
 * run.
 */
const figures = [
  { name: 'blank app, ms', value: blankStart.milliseconds },
  { name: 'login screen, ms', value: loginStart.milliseconds },
  { name: 'login screen, times the blank app', value: loginStart.timesFirst, limit: 2.8 },
  { name: 'login screen, kB of compressed scripts', value: loginStart.kilobytes, limit: 450 },
  { name: 'home with the latest payment, ms', value: homeStart.milliseconds },
  { name: 'home, times the blank app', value: homeStart.timesFirst, limit: 3.6 },
  { name: 'slow line, round trips at a start', value: slowLine.start.roundTrips, limit: 1 },
  { name: 'slow line, ms of a start', value: slowLine.start.milliseconds, limit: 1100 },
  { name: 'slow line, round trips of a sign-in', value: slowLine.signIn.roundTrips, limit: 2 },
  { name: 'slow line, ms of a sign-in', value: slowLine.signIn.milliseconds, limit: 1000 },
  { name: 'answer to a key, ms', value: presses.key, limit: 100 },
  { name: 'answer to a tab, ms', value: presses.tab, limit: 100 },
  { name: 'answer to a row, ms', value: presses.row, limit: 100 },
  { name: '5,000 payments, MB of memory', value: list.megabytes, limit: 170 },
  { name: '5,000 payments, rows on the page', value: list.rowsMounted, limit: 150 },
  { name: '5,000 payments, ms of the longest task', value: list.longestTask, limit: 250 },
];
/**
 * A missing limit counts as infinity, so such a figure is never over. A value equal to its limit
 * still passes: 450 kB against 450 is within.
 */
const isOver = ({ value, limit = Number.POSITIVE_INFINITY }) => value > limit;

for (const figure of figures) {
  // Below 10 two decimals are kept, so 2.754 prints as 2.75, while 1043.6 prints as 1044. The
  // limit is checked against the unrounded value: 100.3 ms prints as 100 and is still over a limit
  // of 100.
  const value = figure.value.toFixed(figure.value < 10 ? 2 : 0).padStart(7);
  const limit = figure.limit
    ? `  (${isOver(figure) ? 'OVER the' : 'within the'} limit of ${figure.limit})`
    : '';
  console.log(`${figure.name.padEnd(42)}${value}${limit}`);
}
// One figure over its limit is enough for exit code 1, by which a calling script can tell.
process.exit(figures.some(isOver) ? 1 : 0);
