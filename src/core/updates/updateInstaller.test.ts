/*
 * Drives the update installer through trips to the background and back, with a service whose calls
 * are spies. The fake timers also replace `Date.now`, so advancing them is what the installer
 * measures as time away. Each test opens its own app, because the installer keeps its departure
 * time and its downloaded state in a closure.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createUpdateInstaller } from './updateInstaller';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

function openApp(failedInstall = false) {
  const service = {
    checkForUpdate: vi.fn(async () => ({ label: 'L12', failedInstall })),
    downloadUpdate: vi.fn(async () => true),
    restartApp: vi.fn(async () => {}),
  };
  const follow = createUpdateInstaller(service);
  const leaveFor = async (seconds: number) => {
    await follow('background');
    vi.advanceTimersByTime(seconds * 1000);
    await follow('active');
  };
  return { ...service, follow, leaveFor };
}

test.each([
  [60, 0],
  [179, 0],
  [180, 1],
  [200, 1],
])('after %i seconds away, a downloaded update starts %i times', async (seconds, restarts) => {
  const app = openApp();
  // The first return only downloads, though 500 seconds would be enough for a restart.
  await app.leaveFor(500);
  expect(app.restartApp).not.toHaveBeenCalled();
  await app.leaveFor(seconds);
  expect(app.restartApp).toHaveBeenCalledTimes(restarts);
  expect(app.downloadUpdate).toHaveBeenCalledTimes(1);
});

test('a call or a glance at the notifications is no time away', async () => {
  const app = openApp();
  await app.leaveFor(1);
  // The return above cleared the departure time, so these 500 seconds count as 0 without a new
  // 'background'.
  vi.advanceTimersByTime(500_000);
  await app.follow('inactive');
  await app.follow('active');
  expect(app.restartApp).not.toHaveBeenCalled();
});

test('an update that had to be taken back is not fetched again', async () => {
  const app = openApp(true);
  await app.leaveFor(500);
  await app.leaveFor(500);
  expect(app.downloadUpdate).not.toHaveBeenCalled();
  expect(app.restartApp).not.toHaveBeenCalled();
});
