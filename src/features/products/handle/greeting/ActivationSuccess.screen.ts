/*
 * Checks that a merchant activated just now sees the congratulation, is led on to the link, and
 * stays on Home after choosing Later.
 */
import { homeTab } from '../../../../../tests/loginSteps';
import { leaveOnDevice } from '../../../../../tests/sandboxSession';
import { demoSignIns, expect, signIn, test } from '../../../../../tests/screenTest';

test('who may take payments from now on is led to the new link, once', async ({
  page,
  context,
  sandbox,
}) => {
  await leaveOnDevice(context, {
    PAYMENT_HANDLE_ONBOARDING_INITITATED: null,
    PAYMENT_HANDLE_NEW_USER: 'true',
  });
  await sandbox.fail('merchantConfig', { kind: 'network', times: 9 });
  // Installed before signing in, so that the page's timers run on this clock and can be moved on
  // below.
  await page.clock.install();
  await signIn(page, demoSignIns.justActivated);
  await expect(page.getByRole('heading', { name: 'Account Activated' })).toBeVisible();
  await expect(page.getByTestId('ph-text-input').last()).toHaveText('paperlanterns');

  await page.getByRole('button', { name: 'Later', exact: true }).last().click();
  await expect(homeTab(page)).toBeVisible();
  // As long as the congratulation stands before it leads on.
  await page.clock.runFor(3500);
  // 3500 ms exceed the congratulation's 3000, so a timer left running would have led away by now.
  await expect(homeTab(page)).toBeVisible();
});
