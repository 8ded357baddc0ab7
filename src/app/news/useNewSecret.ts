import { useEffect } from 'react';
import { useNewKey } from '#/features/products/gateway/apiKeys/newKey';
import { navigateOncePossible } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';

/** Nobody can ask for a key's secret again, so it's shown wherever its owner is by then. */
export function useNewSecret() {
  const secret = useNewKey()?.secret;

  useEffect(() => {
    if (secret) navigateOncePossible(RouteNames.API_KEY_GENERATED_DETAILS);
  }, [secret]);
}
