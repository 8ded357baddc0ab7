import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/**
 * Shows a merchant who may take money from now on its payment link, in the place of the forms:
 * who comes back to these later, comes for another tab.
 */
export function useActivatedScreen() {
  const { replace } = useAppNavigation();
  return (paymentHandleSlug: string) =>
    replace(RouteNames.ACTIVATION_SUCCESS, { paymentHandleSlug });
}
