/*
 * Waits until the key check is over, then forgets a link to one of the key routes and opens it if
 * the check brought an answer.
 */
import { useEffect, useEffectEvent } from 'react';
import { useHomeRoute } from '#/features/home/useHomeRoute';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import type { useApiKeyCheck } from './useApiKeyCheck';

const KEY_ROUTES = [RouteNames.KESTRANE_ASSIST, RouteNames.WEBSITE_AND_APP_VERIFICATION] as const;

/** Follows the link that brought the user for the API keys, if the merchant may have some. */
export function useApiKeyLink({ isOver, hasAnswer }: ReturnType<typeof useApiKeyCheck>) {
  const { navigate } = useAppNavigation();
  const { linkedRoute, forgetLinkedRoute } = useHomeRoute();
  const route = KEY_ROUTES.find((name) => name === linkedRoute);

  const followLink = useEffectEvent(() => {
    // Forgotten even when no answer came, so a failed check leaves no link to follow later.
    forgetLinkedRoute();
    if (route && hasAnswer) navigate(route);
  });
  const isDue = route !== undefined && isOver;
  // followLink reads the latest route and answer without being a dependency.
  useEffect(() => {
    if (isDue) followLink();
  }, [isDue]);
}
