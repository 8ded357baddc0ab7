/*
 * Runs the device lock in a browser, with a fake clock for the time away and a sandbox that
 * answers for the biometric prompt. The first test follows one session through a short absence, a
 * proof, a refusal and a reload, reading the tracked events after each prompt. The second holds
 * the prompt open and checks that it covers the app.
 */
import { leaveAppFor } from '../../../../tests/leaveApp';
import { homeTab } from '../../../../tests/loginSteps';
import { expect, signIn, test } from '../../../../tests/screenTest';

test('a minute away asks for proof of presence, and without it the app stays locked', async ({
  page,
  sandbox,
}) => {
  // Flattens the lock's events to one word each: the action of a prompt or the status of its
  // result.
  const readLockEvents = async () =>
    (await sandbox.received()).events
      .filter(({ objectName }) => objectName === 'Lock')
      .map(({ properties }) => properties?.action ?? properties?.status);

  // Installed before the sign-in, so that the app measures its grace period by the fake clock.
  await page.clock.install();
  await signIn(page);
  await expect(homeTab(page)).toBeVisible();

  // The stand-in for the fingerprint refuses by default, so only the grace period lets the user
  // back in.
  await leaveAppFor(page, 50);
  await expect(homeTab(page)).toBeVisible();

  await sandbox.device('biometryKind', 'device');
  await sandbox.device('biometricPrompt', true);
  await leaveAppFor(page, 70);
  await expect.poll(readLockEvents).toEqual(['android-biometrics', 'success']);
  await expect(homeTab(page)).toBeVisible();

  await sandbox.device('biometricPrompt', false);
  await leaveAppFor(page, 70);
  const refused = ['android-biometrics', 'failure'];
  // The first two events belong to the accepted prompt, so slice(2) leaves those of the refusal.
  // After the reload, slice(4) skips both pairs.
  await expect.poll(async () => (await readLockEvents()).slice(2)).toEqual(refused);
  await expect(homeTab(page)).toBeHidden();

  // The prompt removed the stored time, so a restart finds no grace period and asks again.
  await page.reload();
  await expect.poll(async () => (await readLockEvents()).slice(4)).toEqual(refused);
  await expect(homeTab(page)).toBeHidden();
});

test('while proof is awaited nothing of the app shows, late messages included', async ({
  page,
  context,
}) => {
  await page.clock.install();
  // The handler never answers the request, which keeps the proof pending for the rest of the test.
  await page.route('**/device/biometricPrompt', () => {});
  await signIn(page);
  await expect(homeTab(page)).toBeVisible();
  await leaveAppFor(page, 70);
  await context.setOffline(true);
  const message = page.getByText('You seem to be offline');
  await expect(message).toBeAttached();
  // A trial click checks that the message could be pressed without pressing it. The message is in
  // the page, so the expected error shows that something lies over it.
  const press = message.click({ trial: true, timeout: 2000 });
  await expect(press).rejects.toThrow('intercepts pointer events');
});
