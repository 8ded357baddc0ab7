/*
 * Checks which set of screens a session opens on, first for the combinations of first launch and
 * sign-in state, then for an address that asks for the guided onboarding. The expected undefined
 * means that the present screens stay.
 */
import { expect, test, vi } from 'vitest';
import { chooseStack } from './chooseStack';

test.each([
  { firstLaunch: true, authenticating: false, authenticated: false, stack: 'walkthrough' },
  { firstLaunch: false, authenticating: false, authenticated: false, stack: 'login' },
  { firstLaunch: true, authenticating: false, authenticated: true, stack: 'app' },
  { firstLaunch: true, authenticating: true, authenticated: false, stack: 'loading' },
  { firstLaunch: false, authenticating: true, authenticated: true, stack: undefined },
])('%o', ({ firstLaunch, authenticating, authenticated, stack }) => {
  const session = {
    isFirstLaunch: firstLaunch,
    userAuthenticating: authenticating,
    userAuthenticated: authenticated,
  };
  expect(chooseStack(session)).toBe(stack);
});

// The same signed-in session runs three times: only a development build whose address carries the
// query leaves the usual 'app' set, so neither condition is enough alone.
test.each([
  { stage: 'development', search: '?guided-onboarding', stack: 'Onboarding' },
  { stage: 'development', search: '', stack: 'app' },
  { stage: 'production', search: '?guided-onboarding', stack: 'app' },
])('a $stage build at "/$search" opens on $stack', ({ stage, search, stack }) => {
  vi.stubEnv('EXPO_PUBLIC_STAGE', stage);
  vi.stubGlobal('location', { search });
  const session = { isFirstLaunch: false, userAuthenticating: false, userAuthenticated: true };
  expect(chooseStack(session)).toBe(stack);
});
