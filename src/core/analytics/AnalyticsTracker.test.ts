/*
 * Drives the tracker through the real SDK and collectors, and reads what arrives at a local page
 * server. Tracking only queues a record, so the tests flush before they look at the batches. The
 * modules keep their state between tests: the setup clears the storage and the identity, but the
 * attribution id stays cached once it has been fetched.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { startPageServer } from '../../../tests/pageServer';

const server = await startPageServer();
/**
 * Imported dynamically because static imports would be evaluated before the server has started.
 */
const { default: AnalyticsTracker } = await import('./AnalyticsTracker');
const { AnalyticsSdk } = await import('./AnalyticsSdk');
const { default: AuthStorage } = await import('#/core/store/AuthStorage');
const { appStore } = await import('#/core/store/appStore');
const { getDeviceId } = await import('#/platform/device/device');

AnalyticsTracker.init({
  segmentApiKey: 'segment-key',
  tanagerApiKey: 'tanager-key',
  tanagerApiUrl: `${location.origin}/collect/tanager`,
  tanagerAppName: 'tolvane',
  segmentConfiguration: { debug: false, trackAppLifecycleEvents: false },
});

const { flush, reset } = AnalyticsSdk.segmentClient;
const EVENT = { objectName: 'Home Page', actionName: 'Viewed', screen: 'Home' } as const;

function readBatches(collector: string) {
  return server.received(`/collect/${collector}`).map(({ body }) => JSON.parse(body));
}

/**
 * Joins the events of all Segment batches in order, for tests that don't care how they were split.
 */
const readEvents = () => readBatches('segment').flatMap(({ batch }) => batch);

beforeEach(() => {
  localStorage.clear();
  server.forget();
  reset();
  server.answer('/device/attributionId', { body: 'install-7' });
  server.answer('/collect/segment', { body: {} });
  server.answer('/collect/tanager', { body: {} });
});
afterAll(server.close);

// This test has to come first, because the installation's id is asked for only until it is known.
test('an event leaves without the attribution service, which the next one asks anew', async () => {
  // Only the first fetch fails, and that is the request for the attribution id. The first event
  // therefore carries an empty id, and the second asks again and gets install-7.
  vi.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Failed to fetch'));
  await AnalyticsTracker.track(EVENT);
  await AnalyticsTracker.track(EVENT);
  await flush();
  const ids = readEvents().map(({ properties }) => properties.appsFlyerId);
  expect(ids).toEqual(['', 'install-7']);
});

test('an event of a fresh installation names the device and nobody', async () => {
  await AnalyticsTracker.track(EVENT);
  await flush();
  const deviceId = await getDeviceId();
  const [event] = readEvents();
  expect(event).toMatchObject({
    event: 'Home Page Viewed',
    anonymousId: deviceId,
    screen: 'Home',
    properties: {
      merchantId: '',
      userId: '',
      source: 'Android',
      mode: 'Live',
      appsFlyerId: 'install-7',
      mobileDebugId: deviceId,
    },
    integrations: { AppsFlyer: { appsFlyerId: 'install-7' } },
  });
  // Without a stored role the property is left out, whereas the missing merchant and user become
  // empty strings.
  expect(event.properties).not.toHaveProperty('userRole');
  expect(readBatches('segment')[0]).toMatchObject({
    writeKey: 'segment-key',
    context: { deviceID: deviceId },
  });
  // Both services get the same records; only the credentials around them differ.
  expect(readBatches('tanager')[0]).toMatchObject({ app: 'tolvane', batch: [event] });
});

test('a signed-in event names the session, and its own properties win', async () => {
  await AuthStorage.setItem('USER_ID', 'user-1');
  await AuthStorage.setItem('USER_ROLE', 'OWNER');
  // The metadata says Live, so finding Test shows that the event's own properties are spread last.
  await AnalyticsTracker.track({ ...EVENT, properties: { mode: 'Test' } });
  await flush();
  expect(readEvents()[0]).toMatchObject({
    userId: 'user-1',
    properties: {
      userId: 'user-1',
      userRole: 'OWNER',
      mode: 'Test',
      mobileDebugId: `user-1:${await getDeviceId()}`,
    },
  });
});

test('whom the app identified goes with later events, until the identity is reset', async () => {
  // This sends the identify record and a success event, and flushes them before the reset. The
  // later event leaves in a second batch.
  await AnalyticsTracker.identify({ id: 'user-1', properties: { email: 'asha@shop.in' } });
  reset();
  await AnalyticsTracker.track(EVENT);
  await flush();
  const [identify, success, later] = readEvents();
  expect(identify).toMatchObject({
    type: 'identify',
    userId: 'user-1',
    traits: { email: 'asha@shop.in' },
  });
  expect(success).toMatchObject({ event: 'Analytics Identify Success', userId: 'user-1' });
  // The storage is empty too, so there is no stored id to fall back on.
  expect(later).not.toHaveProperty('userId');
});

test.each([
  [500, 'missed', ['Viewed', 'Left']],
  [429, 'had no time for', ['Viewed', 'Left']],
  [400, 'refused', ['Left']],
])(
  'after an answer %i, what a collector %s leaves with the next events or never',
  async (status, _case, later) => {
    // The first request gets the status under test and the next one succeeds. After 500 or 429 the
    // batch is kept, so the second request holds Viewed and Left; after 400 it is dropped, which
    // leaves only Left.
    server.answer('/collect/segment', { body: {}, status }, { body: {} });
    await AnalyticsTracker.track(EVENT);
    await flush();
    await AnalyticsTracker.track({ ...EVENT, actionName: 'Left' });
    await flush();
    await flush();
    const [, second, third] = readBatches('segment');
    expect(second.batch.map(({ actionName }: typeof EVENT) => actionName)).toEqual(later);
    // Nothing was waiting at the last flush, so it sent no request.
    expect(third).toBeUndefined();
    // The other collector got each event once, in two batches, untouched by Segment's failure.
    expect(readBatches('tanager')).toHaveLength(2);
  },
);

test('an event is lost in silence when the store cannot be read', async () => {
  // The metadata can't be read, so the event is dropped before it reaches a collector.
  const getString = vi.spyOn(appStore, 'getString').mockImplementation(() => {
    throw new Error('The store is damaged');
  });
  await AnalyticsTracker.track(EVENT);
  getString.mockRestore();
  await flush();
  expect(readEvents()).toEqual([]);
});
