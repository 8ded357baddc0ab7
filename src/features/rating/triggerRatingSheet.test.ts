/*
 * Checks how successes of one flow are counted up to the review request, with the native rating
 * flag on and off. A stubbed fetch plays both the remote config and the device, and the modules
 * are loaded afresh for each test so that they meet this stub and an empty store.
 */
import { beforeEach, expect, test, vi } from 'vitest';

beforeEach(() => {
  // Values that a module keeps in memory, such as a loaded config, would otherwise carry over into
  // the next test.
  vi.resetModules();
  localStorage.clear();
});

async function createThreePaymentLinks(isSwitchedOn: boolean) {
  const requested: string[] = [];
  const answers: Record<string, unknown> = {
    '/remote-config': { feature_enable_native_app_rating: isSwitchedOn },
    '/device/reviewSheet': true,
  };
  vi.stubGlobal('fetch', async (url: string) => {
    requested.push(url);
    return Response.json(answers[url] ?? null);
  });
  // Imported here rather than at the top, so that the modules load after the reset and with fetch
  // already replaced.
  const { RemoteConfig } = await import('#/core/remoteConfig/RemoteConfig');
  const { default: AuthStorage } = await import('#/core/store/AuthStorage');
  const { triggerRatingSheet } = await import('./triggerRatingSheet');
  await RemoteConfig.init();

  const readCount = () => AuthStorage.getItem('PAYMENT_LINK_CREATE_SUCCESS_SHOWN_COUNT');
  const counts = [];
  for (let link = 0; link < 3; link += 1) {
    await triggerRatingSheet('paymentLinkSuccess', 'Home');
    counts.push(await readCount());
  }
  // The third success is stored as 3, reaches the threshold and is set back to 0 before the call
  // returns. The config stub names no threshold, so the 3 comes from the value RemoteConfig gives
  // without one.
  expect(counts).toEqual(['1', '2', '0']);
  return { requested, readTimesShown: () => AuthStorage.getItem('TIMES_RATING_SHOWN') };
}

// Polls, because triggerRatingSheet starts the request without waiting for it, and the count of
// showings is written some time after it returns.
test('the third success asks for a review, and counting starts again', async () => {
  const { readTimesShown } = await createThreePaymentLinks(true);
  await expect.poll(readTimesShown).toBe('1');
});

test('switched off, successes are counted all the same and nobody is asked', async () => {
  const { requested } = await createThreePaymentLinks(false);
  expect(requested).not.toContain('/device/reviewSheet');
});
