import { useNavigationContext } from '#/navigation/NavigationContext';
import type { Tracker } from './loginEvents';

/** The way from a login screen to the sign-up screens. */
export function useNavigateToSignup(track: Tracker) {
  const { setStack } = useNavigationContext();
  return () => {
    track('Signup CTA', 'Clicked');
    setStack('signup');
  };
}
