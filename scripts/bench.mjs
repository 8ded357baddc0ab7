// npm run bench: how long a slow phone waits for the app, beside an app of one text,
// and how smoothly it scrolls through a long list.
import { cp, mkdir, rm, symlink, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { ensureBrowser, ensurePackages, root } from './setUp.mjs';

ensurePackages();
const executablePath = ensureBrowser();
const { chromium } = await import('@playwright/test');
const { tsImport } = await import('tsx/esm/api');
const { buildWeb, exportBundle } = await import('./buildWeb.mjs');
const { measurePaymentsList } = await import('./measurePaymentsList.mjs');
const { releaseSettings } = await import('./sandboxSettings.mjs');
const { startSandbox } = await tsImport('../sandbox/server.ts', import.meta.url);
const { leaveOnDevice, signIn } = await tsImport('../tests/sandboxSession.ts', import.meta.url);

const ROUNDS = 7;
const CPU_SLOWDOWN = 4;
const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };

const LIMITS = {
  'login screen: times the blank app': 3,
  'login screen: kB of scripts, compressed': 450,
  'signed-in tabs: times the blank app': 4,
  'list of 5,000 payments: rows mounted': 150,
  'list of 5,000 payments: ms of the longest task while scrolling': 250,
};

const BLANK_ENTRY = `
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
registerRootComponent(() => <Text testID="blank">Blank</Text>);
`;
const BLANK_METRO = `
const { getDefaultConfig } = require('expo/metro-config');
const config = getDefaultConfig(__dirname);
config.watchFolders = [${JSON.stringify(path.join(root, 'node_modules'))}];
module.exports = config;
`;

function buildRelease() {
  return buildWeb({
    outputFolder: path.join(root, '.build/release'),
    settings: releaseSettings,
  });
}

async function buildBlankApp() {
  const project = path.join(root, '.build/blank');
  await rm(project, { recursive: true, force: true });
  await mkdir(project, { recursive: true });
  await symlink(path.join(root, 'node_modules'), path.join(project, 'node_modules'));
  await cp(path.join(root, 'app.json'), path.join(project, 'app.json'));
  await writeFile(path.join(project, 'package.json'), '{"name":"blank","main":"index.jsx"}');
  await writeFile(path.join(project, 'index.jsx'), BLANK_ENTRY);
  await writeFile(path.join(project, 'metro.config.js'), BLANK_METRO);
  await exportBundle(['web'], path.join(project, 'pages'), releaseSettings, project);
  return path.join(project, 'pages');
}

/** Opens an address on a slow phone and reports when the element stands on the page. */
async function measureStart(browser, { url, element, storageState }) {
  const context = await browser.newContext({ ...PHONE, storageState });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.addInitScript((selector) => {
    const look = () => {
      if (!document.querySelector(selector)) return requestAnimationFrame(look);
      const scripts = performance
        .getEntriesByType('resource')
        .filter((entry) => entry.name.includes('.js'));
      window.startReport = {
        milliseconds: performance.now(),
        kilobytes: scripts.reduce((sum, script) => sum + script.encodedBodySize, 0) / 1000,
      };
    };
    requestAnimationFrame(look);
  }, element);
  await page.goto(url);
  const report = await page.waitForFunction(() => window.startReport);
  const result = await report.jsonValue();
  await context.close();
  return result;
}

/** What the browser keeps of an app that has been used before. */
async function useOnce(browser, { url, element }, open) {
  const context = await browser.newContext({ ...PHONE, baseURL: url });
  const page = await context.newPage();
  await open(page);
  await page.waitForSelector(element);
  const storageState = await context.storageState();
  await context.close();
  return storageState;
}

function median(numbers) {
  return numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];
}

const app = await startSandbox({ webFolder: await buildRelease() });
const blank = await startSandbox({ webFolder: await buildBlankApp() });
const browser = await chromium.launch({ executablePath });

const blankStart = { url: blank.url, element: '[data-testid="blank"]' };
const loginStart = { url: app.url, element: '[data-testid$="/login-input"]' };
const tabsStart = { url: app.url, element: '[role="tab"]' };
process.env.SANDBOX_URL = app.url;
const starts = {
  'blank app': blankStart,
  'login screen': {
    ...loginStart,
    storageState: await useOnce(browser, loginStart, async (page) => {
      await leaveOnDevice(page.context(), { FIRST_TIME_APP_LAUNCH: 'false' });
      await page.goto('/');
    }),
  },
  'signed-in tabs': { ...tabsStart, storageState: await useOnce(browser, tabsStart, signIn) },
};
const reports = Object.fromEntries(Object.keys(starts).map((name) => [name, []]));
for (let round = 0; round < ROUNDS; round += 1) {
  for (const [name, start] of Object.entries(starts)) {
    reports[name].push(await measureStart(browser, start));
  }
}
const paymentsList = await measurePaymentsList(browser, {
  url: app.url,
  signIn,
  phone: PHONE,
  slowdown: CPU_SLOWDOWN,
});
await browser.close();
app.close();
blank.close();

const milliseconds = (name) => median(reports[name].map((report) => report.milliseconds));
const kilobytes = (name) => median(reports[name].map((report) => report.kilobytes));
for (const name of Object.keys(starts)) {
  const times = milliseconds(name) / milliseconds('blank app');
  console.log(
    `${name.padEnd(16)} ${milliseconds(name).toFixed(0).padStart(5)} ms  ${times.toFixed(2)} times the blank app  ${kilobytes(name).toFixed(0).padStart(4)} kB of scripts`,
  );
}
console.log(
  `5,000 payments   ${paymentsList.longestTask.toFixed(0).padStart(5)} ms  longest task while scrolling  ${paymentsList.rowsMounted} rows mounted`,
);

const measured = {
  'login screen: times the blank app': milliseconds('login screen') / milliseconds('blank app'),
  'login screen: kB of scripts, compressed': kilobytes('login screen'),
  'signed-in tabs: times the blank app': milliseconds('signed-in tabs') / milliseconds('blank app'),
  'list of 5,000 payments: rows mounted': paymentsList.rowsMounted,
  'list of 5,000 payments: ms of the longest task while scrolling': paymentsList.longestTask,
};
const exceeded = Object.keys(LIMITS).filter((name) => measured[name] > LIMITS[name]);
for (const name of exceeded) {
  console.log(`Over the limit of ${LIMITS[name]}: ${name} (${measured[name].toFixed(2)})`);
}
process.exit(exceeded.length === 0 ? 0 : 1);
