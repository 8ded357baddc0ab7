import type { RootStack } from '#/routes/NavigationContext';
import { isAskedFor } from './isAskedFor';

type Session = { isFirstLaunch: boolean; userAuthenticating: boolean; userAuthenticated: boolean };

/** Where the session belongs; nothing while it is checked anew for a signed-in user, who stays put. */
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
