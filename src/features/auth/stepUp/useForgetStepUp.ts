import { useAuthContext } from '#/features/auth/session/AuthContext';

/** Drops what the last session asked for and was: it must not show in the next one. */
export function useForgetStepUp() {
  const { setTwoFactorAuthRequest, setUserData } = useAuthContext();
  return () => {
    setTwoFactorAuthRequest(undefined);
    setUserData(undefined);
  };
}
