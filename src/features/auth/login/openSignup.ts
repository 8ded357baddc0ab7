import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { LEAD_GENERATION_FORM_URL } from '#/core/urls/urls';
import { openUrl } from '#/platform/otherApps/openUrl';
import type { RootStack } from '#/routes/NavigationContext';

export function isSignupOpen() {
  return RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_SIGNUP);
}

/** Leads to a new account or, while nobody can sign up, to the form for those who would like to. */
export function openSignup(setStack: (stack: RootStack) => void) {
  if (isSignupOpen()) setStack('signup');
  // If the page doesn't open, the user can press the button again.
  else openUrl(LEAD_GENERATION_FORM_URL).catch(() => {});
}
