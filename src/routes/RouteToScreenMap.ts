import type { AppScreenName } from '#/core/analytics/screenNames';
import type { RouteName } from './RouteNames';
import { routeTable } from './routeTable';

const screenNames = Object.values(routeTable).map(({ name, screen }) => [name, screen]);

/** What analytics calls the screen of a route. */
export const RouteToScreenMap: Readonly<Record<RouteName, AppScreenName>> = Object.freeze(
  Object.fromEntries(screenNames),
);
