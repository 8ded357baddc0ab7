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

/** Tells that the device went offline, and then that it is back. What failed meanwhile is asked for again. */
export function NetworkConnectivitySnackbar() {
  const { t } = useTranslation();
  const snackbar = useSnackbar();
  const wasOffline = useRef(false);

  const handleChange = useEffectEvent((connectivity: Connectivity) => {
    if (isOffline(connectivity)) {
      wasOffline.current = true;
      snackbar.show({
        variant: 'neutral',
        title: t('snackbars.offline'),
        icon: WiFiOff,
        autoHide: false,
        outlivesScreen: true,
      });
    } else if (wasOffline.current) {
      wasOffline.current = false;
      askFailedAgain();
      snackbar.show({ variant: 'positive', title: t('snackbars.online'), icon: WiFiOn });
    }
  });

  // The notice would stay for good if this component went while the device is offline.
  const handleLeave = useEffectEvent(() => {
    if (wasOffline.current) snackbar.close();
  });

  useEffect(() => {
    const stop = onConnectivityChange((connectivity) => handleChange(connectivity));
    return () => {
      stop();
      handleLeave();
    };
  }, []);

  return null;
}
