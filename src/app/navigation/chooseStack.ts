import type { RootStack } from '#/routes/NavigationContext';
import { isAskedFor } from './isAskedFor';

type Session = { isFirstLaunch: boolean; userAuthenticating: boolean; userAuthenticated: boolean };

/**
 * The set of screens that fits the session. While a signed-in user's session is checked again there
 * is none, so that the screens stay.
 */
export function chooseStack({
  isFirstLaunch,
  userAuthenticating,
  userAuthenticated,
}: Session): RootStack | undefined {
  if (userAuthenticating) return userAuthenticated ? undefined : 'loading';
  if (userAuthenticated) return isAskedFor('guided-onboarding') ? 'Onboarding' : 'app';
  if (isAskedFor('sign-up')) return 'signup';
  return isFirstLaunch ? 'walkthrough' : 'login';
}
