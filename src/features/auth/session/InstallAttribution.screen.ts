/*
 * Plays a first launch on a prepared device and follows the two things that come of it: the
 * campaign to an analytics event, and the installation's ID to the server.
 */
import { homeTab, logInByPassword } from '../../../../tests/loginSteps';
import { demoSignIns, expect, test } from '../../../../tests/screenTest';

test('a first launch is told to analytics, and whose installation it is to the server', async ({
  page,
  sandbox,
}) => {
  // The device is prepared before the page opens, so that the app finds these values when it
  // starts.
  await sandbox.device('attributionId', 'installation-7');
  await sandbox.device('installConversion', {
    status: 'success',
    type: 'onInstallConversionDataLoaded',
    data: { is_first_launch: 'true', campaign: 'diwali' },
  });
  await page.goto('/');
  await logInByPassword(page, demoSignIns.owner);
  await expect(homeTab(page)).toBeVisible();

  await expect
    .poll(async () =>
      (await sandbox.received()).events.map(({ properties }) => properties?.campaign),
    )
    .toContain('diwali');
  // Undefined until the request has arrived, which keeps the poll below going.
  const readUpdate = async () =>
    (await sandbox.received()).requests.find(({ field }) => field === 'userDeviceAnalyticsUpdate')
      ?.variables;
  await expect.poll(readUpdate).toEqual({
    analyticsData: { appsFlyerId: 'installation-7', acquisitionSource: 'ANDROID' },
  });
});
