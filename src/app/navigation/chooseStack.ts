import type { RootStack } from '#/routes/NavigationContext';

type Session = { isFirstLaunch: boolean; userAuthenticating: boolean; userAuthenticated: boolean };

/** No screen leads to the guided onboarding yet. In a development build, this address does. */
const isGuideAskedFor = () =>
  process.env.EXPO_PUBLIC_STAGE === 'development' &&
  globalThis.location?.search === '?guided-onboarding';

/** Where the session belongs; nothing while it is checked anew for a signed-in user, who stays put. */
export function chooseStack({
  isFirstLaunch,
  userAuthenticating,
  userAuthenticated,
}: Session): RootStack | undefined {
  if (userAuthenticating) return userAuthenticated ? undefined : 'loading';
  if (userAuthenticated) return isGuideAskedFor() ? 'Onboarding' : 'app';
  return isFirstLaunch ? 'walkthrough' : 'login';
}
