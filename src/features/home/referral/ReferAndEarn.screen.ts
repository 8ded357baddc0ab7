/*
 * Opens the referral page as a signed-in merchant and follows an invitation by copying and by
 * sharing, then checks the exact order of events. A second test covers a merchant who gets no
 * link, first with the feature on and then with it switched off.
 */
import type { Page } from '@playwright/test';
import type { DemoSignIn } from '../../../../sandbox/demoSignIns';
import { homeTab } from '../../../../tests/loginSteps';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

/**
 * Anchored at the end only, so it fits both the bare link on the clipboard and an invitation that
 * closes with it.
 */
const LINK = /\/signup\?friend=LotusLoom00001$/;

async function openReferral(page: Page, user?: DemoSignIn) {
  await signIn(page, user);
  // Waits for Home, since loading another address sooner could interrupt the sign-in.
  await expect(homeTab(page)).toBeVisible();
  await page.goto('/merchantreferral');
}

/**
 * Keeps events from screens whose name starts with Refer. An event without a screen becomes the
 * text "undefined" and drops out.
 */
const readReferralEvents = async (sandbox: Sandbox) =>
  (await sandbox.received()).events
    .filter(({ screen }) => /^Refer/.test(`${screen}`))
    .map(({ objectName, actionName }) => `${objectName} ${actionName}`);

test('an invitation goes out with the merchant’s own link', async ({ page, context, sandbox }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openReferral(page);
  await page.getByRole('button', { name: 'Copy link' }).click();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toMatch(LINK);

  await page.getByRole('button', { name: 'HOW IT WORKS' }).click();
  // The page's footer has a button of the same name, so the search is limited to the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Refer Now' }).click();
  await expect(page.getByText(/Asha has invited you/)).toHaveText(LINK);
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect
    .poll(() => readReferralEvents(sandbox))
    .toEqual([
      'Screen Viewed',
      'Referral Page Viewed',
      'Referral Link Copied',
      'Bottom Sheet Viewed',
      'Refer Now Clicked',
      'Bottom Sheet CTA Clicked',
      'Referral Link Shared',
      'Back Clicked',
    ]);
});

test('no invitation goes out without a link', async ({ page, sandbox }) => {
  await openReferral(page, demoSignIns.limited);
  await expect(page.getByText('You are not eligible to refer yet.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Refer Now' })).toBeDisabled();

  // Switched off, the feature leaves nothing to ask for again, so Try Again goes away while the
  // message stays.
  await sandbox.remoteConfig({ feature_enable_m2m_referral: false });
  await page.goto('/merchantreferral');
  await expect(page.getByText('You are not eligible to refer yet.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeHidden();
  await expect(page.getByRole('button', { name: 'Refer Now' })).toBeDisabled();
});
