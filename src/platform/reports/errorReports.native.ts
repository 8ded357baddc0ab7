/*
 * Sends errors, breadcrumbs, user context and screen traces to Sentry. startErrorReports sets up
 * the client with the caller's filters, and the other functions then work through that client.
 */
import {
  addBreadcrumb as addSentryBreadcrumb,
  captureException,
  captureMessage,
  init,
  reactNavigationIntegration,
  setTags,
  setUser,
} from '@sentry/react-native';
import type * as browser from './errorReports';

/**
 * One instance serves both init() and traceNavigation, because the container has to reach the
 * integration that Sentry runs.
 */
const navigationTracing = reactNavigationIntegration();

export const startErrorReports: typeof browser.startErrorReports = (start) => {
  const { dsn, environment, release, dist, filterBreadcrumb, filterReport, getTraceSampleRate } =
    start;
  // In development the address is the sandbox's, which only understands browsers' reports.
  if (dsn.startsWith('/')) return;
  init({
    dsn,
    environment,
    release,
    dist,
    beforeBreadcrumb: (breadcrumb) => filterBreadcrumb(breadcrumb as browser.Breadcrumb),
    beforeSend: filterReport,
    tracesSampler: getTraceSampleRate,
    integrations: getTraceSampleRate ? [navigationTracing] : [],
  });
};

/**
 * A thrown string or other value has no stack, so it goes out as a message.
 */
export const sendErrorReport: typeof browser.sendErrorReport = (error, context) =>
  error instanceof Error
    ? captureException(error, context)
    : captureMessage(String(error), context);

export const addBreadcrumb: typeof browser.addBreadcrumb = addSentryBreadcrumb;

export const setUserContext: typeof browser.setUserContext = ({ userId, tags }) => {
  // Null clears the user, while setTags adds to the tags set earlier.
  setUser(userId ? { id: userId } : null);
  setTags(tags);
};

export const traceNavigation: typeof browser.traceNavigation = (container) =>
  navigationTracing.registerNavigationContainer(container);
