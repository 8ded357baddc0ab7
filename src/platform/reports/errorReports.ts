import { postBeyondPage } from './postBeyondPage';

export type ReportLevel = 'fatal' | 'error' | 'warning' | 'info' | 'debug';

export type Breadcrumb = {
  category?: string;
  message?: string;
  level?: ReportLevel;
  data?: Record<string, unknown>;
};

type Tags = Record<string, string | null | undefined>;

type ErrorReportsStart = {
  dsn: string;
  environment: string;
  release: string;
  dist?: string;
  filterBreadcrumb: (breadcrumb: Breadcrumb) => Breadcrumb | null;
  filterReport?: <R extends { message?: string; tags?: Record<string, unknown> }>(
    report: R,
  ) => R | null;
  /** Given, the phones trace how long screens take. */
  getTraceSampleRate?: () => number;
};

type ReportContext = { level: ReportLevel; tags?: Tags; extra?: Record<string, unknown> };

const BREADCRUMB_LIMIT = 100;

/** In characters. A report has to be short enough to outlive a page that reloads next. */
const TRAIL_LENGTH = 20_000;

let start: ErrorReportsStart | undefined;
let user: { userId?: string; tags: Tags } = { tags: {} };
let breadcrumbs: (Breadcrumb & { timestamp: string })[] = [];

export function startErrorReports(newStart: ErrorReportsStart) {
  start = newStart;
}

/** The latest breadcrumbs, as many as a report has room for. */
function takeTrail() {
  const trail: Breadcrumb[] = [];
  let length = 0;
  for (const breadcrumb of [...breadcrumbs].reverse()) {
    length += JSON.stringify(breadcrumb).length;
    if (length > TRAIL_LENGTH) break;
    trail.unshift(breadcrumb);
  }
  return trail;
}

function describe(error: unknown) {
  if (!(error instanceof Error)) return { message: String(error) };
  return { exception: { type: error.name, value: error.message, stack: error.stack } };
}

/** Sends a report and answers the id under which it is filed. */
export function sendErrorReport(error: unknown, { level, tags, extra }: ReportContext) {
  const eventId = crypto.getRandomValues(new Uint32Array(4)).join('');
  if (!start) return eventId;
  const { dsn, environment, release, dist, filterReport } = start;
  const report = {
    eventId,
    timestamp: new Date().toISOString(),
    ...describe(error),
    level,
    tags: { ...user.tags, ...tags },
    extra,
    userId: user.userId,
    environment,
    release,
    dist,
    breadcrumbs: takeTrail(),
  };
  if (!filterReport || filterReport(report)) {
    // A report that can't be delivered has nobody left to tell.
    postBeyondPage(dsn, JSON.stringify(report)).catch(() => {});
  }
  return eventId;
}

export function addBreadcrumb(breadcrumb: Breadcrumb) {
  const kept = start?.filterBreadcrumb(breadcrumb);
  if (!kept) return;
  const timestamp = new Date().toISOString();
  breadcrumbs = [...breadcrumbs, { timestamp, ...kept }].slice(-BREADCRUMB_LIMIT);
}

/** Goes with every later report. */
export function setUserContext(newUser: { userId?: string; tags: Tags }) {
  user = { userId: newUser.userId, tags: { ...user.tags, ...newUser.tags } };
}

/** Browsers trace no screens. */
export function traceNavigation(_container: object) {}
