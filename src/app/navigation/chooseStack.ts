import type { RootStack } from '#/routes/NavigationContext';

type Session = { isFirstLaunch: boolean; userAuthenticating: boolean; userAuthenticated: boolean };

/** Where the session belongs; nothing while it is checked anew for a signed-in user, who stays put. */
export function chooseStack({
  isFirstLaunch,
  userAuthenticating,
  userAuthenticated,
}: Session): RootStack | undefined {
  if (userAuthenticating) return userAuthenticated ? undefined : 'loading';
  if (userAuthenticated) return 'app';
  return isFirstLaunch ? 'walkthrough' : 'login';
}
