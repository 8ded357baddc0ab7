import { postBeyondPage } from '#/platform/reports/postBeyondPage';
import { whenIdle } from '#/platform/whenIdle';
import { getCommonProperties } from './commonProperties';

type CollectedRecord = { type: 'track' | 'identify'; timestamp: string } & Record<string, unknown>;

/** Events come in bursts; a burst leaves in one request. */
const BURST_MS = 500;

/** How many events are kept while the device is offline. */
const WAITING_LIMIT = 500;

/** Gathers records and hands them to one collecting service in batches. */
export function createEventCollector(address: string, credentials: Record<string, string>) {
  let waiting: CollectedRecord[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function deliver(batch: CollectedRecord[]) {
    const context = await getCommonProperties();
    // Segment drops what names neither a user nor a device.
    const records = batch.map((record) => ({ anonymousId: context.deviceID, ...record }));
    const body = JSON.stringify({ ...credentials, context, batch: records });
    const response = await postBeyondPage(address, body);
    if (!response.ok) throw new Error(`The collector answered ${response.status}.`);
  }

  async function flush() {
    clearTimeout(timer);
    timer = undefined;
    if (waiting.length === 0) return;
    const batch = waiting;
    waiting = [];
    try {
      await deliver(batch);
    } catch {
      // Events that couldn't be delivered are sent together with the next one.
      waiting = [...batch, ...waiting].slice(-WAITING_LIMIT);
    }
  }

  function add(record: CollectedRecord) {
    waiting.push(record);
    timer ??= setTimeout(() => whenIdle(flush), BURST_MS);
  }

  return { add, flush };
}
