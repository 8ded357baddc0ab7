import { median } from './median.mjs';

const ROUNDS = 5;

/** In ms, and in bytes a second. */
const SLOW_LINE = {
  offline: false,
  latency: 150,
  downloadThroughput: 1_600_000 / 8,
  uploadThroughput: 1_600_000 / 8,
};

/** What holds a figure on Home: the balance, the week's chart and the latest payment. */
const FIGURES = ['home-screen-header', 'home-analytics-card', 'payments-item-0'];

/** Within this time the app asks for whatever an answer leads to. */
const LONGEST_PAUSE_MS = 500;

/** Has each page tell how long after its start, or the last press, Home shows the last of its figures. */
function reportFigures(context) {
  return context.addInitScript((figures) => {
    let waitsSince = 0;
    const begin = ({ timeStamp }) => {
      waitsSince = timeStamp;
    };
    addEventListener('click', begin, { capture: true });
    const isShown = (figure) =>
      document.querySelector(`[data-testid$="/${figure}"]`)?.textContent.includes('₹');
    const tell = () => console.debug(performance.now() - waitsSince);
    // A frame is painted after its callbacks, and before the next task.
    const look = () => {
      if (!figures.every(isShown)) requestAnimationFrame(look);
      else scheduler.postTask(tell, { priority: 'user-blocking' });
    };
    requestAnimationFrame(look);
  }, FIGURES);
}

async function timeWayHome(page, goHome) {
  const report = page.waitForEvent('console', (message) => message.type() === 'debug');
  await goHome(page);
  return Number((await report).text());
}

/** Holds back what the server answers until the app has asked for all that it can ask without that. */
async function countRoundTrips(page, goHome) {
  let held = [];
  let lastRequest = 0;
  await page.route('**/graphql', (route) => {
    held.push(route);
    lastRequest = Date.now();
  });

  let isHome = false;
  const arrival = timeWayHome(page, goHome).then(() => {
    isHome = true;
  });
  let roundTrips = 0;
  while (!isHome) {
    await page.waitForTimeout(50);
    if (held.length === 0 || Date.now() - lastRequest < LONGEST_PAUSE_MS) continue;
    roundTrips += 1;
    const requests = held;
    held = [];
    await Promise.all(requests.map((route) => route.continue()));
  }
  await arrival;
  return roundTrips;
}

async function slowDown(page, rate) {
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', SLOW_LINE);
  // A phone has the app's own fonts and pictures on board.
  await session.send('Network.setBlockedURLs', { urls: ['*.woff2', '*.png', '*.ico'] });
  await session.send('Emulation.setCPUThrottlingRate', { rate });
}

async function measureWayHome(browser, { open, goHome }, { url, phone, slowdown }) {
  async function measure(take) {
    const context = await browser.newContext({ ...phone, baseURL: url });
    await reportFigures(context);
    const page = await context.newPage();
    await open(page);
    // Waits until the work of the start is over, and the scripts of later screens are there.
    await page.waitForTimeout(3000);
    const figure = await take(page);
    await context.close();
    return figure;
  }

  const roundTrips = await measure((page) => countRoundTrips(page, goHome));
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const time = await measure(async (page) => {
      await slowDown(page, slowdown);
      return timeWayHome(page, goHome);
    });
    times.push(time);
  }
  return { roundTrips, milliseconds: median(times) };
}

/** How long a slow phone on a slow line waits for all that Home tells, and how often for the server. */
export async function measureSlowLine(browser, { signIn, openLogin, logIn, ...settings }) {
  const ways = {
    start: { open: (page) => timeWayHome(page, signIn), goHome: (page) => page.goto('/') },
    signIn: { open: openLogin, goHome: logIn },
  };
  return {
    start: await measureWayHome(browser, ways.start, settings),
    signIn: await measureWayHome(browser, ways.signIn, settings),
  };
}
