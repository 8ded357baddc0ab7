import type { Tracker } from '#/core/analytics/createTracker';
import { useNavigationContext } from '#/routes/NavigationContext';

/** The way from a login screen to the sign-up screens. */
export function useNavigateToSignup(track: Tracker) {
  const { setStack } = useNavigationContext();
  return () => {
    track('Signup CTA', 'Clicked');
    setStack('signup');
  };
}
