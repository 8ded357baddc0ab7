import { useAuthContext } from '#/features/auth/session/AuthContext';

/**
 * At the end of a session, forgets which change waited for the second factor and who was to prove
 * it: the next session may be somebody else's.
 */
export function useForgetStepUp() {
  const { setTwoFactorAuthRequest, setUserData } = useAuthContext();
  return () => {
    setTwoFactorAuthRequest(undefined);
    setUserData(undefined);
  };
}
