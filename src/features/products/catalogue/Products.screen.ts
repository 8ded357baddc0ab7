/*
 * Walks through the Products tab in a browser against the sandbox: first introductions, accounts
 * that take no payments, and a widgets query that fails. openProducts signs in and opens the tab,
 * and getProduct finds a product by the start of its accessible name. Switches, held requests and
 * failures must be in place before the step they are meant to affect, so the order of lines within
 * a test matters.
 */
import type { Page } from '@playwright/test';
import type { DemoSignIn } from '../../../../sandbox/demoSignIns';
import { catchUp } from '../../../../tests/catchUp';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

/**
 * Passed to the sandbox before sign-in, so the app starts with these products on.
 */
const SWITCHES = {
  feature_enable_payment_pages: true,
  feature_enable_qr_code: true,
  feature_enable_payment_button: true,
  feature_enable_subscriptions: true,
};

/**
 * Anchored at the start only, since a button's name may go on with more text after the title. The
 * name enters the pattern unescaped, so it must not contain special characters.
 */
const getProduct = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}`) });

async function openProducts(page: Page, user: DemoSignIn = demoSignIns.owner) {
  await signIn(page, user);
  await page.getByRole('tab', { name: 'Products' }).click();
}

test('a product is introduced once, and opens from then on, however one comes back', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig(SWITCHES);
  await openProducts(page);
  await getProduct(page, 'Subscriptions').click();

  const introduction = page.getByRole('dialog', { name: 'Subscriptions' });
  // Playing the video makes the player report a state, and the poll below waits until that has
  // arrived as an event.
  await introduction.frameLocator('iframe').getByRole('button', { name: 'Play' }).click();
  await expect
    .poll(async () => (await sandbox.received()).events.map(({ properties }) => properties))
    .toContainEqual(expect.objectContaining({ product: 'subscriptions', clickedType: 'playing' }));
  // Leaves by going back and not by the sheet's button; the product has to count as introduced all
  // the same.
  await page.goBack();
  await expect(introduction).toBeHidden();

  // Returns by way of Home, so the second press follows a different route to the tab.
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('button', { name: 'View all products' }).click();
  await getProduct(page, 'Subscriptions').click();
  await expect(page.frameLocator('iframe').getByText('Signed in as Asha')).toBeVisible();

  const { requests } = await sandbox.received();
  const updates = requests.filter(({ field }) => field === 'paymentsProductFtuxUpdate');
  // Compares the whole list, so a second update from the later press would fail the test.
  expect(updates.map(({ variables }) => variables)).toEqual([
    { product: 'subscriptions', isFtuxComplete: true },
  ]);
});

test('an introduction that loads slowly can’t be passed over, and opens over no other screen', async ({
  page,
}) => {
  await openProducts(page);
  let load = () => {};
  // A promise resolved by hand holds the sheet's code back for as long as the test needs.
  const loading = new Promise<void>((resolve) => {
    load = resolve;
  });
  // The sheet is imported lazily, so its code is a request of its own that can be caught by name.
  // This has to be set up before the first press asks for it.
  await page.route(/FTUXBottomSheet/, async (route) => {
    await loading;
    await route.fallback();
  });
  await getProduct(page, 'Subscriptions').click();
  // Pressing again while the sheet still loads must not open the product as if the introduction
  // had been seen.
  await getProduct(page, 'Subscriptions').click();
  await getProduct(page, 'Payment Pages').click();
  await expect(page.frameLocator('iframe').getByText('Signed in as Asha')).toBeVisible();
  load();
  // Without this wait the count of zero could pass before the late sheet had a chance to appear.
  await catchUp(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.goBack();
  await expect(getProduct(page, 'Subscriptions')).toBeVisible();
});

test.describe('who takes no payments hears why', () => {
  test('a new merchant, who can go on to the activation', async ({ page }) => {
    await openProducts(page, demoSignIns.newOwner);
    await getProduct(page, 'Payment link').click();
    const sheet = page.getByRole('dialog', { name: 'Activate your account' });
    await sheet.getByRole('button', { name: 'Activate' }).click();
    await expect(sheet).toBeHidden();
    // The tab bar is gone, which shows that the button led on to another screen and didn't just
    // close the sheet.
    await expect(page.getByRole('tab', { name: 'Products' })).toBeHidden();
  });

  test('whoever is faster than the merchant’s record, once it is there', async ({ page }) => {
    let arrive = () => {};
    const arrival = new Promise<void>((resolve) => {
      arrive = resolve;
    });
    // Holds back only requests whose body mentions merchantById. Others, also those without a
    // body, go through, so the tab can fill while the record is pending.
    await page.route(/graphql/, async (route) => {
      if (route.request().postData()?.includes('merchantById')) await arrival;
      await route.fallback();
    });
    await openProducts(page, demoSignIns.blocked);
    await getProduct(page, 'Payment link').click();
    await expect(page.getByText('still loading your account')).toBeVisible();
    arrive();
    await catchUp(page);
    // The early press isn't made up for later, so the product is pressed again once the record is
    // there.
    await getProduct(page, 'Payment link').click();
    await expect(page.getByRole('dialog', { name: 'Business not supported' })).toBeVisible();
  });

  test('a business that the company turned away', async ({ page }) => {
    await openProducts(page, demoSignIns.blocked);
    await getProduct(page, 'Payment link').click();
    const sheet = page.getByRole('dialog', { name: 'Business not supported for payments' });
    await sheet.getByRole('button', { name: 'Okay, got it' }).click();
    await expect(sheet).toBeHidden();
    // Unlike the activation button, this one leads nowhere, so the tabs are still in view.
    await expect(page.getByRole('tab', { name: 'Products' })).toBeVisible();
  });
});

test('without an answer the tab offers what the role may use', async ({ page, sandbox }) => {
  // Nine failures, so that a repeated query doesn't succeed and hide the case under test.
  await sandbox.fail('paymentsWidgets', { kind: 'network', times: 9 });
  await openProducts(page);
  await getProduct(page, 'Payment gateway').click();
  await expect(page.getByRole('tab', { name: 'Products' })).toBeHidden();
});

test('an answer that is lost takes away nothing that was known', async ({ page, sandbox }) => {
  await sandbox.remoteConfig(SWITCHES);
  await signIn(page);
  // Waiting for this button makes sure that the first answer has come in, so the failures set next
  // hit later queries only.
  await expect(page.getByRole('button', { name: 'View all products' })).toBeVisible();
  await sandbox.fail('paymentsWidgets', { kind: 'network', times: 9 });
  await page.getByRole('tab', { name: 'Products' }).click();
  // The count must reach two, which shows that the tab has asked again. Otherwise the product
  // could be found before the failing query was even sent.
  await expect
    .poll(async () => {
      const { requests } = await sandbox.received();
      return requests.filter(({ field }) => field === 'paymentsWidgets').length;
    })
    .toBeGreaterThan(1);
  await catchUp(page);
  await expect(getProduct(page, 'Subscriptions')).toBeVisible();
});

test('another merchant is introduced to the products of their own', async ({ page, sandbox }) => {
  await sandbox.remoteConfig(SWITCHES);
  await openProducts(page, demoSignIns.ownerOfTwo);
  const introduction = page.getByRole('dialog', { name: 'Subscriptions' });
  await getProduct(page, 'Subscriptions').click();
  await expect(introduction).toBeVisible();
  await page.goBack();
  await expect(introduction).toBeHidden();

  // A second tab in the same browser context shares its storage, and the first page has to follow
  // the switch made there.
  const otherTab = await page.context().newPage();
  await otherTab.goto('/kit/ChangeStatus');
  await otherTab.getByRole('button', { name: 'Switch merchant' }).click();
  await otherTab.close();
  // Waits for the other merchant's name, so the presses below can't act on the previous one.
  await expect(page.getByText('Lotus & Loom')).toBeVisible();
  await page.getByRole('tab', { name: 'Products' }).click();
  await getProduct(page, 'Subscriptions').click();
  // The first merchant has already seen this, so its return shows that introductions are
  // remembered per merchant.
  await expect(introduction).toBeVisible();
});
