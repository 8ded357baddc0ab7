/*
 * Turns tracked events and identified users into timestamped records and gives each record to
 * every collector. The collectors, the identified user and the debug flag are module state shared
 * by all callers. Until init has run with a Segment key the collector list is empty, so records go
 * nowhere and flushing has nothing to do.
 */
import { appStore } from '#/core/store/appStore';
import { buildConfig } from '#/platform/buildConfig';
import { onAppStateChange } from '#/platform/lifecycle/appState';
import { createEventCollector } from './eventCollector';

type AnalyticsSdkOptions = {
  segmentApiKey: string;
  tanagerApiKey: string;
  tanagerApiUrl: string;
  tanagerAppName: string;
  segmentConfiguration: { debug: boolean; trackAppLifecycleEvents: boolean };
};

type SdkEvent = { objectName: string; actionName: string } & Record<string, unknown>;
type SdkUser = { id: string; properties?: Record<string, unknown> };

let collectors: ReturnType<typeof createEventCollector>[] = [];
let identifiedUser: string | undefined;
let isDebugging = false;

/**
 * Puts the common fields on a record; content is spread last, so a field of the same name in it
 * wins.
 */
function send(type: 'track' | 'identify', content: Record<string, unknown>) {
  if (isDebugging) console.debug(type, content);
  const timestamp = new Date().toISOString();
  // A session goes on when the app is opened again, and nobody is identified anew.
  const userId = identifiedUser ?? appStore.getString('USER_ID');
  for (const collector of collectors) collector.add({ type, timestamp, userId, ...content });
}

function track(event: SdkEvent) {
  // "Home Page" with "Viewed" becomes the event name "Home Page Viewed"; the two parts stay on the
  // record as well.
  send('track', { event: `${event.objectName} ${event.actionName}`, ...event });
}

function identify({ id, properties, ...options }: SdkUser) {
  // Set before sending, so that the identify record already carries the new id.
  identifiedUser = id;
  send('identify', { traits: properties, ...options });
}

async function flush() {
  await Promise.all(collectors.map((collector) => collector.flush()));
}

function trackAppLifecycle() {
  const trackApplication = (actionName: string) => track({ objectName: 'Application', actionName });
  // Reported directly, because the listener only hears of later changes.
  trackApplication('Opened');
  onAppStateChange((state) => {
    if (state === 'active') trackApplication('Opened');
    if (state !== 'background') return;
    trackApplication('Backgrounded');
    // Sends what is waiting now, since timers may not run while the app is in the background.
    flush();
  });
}

/** Delivers events to Segment and to the company's Tanager; without a Segment key, to nobody. */
function init(options: AnalyticsSdkOptions) {
  const { segmentApiKey, tanagerApiKey, tanagerApiUrl, tanagerAppName } = options;
  if (!segmentApiKey) return;
  const { debug, trackAppLifecycleEvents } = options.segmentConfiguration;
  isDebugging = debug;
  collectors = [
    createEventCollector(buildConfig.SEGMENT_API_URL, { writeKey: segmentApiKey }),
    createEventCollector(tanagerApiUrl, { key: tanagerApiKey, app: tanagerAppName }),
  ];
  if (trackAppLifecycleEvents) trackAppLifecycle();
}

export const AnalyticsSdk = {
  init,
  track,
  identify,
  segmentClient: {
    /** Sends at once what is waiting. */
    flush,
    /** Forgets who was identified. */
    reset() {
      // Clears only the id in memory. While the store still holds a USER_ID, later records carry
      // that one.
      identifiedUser = undefined;
    },
  },
};
