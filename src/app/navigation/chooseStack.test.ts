import { expect, test } from 'vitest';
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
