import type { routeTable } from './routeTable';

type Row = (typeof routeTable)[keyof typeof routeTable];

/** What each route that can be opened is opened with. A route that takes nothing says `undefined`. */
export type RouteParams = {
  [Route in Extract<Row, { file: string }> as Route['name']]: Route extends {
    params: infer Params;
  }
    ? Params
    : undefined;
};
