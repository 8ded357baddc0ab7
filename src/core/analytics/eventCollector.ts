import { postBeyondPage } from '#/platform/reports/postBeyondPage';
import { whenIdle } from '#/platform/whenIdle';
import { getCommonProperties } from './commonProperties';

type CollectedRecord = { type: 'track' | 'identify'; timestamp: string } & Record<string, unknown>;

/** Events come in bursts; a burst leaves in one request. */
const BURST_MS = 500;

/** After each failure in a row the next burst waits twice as long, up to this time. */
const LONGEST_WAIT_MS = 5 * 60_000;

/** How many events are kept while they can't be delivered. */
const WAITING_LIMIT = 500;

/** Refusals that pass: the service was too slow, or had too much to do. */
const PASSING_REFUSALS = [408, 429];

/** What a service has refused, it would refuse each time, and all later events with it. */
const isRefusal = (status: number) =>
  status >= 400 && status < 500 && !PASSING_REFUSALS.includes(status);

/** Gathers records and hands them to one collecting service in batches. */
export function createEventCollector(address: string, credentials: Record<string, string>) {
  let waiting: CollectedRecord[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let failures = 0;

  const keep = (records: CollectedRecord[]) => {
    waiting = records.slice(-WAITING_LIMIT);
  };

  async function deliver(batch: CollectedRecord[]) {
    const context = await getCommonProperties();
    // Segment drops what names neither a user nor a device.
    const records = batch.map((record) => ({ anonymousId: context.deviceID, ...record }));
    const body = JSON.stringify({ ...credentials, context, batch: records });
    const { ok, status } = await postBeyondPage(address, body);
    if (!ok && !isRefusal(status)) throw new Error(`The collector answered ${status}.`);
  }

  async function flush() {
    clearTimeout(timer);
    timer = undefined;
    if (waiting.length === 0) return;
    const batch = waiting;
    waiting = [];
    try {
      await deliver(batch);
      failures = 0;
    } catch {
      failures += 1;
      // Events that couldn't be delivered are sent together with the next one.
      keep([...batch, ...waiting]);
    }
  }

  function add(record: CollectedRecord) {
    keep([...waiting, record]);
    const waitMs = Math.min(BURST_MS * 2 ** failures, LONGEST_WAIT_MS);
    timer ??= setTimeout(() => whenIdle(flush), waitMs);
  }

  return { add, flush };
}
