/*
 * Starts `RemoteConfig` against a stubbed `fetch` and checks which value wins: the served one, the
 * built-in default or the service's blank. Each test loads the module through `startWith`, and
 * `init` is left out or called late where the reads before it matter.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RemoteConfigKeys as Keys, type RemoteConfigKey } from './remoteConfigKeys';

async function startWith(answer: () => Response) {
  vi.stubGlobal('fetch', async () => answer());
  const { RemoteConfig } = await import('./RemoteConfig');
  return RemoteConfig;
}

beforeEach(() => {
  // Without this the import in `startWith` would return the module of the previous test. Fetched
  // values outlive such a reset, so the storage has to be cleared as well.
  vi.resetModules();
  localStorage.clear();
});
afterEach(() => vi.unstubAllGlobals());

test('reads are typed by the default, and what does not fit it falls back to it', async () => {
  // Each row holds the record, what is served and what is read. 'createQrCode' isn't JSON, so
  // parsing throws and the list's default comes back; 'null' does parse, but it is no record, so
  // the default comes back there too.
  const served: [RemoteConfigKey, unknown, unknown][] = [
    [Keys.MIN_SUPPORT_VERSION_ANDROID, '80', 80],
    [Keys.SENTRY_SAMPLING_RATE, 0, 0],
    [Keys.M2M_REFERRAL_SCREEN_SHARE_CTA_LABEL, 'Invite', 'Invite'],
    [Keys.FEATURE_ENABLE_QR_CODE, 'true', true],
    [Keys.FEATURE_ENABLE_SIGNUP, false, false],
    [Keys.FORCE_TOUCH_OPTIONS_LIST, 'createQrCode', []],
    [Keys.EVENT_DELIGHT_DATA, '{"dates":{"from":"2024-11-01"}}', { dates: { from: '2024-11-01' } }],
    [Keys.FTUX_PRODUCT_CONFIG_REMOTE, 'null', Keys.FTUX_PRODUCT_CONFIG_REMOTE.defaultValue],
    [Keys.SUPPORT_SCREEN_HEADER, true, true],
  ];
  const config = await startWith(() =>
    Response.json(Object.fromEntries(served.map(([{ key }, value]) => [key, value]))),
  );
  await config.init();

  for (const [record, , value] of served) {
    expect(config.getValue(record), record.key).toEqual(value);
  }
  expect(config.getValue(Keys.P2PM_PAYMENT_LIMIT)).toBe(300000);
});

test('a list where a record belongs, and the reverse, reads as the default', async () => {
  const config = await startWith(() =>
    Response.json({ event_delight: ['2024-11-01'], force_touch_options_list: { first: 'x' } }),
  );
  await config.init();
  expect(config.getValue(Keys.EVENT_DELIGHT_DATA)).toEqual({});
  expect(config.getValue(Keys.FORCE_TOUCH_OPTIONS_LIST)).toEqual([]);
});

test('the built-in defaults hold before the start and after a failed fetch', async () => {
  const config = await startWith(() => new Response('{}', { status: 503 }));
  expect(config.getValue(Keys.FEATURE_ENABLE_SIGNUP)).toBe(true);

  await expect(config.init()).rejects.toThrow('503');
  expect(config.getValue(Keys.FEATURE_ENABLE_SIGNUP)).toBe(true);
  expect(config.getValue(Keys.FORCE_TOUCH_OPTIONS_LIST)).toEqual([]);
});

test('what was fetched holds from the first read of the next start', async () => {
  const config = await startWith(() => Response.json({ feature_enable_signup: false }));
  await config.init();

  // Only the modules are reset, which stands for a restart: the stored false is kept and beats the
  // default true, although `init` hasn't run in this start.
  vi.resetModules();
  const nextStart = await startWith(() => new Response('{}', { status: 503 }));
  expect(nextStart.getValue(Keys.FEATURE_ENABLE_SIGNUP)).toBe(false);
});

test('a switch that the service has no default for stays off until it is served', async () => {
  const config = await startWith(() => Response.json({}));
  // The record's own default is true, but it isn't registered, so the service's blank is read as
  // false.
  expect(config.getValue(Keys.SUPPORT_SCREEN_HEADER)).toBe(false);
  await config.init();
  expect(config.getValue(Keys.SUPPORT_SCREEN_HEADER)).toBe(false);
});
