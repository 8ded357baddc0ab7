const LIST = '[data-testid$="/payment-section-list"]';
const ROW = '[data-testid*="/payments-item-"]';
const ROUNDS = 3;

async function openManyPayments(page, { url, signIn }) {
  await page.context().addCookies([{ name: 'sandbox_world', value: 'many-payments', url }]);
  await page.request.post(`${url}/sandbox/scenario`, { data: { scenario: 'manyPayments' } });
  await signIn(page);
  await page.getByRole('tab', { name: 'Transactions' }).click();
  await page.waitForSelector(ROW);
}

/** Goes on to the next page until there is none. */
function loadAll(page) {
  return page.locator(LIST).evaluate(async (list) => {
    for (let height = 0, waits = 0; waits < 100; waits += 1) {
      if (list.scrollHeight > height) waits = 0;
      height = list.scrollHeight;
      list.scrollTop = height;
      await new Promise((resolve) => setTimeout(resolve, 10));
    }
  });
}

/** Loads 5,000 payments, weighs them, and flings through them on a slow phone. */
async function flingThrough(browser, { url, signIn, phone, slowdown }) {
  const context = await browser.newContext({ ...phone, baseURL: url });
  const page = await context.newPage();
  await openManyPayments(page, { url, signIn });
  await loadAll(page);

  const session = await context.newCDPSession(page);
  // Nobody loads 5,000 payments within seconds. What that leaves behind would be cleared away in the
  // midst of a fling, or not, and so decide the figure by chance.
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.evaluate(() => {
    window.longestTask = 0;
    new PerformanceObserver((tasks) => {
      for (const { duration } of tasks.getEntries()) {
        window.longestTask = Math.max(window.longestTask, duration);
      }
    }).observe({ type: 'longtask' });
  });

  let rowsMounted = 0;
  await page.locator(LIST).hover();
  for (let fling = 0; fling < 20; fling += 1) {
    for (let step = 0; step < 10; step += 1) await page.mouse.wheel(0, -500);
    rowsMounted = Math.max(rowsMounted, await page.locator(ROW).count());
  }
  const longestTask = await page.evaluate(() => window.longestTask);
  await context.close();
  return { megabytes: usedSize / 1_000_000, longestTask, rowsMounted };
}

/** Reports the worst of several rounds: a list that draws too much does so in most of them, not in all. */
export async function measurePaymentsList(browser, settings) {
  const rounds = [];
  for (let round = 0; round < ROUNDS; round += 1)
    rounds.push(await flingThrough(browser, settings));
  const worstOf = (figure) => Math.max(...rounds.map((figures) => figures[figure]));
  return {
    megabytes: worstOf('megabytes'),
    longestTask: worstOf('longestTask'),
    rowsMounted: worstOf('rowsMounted'),
  };
}
