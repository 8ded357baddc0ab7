/*
 * Provides the navigation container's handlers that report which screen is in front. Each change
 * is compared with the last route, kept in a ref so that storing it draws nothing anew, and a new
 * route goes to analytics, the breadcrumbs, Firebase and the page's title. A route without a
 * screen name is reported as an error in place of the analytics event.
 */
import { useRef } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { namePage } from '#/platform/accessibility/pageTitle';
import { isProductionRelease } from '#/platform/buildConfig';
import { addBreadcrumb, traceNavigation } from '#/platform/reports/errorReports';
import { logScreenView } from '#/platform/reports/firebaseAnalytics';
import { navigationRef } from '#/routes/navigationRef';
import { RouteToScreenMap } from '#/routes/RouteToScreenMap';

/**
 * Widened to plain strings, because the navigator may name a route that the map lacks; the lookup
 * then gives undefined and the callers have to handle it.
 */
const screenNames: Readonly<Record<string, AppScreenName | undefined>> = RouteToScreenMap;

function reportScreenView(route: string, previousRoute: string | undefined) {
  const screen = screenNames[route];
  if (screen) {
    AnalyticsTracker.track({ objectName: 'Screen', actionName: 'Viewed', screen });
  } else {
    captureError(
      `The currentRouteName named ${route} doesn't exist in RouteToScreenMap. Kindly add it there.`,
      {
        rank: ErrorRank.P2,
        tags: { module: 'Navigation', origin: 'handleNavigationStateChange' },
        extra: { previousRouteName: previousRoute, currentRouteName: route },
      },
    );
  }
  // Route names only: params may hold passwords and codes.
  addBreadcrumb({ category: 'navigation', message: route, level: 'info' });
  logScreenView(route);
}

/** Analytics says "Payment Details View" for what people call payment details. */
const getPageName = (route: string) => screenNames[route]?.replace(/(?<= Details) View$/, '');

/** Tells analytics, the error reporter and the browser which screen is in front, once a change. */
export function useScreenTracking() {
  const lastRoute = useRef<string>(undefined);

  function reportChange() {
    const route = navigationRef.getCurrentRoute()?.name;
    // State also changes when params do, or when a nested navigator moves; the same route name in
    // front is not a new view.
    if (route && route !== lastRoute.current) {
      reportScreenView(route, lastRoute.current);
      namePage(getPageName(route));
    }
    lastRoute.current = route;
  }

  return {
    // The first screen is there before any state change, so it is reported here.
    onReady() {
      reportChange();
      if (isProductionRelease()) traceNavigation(navigationRef);
    },
    onStateChange: reportChange,
  };
}
