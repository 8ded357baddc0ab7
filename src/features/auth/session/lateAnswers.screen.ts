import { enterIdentifier, homeTab, logInByPassword } from '../../../../tests/loginSteps';
import { demoSignIns, expect, test } from '../../../../tests/screenTest';

const { owner, viewOnly } = demoSignIns;

test('a late sign-out of a failed sign-in leaves who has signed in since', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await sandbox.fail('loginEmail', { kind: 'network' });
  await sandbox.fail('userLogout', { kind: 'delay', delayMs: 2000 });
  await logInByPassword(page, owner);
  await expect(page.getByText('You seem to be offline')).toBeVisible();
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(homeTab(page)).toBeVisible();
  await page.waitForTimeout(3000);
  await expect(homeTab(page)).toBeVisible();
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
});

test('so does that of a user whose role has no place here', async ({ page, sandbox }) => {
  await page.goto('/');
  await sandbox.fail('userLogout', { kind: 'delay', delayMs: 2000 });
  await logInByPassword(page, viewOnly);
  await page.getByRole('dialog').getByRole('button').click();
  await page.goBack();
  await logInByPassword(page, owner);
  await expect(homeTab(page)).toBeVisible();
  await page.waitForTimeout(3000);
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
});

test('a late answer about the last session leaves who has signed in since', async ({
  page,
  sandbox,
}) => {
  await sandbox.fail('organisationInformation', { kind: 'network' });
  await page.goto('/');
  await enterIdentifier(page, owner.email);
  await sandbox.fail('userAuthentication', { kind: 'delay', delayMs: 3000 });
  await page.getByRole('button', { name: 'Retry' }).click();
  await page.getByLabel('Password', { exact: true }).fill(owner.password);
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(homeTab(page)).toBeVisible();
  await page.waitForTimeout(3500);
  await expect(homeTab(page)).toBeVisible();
});
