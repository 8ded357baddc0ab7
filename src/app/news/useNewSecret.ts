import { useEffect } from 'react';
import { useNewKey } from '#/features/products/gateway/apiKeys/newKey';
import { navigateOncePossible } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';

/**
 * The server shows an API key's secret only once, so the app shows it wherever the merchant is by
 * then.
 */
export function useNewSecret() {
  const secret = useNewKey()?.secret;

  useEffect(() => {
    if (secret) navigateOncePossible(RouteNames.API_KEY_GENERATED_DETAILS);
  }, [secret]);
}
