import { median } from './median.mjs';

const ROUNDS = 5;
/** The browser keeps no record of presses that it answers faster than this. */
const SHORTEST_MS = 16;

/** Takes the time from a press to the next painted frame. */
async function timePress(page, press) {
  await page.evaluate((durationThreshold) => {
    window.answerTime = durationThreshold;
    new PerformanceObserver((events) => {
      for (const { duration } of events.getEntries()) {
        window.answerTime = Math.max(window.answerTime, duration);
      }
    }).observe({ type: 'event', durationThreshold });
  }, SHORTEST_MS);
  await press();
  // Leaves time for the slowest answer and the work that follows it.
  await page.waitForTimeout(1500);
  return page.evaluate(() => window.answerTime);
}

async function slowDown(page, rate) {
  // Waits until the work of the start is over.
  await page.waitForTimeout(1500);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

async function pressKey(page, { openLogin, slowdown }) {
  await openLogin(page);
  const field = page.getByTestId(/login-input$/);
  await field.focus();
  await slowDown(page, slowdown);
  return { key: await timePress(page, () => page.keyboard.press('a')) };
}

async function pressTabAndRow(page, { signIn, slowdown }) {
  await signIn(page);
  const transactions = page.getByRole('tab', { name: 'Transactions' });
  await transactions.tap();
  await page
    .getByTestId(/payments-item-/)
    .first()
    .waitFor();
  await page.getByRole('tab', { name: 'Home' }).tap();
  await slowDown(page, slowdown);
  const tab = await timePress(page, () => transactions.tap());
  const row = await timePress(page, () =>
    page
      .getByTestId(/payments-item-/)
      .first()
      .tap(),
  );
  return { tab, row };
}

/** Presses a key, a tab and a row on a slow phone, and reports how long each waits for an answer. */
export async function measurePresses(browser, settings) {
  const rounds = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    let times = {};
    for (const press of [pressKey, pressTabAndRow]) {
      const context = await browser.newContext({ ...settings.phone, baseURL: settings.url });
      times = { ...times, ...(await press(await context.newPage(), settings)) };
      await context.close();
    }
    rounds.push(times);
  }
  const medianOf = (press) => median(rounds.map((times) => times[press]));
  return { key: medianOf('key'), tab: medianOf('tab'), row: medianOf('row') };
}
