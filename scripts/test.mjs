// npm test: every check that a change must pass, ending with the names of what failed and the counts.
import { mkdir, readFile, rm } from 'node:fs/promises';
import path from 'node:path';
import { runProgram } from './programs.mjs';
import { ensureBrowser, ensurePackages, root } from './setUp.mjs';

await ensurePackages();
await ensureBrowser();

/** What stays of a run: the tests' reports, and the traces of failed screen tests. */
const reports = path.join(root, '.build/reports');
await rm(reports, { recursive: true, force: true });
await mkdir(reports, { recursive: true });
const total = { passed: 0, failures: [] };

const run = (tool, toolArguments, environment = {}) =>
  runProgram(path.join(root, 'node_modules/.bin', tool), toolArguments, {
    cwd: root,
    env: { ...process.env, NO_COLOR: '1', FORCE_COLOR: undefined, ...environment },
  });

/** Runs one check and adds what came of it: of each of its own tests, or of the whole. */
async function check(name, work, readResults) {
  const start = performance.now();
  const { succeeded, output } = await work().catch((error) => ({
    succeeded: false,
    output: String(error.message ?? error),
  }));
  const results = (await readResults?.().catch(() => undefined)) ?? { passed: 0, failures: [] };
  if (succeeded && !readResults) results.passed = 1;
  if (!succeeded && results.failures.length === 0) results.failures.push('did not get through');
  total.passed += results.passed;
  total.failures.push(...results.failures.map((failure) => `${name}: ${failure}`));

  const seconds = ((performance.now() - start) / 1000).toFixed(0);
  console.log(
    `${succeeded ? '✓' : '✗'} ${name}: ${results.passed} passed, ${results.failures.length} failed (${seconds} s)`,
  );
  if (!succeeded) console.log(output);
}

const readReport = async (file) => JSON.parse(await readFile(path.join(reports, file), 'utf8'));

/** Runs the tests that need no browser and belong to one configuration. */
function checkByVitest(name, ...options) {
  const report = `${name}.json`;
  const reporters = ['--reporter=default', '--reporter=json', `--outputFile=${reports}/${report}`];
  return check(
    name,
    () => run('vitest', ['run', '--allowOnly=false', ...reporters, ...options]),
    async () => {
      const { numPassedTests, testResults } = await readReport(report);
      const failures = testResults
        .filter(({ status }) => status === 'failed')
        .flatMap(({ name: file, assertionResults }) => {
          const tests = assertionResults.filter(({ status }) => status === 'failed');
          const place = path.relative(root, file);
          return tests.length ? tests.map(({ fullName }) => `${place} › ${fullName}`) : place;
        });
      return { passed: numPassedTests, failures };
    },
  );
}

const listSpecs = ({ specs, suites = [] }) => [...specs, ...suites.flatMap(listSpecs)];

async function readScreenResults() {
  const { stats, suites } = await readReport('screens.json');
  const failed = suites.flatMap(listSpecs).filter(({ ok }) => !ok);
  return {
    passed: stats.expected,
    failures: failed.map(({ file, line, title }) => `${file}:${line} › ${title}`),
  };
}

const testScreens = () =>
  run('playwright', ['test', '--forbid-only', '--reporter=line,json'], {
    PLAYWRIGHT_JSON_OUTPUT_NAME: path.join(reports, 'screens.json'),
    SCREEN_TEST_FOLDER: path.join(reports, 'screens'),
  });

await Promise.all([
  check('types', () => run('tsc', ['--noEmit'])),
  check('lint', () => run('biome', ['ci', '--colors=off', '.'])),
  check('documents', () => run('gql.tada', ['check', '--fail-on-warn'])),
  checkByVitest('logic'),
  // Bundles the phones' apps first. That takes the cores that the checks beside it leave idle.
  checkByVitest('phones', '--config', 'tests/phones/vitest.config.mts'),
]);
await check('screens', testScreens, readScreenResults);

const { passed, failures } = total;
for (const failure of failures) console.log(`✗ ${failure}`);
console.log(`${passed} passed, ${failures.length} failed`);
process.exit(failures.length === 0 ? 0 : 1);
