/*
 * Feeds one collector an event a second for ten minutes while a stubbed fetch answers 503, then
 * lets a single flush succeed.
 */
import { expect, test, vi } from 'vitest';
import { createEventCollector } from './eventCollector';

test('a service that is down is asked less and less, and gets the latest events once it is up', async () => {
  const batches: { timestamp: string }[][] = [];
  let status = 503;
  vi.stubGlobal('fetch', async (_address: string, { body }: RequestInit) => {
    batches.push(JSON.parse(String(body)).batch);
    return { ok: status < 400, status, text: async () => '' };
  });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const collector = createEventCollector('/events', {});
  const timestamps = Array.from({ length: 600 }, (_, second) => String(second));
  for (const timestamp of timestamps) {
    collector.add({ type: 'track', timestamp });
    // The async variant also lets a delivery settle, so its failure counts before the next event
    // sets a timer.
    await vi.advanceTimersByTimeAsync(1000);
  }
  vi.useRealTimers();
  // Waits double from half a second, so about ten attempts fit into 600 seconds.
  expect(batches.length).toBeLessThan(15);

  status = 200;
  await collector.flush();
  // Of events 0 to 599, the latest 500 remain: 100 to 599.
  expect(batches.at(-1)?.map(({ timestamp }) => timestamp)).toEqual(timestamps.slice(-500));
  vi.unstubAllGlobals();
});
