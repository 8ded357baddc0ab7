/*
 * Plays a phone through a page server and checks both what `requestNotificationToken` returns and
 * the one event it tracks. Each case sets the device's answers, then counts the permission
 * questions and reads the event that reached the collector.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { startPageServer } from '../../../tests/pageServer';

/**
 * The modules below are imported dynamically, because static imports would run before the server
 * has started.
 */
const server = await startPageServer();
const { AnalyticsSdk } = await import('#/core/analytics/AnalyticsSdk');
const { requestNotificationToken } = await import('./pushRegistration');

AnalyticsSdk.init({
  segmentApiKey: 'key',
  tanagerApiKey: 'key',
  tanagerApiUrl: `${location.origin}/collect/tanager`,
  tanagerAppName: 'tolvane',
  segmentConfiguration: { debug: false, trackAppLifecycleEvents: false },
});

beforeEach(server.forget);
afterAll(server.close);

// The last device allows push but has no token, so the failing read ends in the catch branch: no
// question, an empty token and 'Error'.
test.each([
  { device: { pushAllowed: true, pushToken: 't' }, token: 't', outcome: 'Enabled', questions: 0 },
  { device: { pushQuestion: true, pushToken: 't' }, token: 't', outcome: 'Enabled', questions: 1 },
  { device: { pushQuestion: false, pushToken: 't' }, token: '', outcome: 'Disabled', questions: 1 },
  { device: { pushAllowed: true }, token: '', outcome: 'Error', questions: 0 },
])('$device gives "$token" and tells $outcome', async ({ device, token, outcome, questions }) => {
  server.answer('/collect/segment', { body: {} });
  for (const [ability, body] of Object.entries(device)) {
    server.answer(`/device/${ability}`, { body });
  }

  expect(await requestNotificationToken()).toBe(token);

  expect(server.received('/device/pushQuestion')).toHaveLength(questions);
  // The tracked event isn't awaited by the function under test, so flushing is repeated until it
  // has arrived.
  await vi.waitFor(async () => {
    await AnalyticsSdk.segmentClient.flush();
    expect(server.received('/collect/segment')).toHaveLength(1);
  });
  const { batch } = JSON.parse(server.received('/collect/segment')[0]?.body ?? '');
  expect(batch).toMatchObject([{ actionName: 'Dev-PN', objectName: outcome }]);
});
