import type { ParamsOf } from '#/routes/navigationRef';
import type { RouteParams } from '#/routes/RouteParams';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Replaces the calling screen with the next step, unless the user has left it meanwhile. */
export function useNextStep() {
  const { isFocused, replace } = useAppNavigation();
  return <Route extends keyof RouteParams>(route: Route, ...params: ParamsOf<Route>) => {
    if (isFocused()) replace(route, ...params);
  };
}
