import type { Page } from '@playwright/test';
import type { DemoSignIn } from '../../../../sandbox/demoSignIns';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const SWITCHES = {
  feature_enable_payment_pages: true,
  feature_enable_qr_code: true,
  feature_enable_payment_button: true,
  feature_enable_subscriptions: true,
};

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
  await introduction.frameLocator('iframe').getByRole('button', { name: 'Play' }).click();
  await page.goBack();
  await expect(introduction).toBeHidden();

  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('button', { name: 'View all products' }).click();
  await getProduct(page, 'Subscriptions').click();
  await expect(page.frameLocator('iframe').getByText('Signed in as Asha')).toBeVisible();

  const { requests } = await sandbox.received();
  const updates = requests.filter(({ field }) => field === 'paymentsProductFtuxUpdate');
  expect(updates.map(({ variables }) => variables)).toEqual([
    { product: 'subscriptions', isFtuxComplete: true },
  ]);
  await expect
    .poll(async () => (await sandbox.received()).events.map(({ properties }) => properties))
    .toContainEqual(expect.objectContaining({ product: 'subscriptions', clickedType: 'playing' }));
});

test.describe('who takes no payments hears why', () => {
  test('a new merchant, who can go on to the activation', async ({ page }) => {
    await openProducts(page, demoSignIns.newOwner);
    await getProduct(page, 'Payment link').click();
    const sheet = page.getByRole('dialog', { name: 'Activate your account' });
    await sheet.getByRole('button', { name: 'Activate' }).click();
    await expect(sheet).toBeHidden();
    await expect(page.getByRole('tab', { name: 'Products' })).toBeHidden();
  });

  test('a business that the company turned away', async ({ page }) => {
    await openProducts(page, demoSignIns.blocked);
    await getProduct(page, 'Payment link').click();
    const sheet = page.getByRole('dialog', { name: 'Business not supported for payments' });
    await sheet.getByRole('button', { name: 'Okay, got it' }).click();
    await expect(sheet).toBeHidden();
    await expect(page.getByRole('tab', { name: 'Products' })).toBeVisible();
  });
});

test('without an answer the tab offers what the role may use', async ({ page, sandbox }) => {
  await sandbox.fail('paymentsWidgets', { kind: 'network', times: 9 });
  await openProducts(page);
  await getProduct(page, 'Payment gateway').click();
  await expect(page.getByRole('tab', { name: 'Products' })).toBeHidden();
});
