// npm test: every check that a change must pass, ending in one line of counts.
import { spawn } from 'node:child_process';
import { mkdir, readFile, rm } from 'node:fs/promises';
import path from 'node:path';
import { ensureBrowser, ensurePackages, root } from './setUp.mjs';

ensurePackages();
ensureBrowser();
const { buildWeb } = await import('./buildWeb.mjs');

const reports = path.join(root, '.build/reports');
await rm(reports, { recursive: true, force: true });
await mkdir(reports, { recursive: true });
const tool = (name) => path.join(root, 'node_modules/.bin', name);
const total = { passed: 0, failed: 0 };

function run(command, commandArguments, environment = {}) {
  return new Promise((resolve) => {
    const output = [];
    const child = spawn(command, commandArguments, {
      cwd: root,
      env: { ...process.env, NO_COLOR: '1', FORCE_COLOR: undefined, ...environment },
    });
    child.stdout.on('data', (chunk) => output.push(chunk));
    child.stderr.on('data', (chunk) => output.push(chunk));
    child.on('error', (error) => resolve({ succeeded: false, output: String(error) }));
    child.on('close', (code) =>
      resolve({ succeeded: code === 0, output: Buffer.concat(output).toString() }),
    );
  });
}

/** Runs one check and adds its counts: those of its own tests, or one for the whole. */
async function check(name, work, readCounts) {
  const start = performance.now();
  const { succeeded, output } = await work().catch((error) => ({
    succeeded: false,
    output: String(error.message ?? error),
  }));
  const counts = (await readCounts?.().catch(() => undefined)) ?? { passed: 0, failed: 0 };
  if (succeeded && !readCounts) counts.passed = 1;
  if (!succeeded && counts.failed === 0) counts.failed = 1;
  total.passed += counts.passed;
  total.failed += counts.failed;

  const seconds = ((performance.now() - start) / 1000).toFixed(0);
  console.log(
    `${succeeded ? '✓' : '✗'} ${name}: ${counts.passed} passed, ${counts.failed} failed (${seconds} s)`,
  );
  if (!succeeded) console.log(output);
  return succeeded;
}

const readReport = async (file) => JSON.parse(await readFile(path.join(reports, file), 'utf8'));

/** Runs the tests that need no browser and belong to one configuration. */
function checkByVitest(name, ...options) {
  const report = `${name}.json`;
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile=${reports}/${report}`];
  return check(
    name,
    () => run(tool('vitest'), ['run', ...reporters, ...options]),
    async () => {
      const { numPassedTests, numFailedTests } = await readReport(report);
      return { passed: numPassedTests, failed: numFailedTests };
    },
  );
}

async function readScreenCounts() {
  const { stats } = await readReport('screens.json');
  return { passed: stats.expected, failed: stats.unexpected + stats.flaky };
}

async function testScreens() {
  await buildWeb();
  return run(tool('playwright'), ['test', '--reporter=line,json'], {
    PLAYWRIGHT_JSON_OUTPUT_NAME: path.join(reports, 'screens.json'),
  });
}

await Promise.all([
  check('types', () => run(tool('tsc'), ['--noEmit'])),
  check('lint', () => run(tool('biome'), ['ci', '--colors=off', '.'])),
  check('documents', () => run(tool('gql.tada'), ['check', '--fail-on-warn'])),
  checkByVitest('logic'),
  // Bundles the phones' apps first. That takes the cores that the checks beside it leave idle.
  checkByVitest('phones', '--config', 'tests/phones/vitest.config.mts'),
]);
await check('screens', testScreens, readScreenCounts);

console.log(`${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed === 0 ? 0 : 1);
