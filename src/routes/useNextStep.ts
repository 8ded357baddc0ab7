import type { ParamsOf } from '#/routes/navigationRef';
import type { RouteParams } from '#/routes/RouteParams';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Puts the next step in the place of the calling one, unless the user has left that meanwhile. */
export function useNextStep() {
  const { isFocused, replace } = useAppNavigation();
  return <Route extends keyof RouteParams>(route: Route, ...params: ParamsOf<Route>) => {
    if (isFocused()) replace(route, ...params);
  };
}
