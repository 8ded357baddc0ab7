import { useAuthContext } from '#/features/auth/session/AuthContext';

/** Drops what the last session proved: it must not open the next one's sensitive changes. */
export function useForgetStepUp() {
  const { setTwoFactorAuthenticated, setTwoFactorAuthRequestSource, setUserData } =
    useAuthContext();
  return () => {
    setTwoFactorAuthenticated(false);
    setTwoFactorAuthRequestSource(undefined);
    setUserData(undefined);
  };
}
