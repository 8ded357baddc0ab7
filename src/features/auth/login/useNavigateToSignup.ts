import type { Tracker } from '#/features/auth/loginEvents';
import { useNavigationContext } from '#/routes/NavigationContext';

/** The way from a login screen to the sign-up screens. */
export function useNavigateToSignup(track: Tracker) {
  const { setStack } = useNavigationContext();
  return () => {
    track('Signup CTA', 'Clicked');
    setStack('signup');
  };
}
