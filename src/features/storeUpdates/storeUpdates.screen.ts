/*
 * Drives the update card on the home screen, with the sandbox supplying the feature switch, the
 * store's answer and the download's progress.
 */
import { testId } from '#/shared/theme/testIds';
import { expect, signIn, test } from '../../../tests/screenTest';

/**
 * Priority 0 is neither NOT_REQUIRED nor IMMEDIATE, so the card is offered and no immediate update
 * starts, although the store would allow one.
 */
const update = {
  shouldUpdate: true,
  versionCode: '90',
  priority: 0,
  isImmediateAllowed: true,
  isFlexibleAllowed: true,
  isInProgress: false,
};

test.beforeEach(async ({ sandbox }) => {
  await sandbox.remoteConfig({ feature_enable_inapp_update: true });
  await sandbox.device('storeUpdate', update);
});

test('a newer build is downloaded while the app is in use; one that fails can be tried again', async ({
  page,
  sandbox,
}) => {
  await sandbox.device('storeUpdateProgress', [{ status: 'PENDING' }, { status: 'FAILED' }]);
  await signIn(page);
  await page.reload();
  await page.getByRole('button', { name: 'Download' }).click();
  // The failure puts the phase back to 'offered', which brings back the Download button clicked
  // below.
  await expect(page.getByText('Failed to install update.')).toBeVisible();

  await sandbox.device('storeUpdateProgress', [
    { status: 'DOWNLOADING', bytesDownloaded: 30, totalBytesToDownload: 70 },
  ]);
  await page.getByRole('button', { name: 'Download' }).click();
  // 30 of 70 bytes is 42.86 per cent, rounded to 43.
  await expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '43');
});

test('put off, the update is not offered again for some days', async ({ page }) => {
  await page.clock.install();
  await signIn(page);
  await page.reload();
  await page.getByRole('button', { name: 'Later' }).click();
  const card = page.getByText('APP UPDATE AVAILABLE');
  await expect(card).toBeHidden();
  await page.reload();
  // The card is also absent before Home is drawn, so this waits for Home first.
  await expect(page.getByTestId(testId('home-scroll-view'))).toBeVisible();
  await expect(card).toBeHidden();
});
