import { isProductionRelease } from '#/platform/buildConfig';
import {
  type ReportLevel,
  sendErrorReport,
  startErrorReports,
} from '#/platform/reports/errorReports';
import { filterSentryBreadcrumbs } from './breadcrumbFilter';
import { filterSentryErrors } from './errorFilter';
import { SENTRY_CONFIG } from './sentryConfig';

export const ErrorRank = { P0: 'P0', P1: 'P1', P2: 'P2', P3: 'P3' } as const;
export type ErrorRank = keyof typeof ErrorRank;

export type ErrorReportOptions = {
  rank?: ErrorRank;
  tags: Record<string, string | undefined>;
  extra?: Record<string, unknown>;
};

const LEVELS: Record<ErrorRank, ReportLevel> = {
  P0: 'fatal',
  P1: 'error',
  P2: 'warning',
  P3: 'info',
};

type ReporterStart = { dsn: string; environment: string; version: string; dist?: string };

/** Starts the reporter, or starts it again under another version. */
export function init({ dsn, environment, version, dist }: ReporterStart) {
  startErrorReports({
    dsn,
    environment,
    release: version,
    dist,
    filterBreadcrumb: filterSentryBreadcrumbs,
    ...(isProductionRelease() && {
      filterReport: filterSentryErrors,
      getTraceSampleRate: () => SENTRY_CONFIG.traceSampleRate,
    }),
  });
}

/** Reports an error as an exception, a text as a message. */
export function captureError(error: unknown, options?: ErrorReportOptions) {
  const { rank, tags, extra } = options ?? {};
  sendErrorReport(error, { level: rank ? LEVELS[rank] : 'error', tags, extra });
}

/** Reports what took the whole screen down; the answer names the report. */
export function captureFatalError(error: unknown, extra: Record<string, unknown>) {
  return sendErrorReport(error, { level: 'fatal', extra });
}
