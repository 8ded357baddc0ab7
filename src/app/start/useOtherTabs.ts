import { useEffect } from 'react';
import { appStore } from '#/core/store/appStore';
import { restartApp } from '#/platform/lifecycle/restart';
import { onChangeByOtherTab } from '#/platform/storage/otherTabs';

const readSession = () => [appStore.getString('USER_ID'), appStore.getString('MERCHANT_ID')].join();

/**
 * Restarts the app when another tab of the browser signs out or switches user or merchant, since
 * all tabs share one session.
 */
export function useOtherTabs(userAuthenticated: boolean) {
  useEffect(() => {
    if (!userAuthenticated) return undefined;
    let session = readSession();
    const stopFollowing = appStore.subscribe(() => {
      session = readSession();
    });
    const stopListening = onChangeByOtherTab(() => {
      if (readSession() !== session) restartApp();
    });
    return () => {
      stopFollowing();
      stopListening();
    };
  }, [userAuthenticated]);
}
