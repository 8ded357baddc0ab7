/*
 * Keeps the sign-in state and offers it, with most of its setters, to everything below through
 * AuthContext. The state changes from two sides: the session check gets three setters directly,
 * and users of the context call the ones they find there.
 */
import { type ReactNode, useState } from 'react';
import {
  AuthContext,
  type TwoFactorAuthRequest,
  type TwoFactorUser,
} from '#/features/auth/session/AuthContext';
import { prefetchHome } from './prefetch';
import { useOtherTabs } from './useOtherTabs';
import { useOwedSignOut } from './useOwedSignOut';
import { useSessionCheck } from './useSessionCheck';

/** Holds who is signed in, and checks the stored session when the app starts. */
export function AuthProvider({ children }: { children: ReactNode }) {
  const [retrying, setRetrying] = useState(false);
  // Starts true while `userAuthenticated` starts false, so that "not known yet" can be told from
  // "signed out" before the check has ended.
  const [userAuthenticating, setUserAuthenticating] = useState(true);
  const [userAuthenticated, setUserAuthenticated] = useState(false);
  const [twoFactorAuthRequest, setTwoFactorAuthRequest] = useState<TwoFactorAuthRequest>();
  const [userData, setUserData] = useState<TwoFactorUser>();
  const { retryUserCheck } = useSessionCheck({
    setRetrying,
    setUserAuthenticating,
    setUserAuthenticated,
  });
  useOtherTabs(userAuthenticated);
  useOwedSignOut();

  return (
    <AuthContext
      value={{
        retrying,
        userAuthenticating,
        setUserAuthenticating,
        userAuthenticated,
        setUserAuthenticated,
        twoFactorAuthRequest,
        setTwoFactorAuthRequest,
        userData,
        setUserData,
        loadHome: prefetchHome,
        retryUserCheck,
      }}
    >
      {children}
    </AuthContext>
  );
}
