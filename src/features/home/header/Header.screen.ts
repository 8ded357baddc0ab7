import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { catchUp } from '../../../../tests/catchUp';
import { leaveOnDevice } from '../../../../tests/sandboxSession';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

const header = (page: Page) => page.getByTestId(testId('home-screen-header'));
const countRequests = async (sandbox: Sandbox, field: string) =>
  (await sandbox.received()).requests.filter((request) => request.field === field).length;

test('the header tells whose shop it is and what it has, and leads to the settings', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await expect(header(page)).toHaveText(/^Lotus & LoomBalance\s+₹[1-9][\d,]*\.\d\d$/);
  await header(page).getByRole('button', { name: 'Settings' }).click();
  await expect(page.getByText('Sign out')).toBeVisible();

  await page.goBack();
  await sandbox.remoteConfig({ feature_enable_settings_v2: true });
  await page.reload();
  await header(page).getByRole('button', { name: 'Settings' }).click();
  await expect(page.getByText('Merchant ID:')).toBeVisible();
});

test('a shop that has taken all it may sees how much that was, to the paisa', async ({ page }) => {
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes('merchantEscalations')) return route.fallback();
    const response = await route.fetch();
    const body = (await response.text()).replace('"value":3084400', '"value":3084450');
    await route.fulfill({ response, body });
  });
  await signIn(page, demoSignIns.limited);
  await expect(header(page)).toHaveText(/^SSpice RouteBalance\s+₹30,844\.50\s+\/\s+₹30,844\.50$/);
});

test('a Malaysian shop has ringgit, whatever its record calls them', async ({ page }) => {
  await page.route('**/graphql', async (route) => {
    if (!route.request().postData()?.includes('settlementCycle')) return route.fallback();
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('MYR', 'INR') });
  });
  await signIn(page, demoSignIns.malaysianOwner);
  await expect(header(page)).toHaveText(/Balance\s+RM\s?[\d,]+\.\d\d$/);
});

test('a balance that doesn’t arrive is not shown as nothing', async ({ page, sandbox }) => {
  await sandbox.fail('settlementCycle', { kind: 'graphql', times: 5 });
  await signIn(page, demoSignIns.ownerOfTwo);
  await expect(page.getByText('Last 7 days')).toBeVisible();
  await expect(header(page)).toHaveText(/Balance\s+-$/);
});

test('a shop with a limit sees how much of it is used, or that this isn’t known', async ({
  page,
  sandbox,
}) => {
  await signIn(page, demoSignIns.justActivated);
  await expect(header(page)).toHaveText(/Balance\s+₹0\.00\s+\/\s+₹15,000$/);
  await sandbox.fail('paymentAnalytics', { kind: 'graphql', times: 5 });
  await page.reload();
  await expect(header(page)).toHaveText(/Balance\s+-\s+\/\s+₹15,000$/);
});

test('people who only sell see neither money nor search', async ({ page, sandbox }) => {
  await sandbox.remoteConfig({ feature_enable_m2m_referral: true });
  await signIn(page, demoSignIns.sellerApp);
  await expect(header(page)).toHaveText('Your Payment Links');
  await expect(header(page).getByRole('button')).toHaveCount(1);
  await catchUp(page);
  expect(await countRequests(sandbox, 'settlementCycle')).toBe(0);
  expect(await countRequests(sandbox, 'merchantReferral')).toBe(0);
});

test('the search introduces itself once', async ({ page, sandbox }) => {
  await leaveOnDevice(page.context(), { ADVANCED_SEARCH_TOOLTIP_SHOWN: null });
  await signIn(page);
  const introduction = page.getByTestId(testId('search-tooltip'));
  await introduction.getByRole('button', { name: 'GOT IT' }).click();
  await expect(introduction).toBeHidden();

  await page.reload();
  await page.getByRole('button', { name: 'Search' }).click();
  await expect(page.getByText('Popular searches')).toBeVisible();
  await expect
    .poll(async () =>
      (await sandbox.received()).events
        .filter(({ objectName }) => objectName?.startsWith('Search'))
        .map(({ objectName }) => objectName),
    )
    .toEqual(['Search Bar Introduction', 'Search Button']);
});

test('in the days of an event its logo moves in the place of the shop’s', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await sandbox.remoteConfig({
    feature_enable_event_delight: true,
    event_delight: JSON.stringify({
      dates: { from: '2000-01-01', to: '2100-01-01' },
      header: { eventType: 'lamps', asset: { url: 'https://pictures.example/lamp.json' } },
      tooltip: { heading: 'Happy Diwali!', subtitle: 'May your shop shine' },
    }),
  });
  await page.route('https://pictures.example/lamp.json', (route) =>
    route.fulfill({
      body: readFileSync('src/shared/components/tick.json'),
      headers: { 'access-control-allow-origin': '*' },
    }),
  );
  // The first start of those days hears of them only once Home is there.
  await page.route('**/remote-config', async (route) => {
    await expect(header(page)).toContainText('Lotus & Loom');
    await route.fallback();
  });
  await page.reload();
  await page.getByRole('button', { name: 'Happy Diwali!' }).click();
  await expect(page.getByText('May your shop shine')).toBeVisible();
  await page.getByText('May your shop shine').click();
  await expect(page.getByText('May your shop shine')).toBeHidden();
  await expect
    .poll(async () =>
      (await sandbox.received()).events
        .filter(({ properties }) => properties?.type === 'lamps')
        .map(({ objectName, actionName }) => `${objectName} ${actionName}`),
    )
    .toEqual(['Date Based Widget Viewed', 'Event Tooltip Opened', 'Event Tooltip Closed']);
});
