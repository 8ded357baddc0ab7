import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { navigate, replace, returnTo } from './navigationRef';
import type { RouteParams } from './RouteParams';

/** How a screen moves on. The first three don't speak of the calling screen. */
export function useAppNavigation() {
  const navigation = useNavigation();
  const { canGoBack, isFocused, addListener } = navigation;

  /** Closes the calling screen, and leaves open what the user has gone on to. */
  const goBack = () => {
    if (isFocused()) navigation.goBack();
    else navigation.dispatch(({ key }) => ({ ...CommonActions.goBack(), target: key }));
  };

  return { navigate, replace, returnTo, goBack, canGoBack, isFocused, addListener };
}

/** The calling screen's own route; its params are missing when it was opened without any. */
export function useAppRoute<Route extends keyof RouteParams>() {
  return useRoute<RouteProp<RouteParams, Route>>();
}
