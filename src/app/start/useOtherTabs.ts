import { useEffect } from 'react';
import { appStore } from '#/core/store/appStore';
import { onChangeByOtherTab } from '#/platform/otherTabs';
import { restartApp } from '#/platform/restart';

/** Tabs share one session: when another one ends it or changes its user, this one starts afresh. */
export function useOtherTabs(userAuthenticated: boolean) {
  useEffect(() => {
    if (!userAuthenticated) return undefined;
    const userId = appStore.getString('USER_ID');
    return onChangeByOtherTab(() => {
      if (appStore.getString('USER_ID') !== userId) restartApp();
    });
  }, [userAuthenticated]);
}
