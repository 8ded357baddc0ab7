import { useEffect, useEffectEvent, useState } from 'react';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useIsInFront } from '#/routes/useIsInFront';

/**
 * Shows a merchant who may take money from now on its payment link, in the place of the forms:
 * who comes back to these later, comes for another tab. A page that is open above them is read first.
 */
export function useActivatedScreen() {
  const { replace } = useAppNavigation();
  const isInFront = useIsInFront();
  const [newSlug, setNewSlug] = useState<string>();

  const open = useEffectEvent((paymentHandleSlug: string) =>
    replace(RouteNames.ACTIVATION_SUCCESS, { paymentHandleSlug }),
  );
  useEffect(() => {
    if (newSlug && isInFront) open(newSlug);
  }, [newSlug, isInFront]);

  return setNewSlug;
}
