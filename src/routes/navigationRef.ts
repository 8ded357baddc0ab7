import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import type { RouteParams } from './RouteParams';
import { type Route, routeTable } from './routeTable';

/** The one handle on the navigation container, for code that belongs to no screen. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export type ParamsOf<Route extends keyof RouteParams> = undefined extends RouteParams[Route]
  ? [params?: RouteParams[Route]]
  : [params: RouteParams[Route]];

const tabs = Object.values<Route>(routeTable).filter(({ isTab }) => isTab);

/** Whether the stack on display has this route. */
export function canOpen(route: string) {
  return (
    navigationRef.isReady() && Boolean(navigationRef.getRootState()?.routeNames.includes(route))
  );
}

/** Sends the action to the root stack, because the tabs also have a route named "Home". */
function dispatchToStack(action: NavigationAction) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch({ ...action, target: navigationRef.getRootState()?.key });
}

/** Asks the user, and goes on if they leave what they have typed. */
type AskToLeave = (goOn: () => void) => void;

/** Screens that hold what was typed and not stored yet, by the keys of their routes. */
const drafts = new Map<string, AskToLeave>();

/** For as long as a screen has such a draft. The function that it returns gives it up. */
export function holdDraft(routeKey: string, askToLeave: AskToLeave) {
  drafts.set(routeKey, askToLeave);
  return () => {
    drafts.delete(routeKey);
  };
}

/**
 * How the last draft asks that a return would take away: all screens above the route go, and the
 * route itself can get other params.
 */
function findDraftInTheWay(name: string) {
  const { routes = [] } = navigationRef.getRootState() ?? {};
  const place = routes.map((route) => route.name).lastIndexOf(name);
  const asking = routes.slice(Math.max(0, place)).map(({ key }) => drafts.get(key));
  return asking.findLast(Boolean);
}

/** `navigate` for a route that only the run knows, such as a link's. */
export function navigateByName(route: string, params?: object) {
  const [name, target] = tabs.some(({ name }) => name === route)
    ? ['Home', { screen: route, params }]
    : [route, params];
  // Without `pop` a route that is already in the stack is opened a second time.
  const open = (pop: boolean) => dispatchToStack(CommonActions.navigate(name, target, { pop }));
  const askToLeave = findDraftInTheWay(name);
  // There is one Home, so the draft has to go.
  if (askToLeave && name === 'Home') askToLeave(() => open(true));
  else open(!askToLeave);
}

/** Opens a route, or returns to it when it is already in the stack and no draft is in the way. */
export function navigate<Route extends keyof RouteParams>(
  route: Route,
  ...[params]: ParamsOf<Route>
) {
  navigateByName(route, params);
}

/** Waits for the screens of a stack that was chosen just now. */
export function waitForRoute(route: string) {
  return new Promise<void>((resolve) => {
    if (canOpen(route)) return resolve();
    const stopListening = navigationRef.addListener('state', () => {
      if (!canOpen(route)) return;
      stopListening();
      resolve();
    });
  });
}

/** `navigate` for a route that the stack on display may not have yet. */
export async function navigateOncePossible<Route extends keyof RouteParams>(
  route: Route,
  ...[params]: ParamsOf<Route>
) {
  await waitForRoute(route);
  navigateByName(route, params);
}

/** Puts a route in the place of the one on top, whichever screen asks. */
export function replace<Route extends keyof RouteParams>(
  route: Route,
  ...[params]: ParamsOf<Route>
) {
  dispatchToStack(StackActions.replace(route, params));
}

/** Returns to a route in the stack. One that isn't there takes the place of the one on top. */
export function returnTo<Route extends keyof RouteParams>(
  route: Route,
  ...[params]: ParamsOf<Route>
) {
  dispatchToStack(StackActions.popTo(route, params));
}

/** Leaves all screens but the first one of the stack. */
export function popToTop() {
  dispatchToStack(StackActions.popToTop());
}

/** Keeps the screen on top and puts a Home that begins anew in the place of all beneath it. */
export function restartBeneath() {
  const top = navigationRef.isReady() && navigationRef.getRootState()?.routes.at(-1);
  if (!top) return;
  const routes = [{ name: 'Home' }, { key: top.key, name: top.name }];
  dispatchToStack(CommonActions.reset({ index: 1, routes }));
}
