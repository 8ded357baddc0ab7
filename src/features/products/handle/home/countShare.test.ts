/*
 * Runs countShare against a stubbed fetch and a replaced RemoteConfig.getValue, to show that the
 * count goes on while rating is off and returns to 0 on the share that asks.
 */
import { expect, test, vi } from 'vitest';

test('the fifth share asks for a review, or the first after it that may', async () => {
  const config = { feature_enable_native_app_rating: false };
  let asked = 0;
  vi.stubGlobal('fetch', async (url: string) => {
    if (url === '/device/reviewSheet') asked += 1;
    return Response.json(url === '/remote-config' ? config : true);
  });
  // Imported only now, so that modules which use fetch while they load meet the stub.
  const { RemoteConfig } = await import('#/core/remoteConfig/RemoteConfig');
  const { default: AuthStorage } = await import('#/core/store/AuthStorage');
  const { countShare } = await import('./countShare');
  await RemoteConfig.init();

  const share = async (times: number) => {
    for (let count = 0; count < times; count += 1) await countShare();
    return AuthStorage.getItem('PAYMENT_HANDLE_SHARE_SUCCESS_SHOWN_COUNT');
  };
  expect(await share(6)).toBe('6');
  expect(asked).toBe(0);

  vi.spyOn(RemoteConfig, 'getValue').mockImplementation(({ key, defaultValue }) =>
    key === 'feature_enable_native_app_rating' ? true : defaultValue,
  );
  // The stored 6 becomes 7, already past the threshold, so this share asks at once. Four more only
  // count, and the fifth asks again.
  expect(await share(1)).toBe('0');
  expect(await share(4)).toBe('4');
  expect(await share(1)).toBe('0');
  await expect.poll(() => asked).toBe(2);
});
