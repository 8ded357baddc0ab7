import { demoSignIns, expect, test } from '../tests/screenTest';

test.use({ viewport: { width: 1280, height: 900 }, isMobile: false });

test('a person’s own phone knows them until they say otherwise', async ({ page, context }) => {
  await context.clearCookies(); // Without one a browser belongs to a person.
  await page.goto('/sandbox');
  const screenLock = page.getByLabel('Fingerprint, face or screen lock');
  await expect(screenLock).toHaveValue('Recognises you');
  await screenLock.selectOption('Does not recognise you');
  await page.reload();
  await expect(screenLock).toHaveValue('Does not recognise you');
  await page.getByRole('button', { name: 'Start', exact: true }).click();
  await expect(screenLock).toHaveValue('Recognises you');
});

test('the code that the app sends appears beside it, and a new scenario forgets it', async ({
  page,
  sandbox,
}) => {
  await page.goto('/sandbox');
  const app = page.frameLocator('#phone');
  await app.getByLabel('Mobile number or email ID').fill(demoSignIns.owner.phone);
  await app.getByRole('button', { name: 'Next', exact: true }).click();

  const message = page.getByRole('listitem').filter({ hasText: 'is your Kestrane code' });
  await expect(message.locator('strong')).toHaveText(await sandbox.lastCode());

  await page.getByRole('button', { name: 'Start', exact: true }).click();
  await expect(page.getByText('Nothing was sent yet')).toBeVisible();
  await expect(app.getByRole('button', { name: 'Next', exact: true })).toBeVisible();
});

test('one press signs somebody in, another somebody else, and switches reach the app', async ({
  page,
}) => {
  await page.goto('/sandbox');
  const app = page.frameLocator('#phone');
  const tabs = app.getByRole('tablist').getByRole('tab');
  await page.getByRole('button', { name: `Sign in as ${demoSignIns.owner.email}` }).click();
  await expect(tabs).toHaveText(['Home', 'Transactions', 'Products']);
  await page.getByRole('button', { name: `Sign in as ${demoSignIns.support.email}` }).click();
  await expect(tabs).toHaveText(['Home', 'Transactions']);
  await page.getByRole('button', { name: `Sign in as ${demoSignIns.guided.email}` }).click();
  await expect(app.getByRole('progressbar').first()).toHaveAttribute('aria-valuenow', '50');
  await page.getByRole('button', { name: `Sign in as ${demoSignIns.support.email}` }).click();
  await expect(tabs).toHaveText(['Home', 'Transactions']);

  await page.getByLabel('Find a switch').fill('help');
  await page.getByLabel('feature_enable_help_widget').check();
  await expect(app.getByRole('button', { name: 'Help' })).toBeVisible();
});

test('a narrow window has the same, and the app in its place', async ({ page }) => {
  await page.setViewportSize({ width: 600, height: 800 });
  await page.goto('/sandbox');
  await page.getByRole('button', { name: `Sign in as ${demoSignIns.owner.email}` }).click();
  await expect(page.getByRole('tab', { name: 'Transactions' })).toBeVisible();
});
