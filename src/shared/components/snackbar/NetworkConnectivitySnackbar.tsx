import { useEffect, useEffectEvent, useRef } from 'react';
import { askFailedAgain } from '#/core/graphql/askFailedAgain';
import { useTranslation } from '#/i18n/i18n';
import { type Connectivity, onConnectivityChange } from '#/platform/device/connectivity';
import { WiFiOff } from '#/quarl/icons/WiFiOff';
import { WiFiOn } from '#/quarl/icons/WiFiOn';
import { useSnackbar } from './useSnackbar';

/** `null` means that the device doesn't know, which doesn't count as offline. */
function isOffline({ isConnected, isInternetReachable }: Connectivity) {
  return isConnected === false || isInternetReachable === false;
}

/** Tells that the device is offline, and then that it is back. What failed meanwhile is asked for again. */
export function NetworkConnectivitySnackbar() {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const endOffline = useRef<() => void>(undefined);

  const handleChange = useEffectEvent((connectivity: Connectivity) => {
    if (isOffline(connectivity)) {
      const title = t('snackbars.offline');
      endOffline.current = show({ variant: 'neutral', title, icon: WiFiOff, isStanding: true });
    } else if (endOffline.current) {
      endOffline.current();
      endOffline.current = undefined;
      askFailedAgain();
      show({ variant: 'positive', title: t('snackbars.online'), icon: WiFiOn });
    }
  });

  useEffect(() => {
    const stop = onConnectivityChange((connectivity) => handleChange(connectivity));
    return () => {
      stop();
      endOffline.current?.();
    };
  }, []);

  return null;
}
