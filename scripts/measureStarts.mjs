import { median } from './median.mjs';

const ROUNDS = 15;

/** What the browser keeps of an app that has been used before. */
async function openOnce(browser, { url, element, open }, phone) {
  const context = await browser.newContext({ ...phone, baseURL: url });
  const page = await context.newPage();
  await open(page);
  await page.waitForSelector(element);
  const storageState = await context.storageState();
  await context.close();
  return storageState;
}

/** Opens an app on a slow phone and reports when the element has been painted. */
async function measureStart(browser, { url, element, storageState }, { phone, slowdown }) {
  const context = await browser.newContext({ ...phone, storageState });
  const page = await context.newPage();
  // The page reports by itself, since Playwright's own questions would run long scripts in it
  // during the start.
  const report = page.waitForEvent('console', (message) => message.type() === 'debug');
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.addInitScript((selector) => {
    const tell = () => {
      const milliseconds = performance.now();
      const scripts = performance
        .getEntriesByType('resource')
        .filter((entry) => entry.name.includes('.js'));
      const kilobytes = scripts.reduce((sum, script) => sum + script.encodedBodySize, 0) / 1000;
      console.debug(JSON.stringify({ milliseconds, kilobytes }));
    };
    // A frame is painted after its callbacks, and before the next task. This one comes next,
    // whatever else is waiting.
    const look = () => {
      if (!document.querySelector(selector)) requestAnimationFrame(look);
      else scheduler.postTask(tell, { priority: 'user-blocking' });
    };
    requestAnimationFrame(look);
  }, element);
  await page.goto(url);
  const result = JSON.parse((await report).text());
  await context.close();
  return result;
}

/**
 * Measures the starts in turn, so that a busy moment of the machine falls on all of them, and
 * compares each with the first one of its own round.
 */
export async function measureStarts(browser, starts, settings) {
  const runs = starts.map((start) => ({ start, reports: [] }));
  for (let round = 0; round < ROUNDS; round += 1) {
    for (const { start, reports } of runs) {
      // Each start gets a freshly used device, since after a minute away the app would ask for a
      // fingerprint.
      const storageState = await openOnce(browser, start, settings.phone);
      reports.push(await measureStart(browser, { ...start, storageState }, settings));
    }
  }
  const [first] = runs;
  const timesFirst = ({ milliseconds }, round) => milliseconds / first.reports[round].milliseconds;
  return runs.map(({ reports }) => ({
    milliseconds: median(reports.map((report) => report.milliseconds)),
    timesFirst: median(reports.map(timesFirst)),
    kilobytes: median(reports.map((report) => report.kilobytes)),
  }));
}
