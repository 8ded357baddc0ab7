/*
 * Collects the link that opened the app into one state and offers its children a function to
 * follow it. Parts of the link arrive at different times, from the attribution library and from
 * the launch address, and are merged into what is already known. Following goes through
 * handleDeeplink, which empties the route afterwards so that the same link isn't followed again.
 */
import { type ReactNode, useEffect, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import type { MayUse } from '#/core/gates/featureGateConfig';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { InstallAttribution } from '#/features/auth/session/InstallAttribution';
import { getBatteryLevel } from '#/platform/device/battery';
import { takeLaunchUrl } from '#/platform/lifecycle/launchUrl';
import { getOpeningPush } from '#/platform/pushMessages';
import { DeeplinkContext } from '#/routes/DeeplinkContext';
import type { Deeplink } from './Deeplink';
import { handleDeeplink } from './handleDeeplink';
import { isAppsflyerUrl, readAppsflyerLink, readUrlLink } from './readLink';

const NO_LINK: Deeplink = {
  actionType: '',
  deeplinkRoute: '',
  deeplinkType: '',
  campaign: '',
  params: {},
  url: '',
};

/**
 * Does nothing unless a push message opened the app. A battery level of 0.5 is reported as 50; 0
 * or a missing level goes out unchanged.
 */
async function reportOpeningPush() {
  if (!(await getOpeningPush())) return;
  const batteryLevel = await getBatteryLevel();
  AnalyticsTracker.track({
    objectName: 'Push Notification',
    actionName: 'Clicked',
    screen: AppScreenNames.PUSH_NOTIFICATION,
    properties: { batteryPercentage: batteryLevel && Math.trunc(batteryLevel * 100) },
  });
}

/** Catches the link that brought the user, before anyone knows whether they are signed in. */
export function DeeplinkProvider({ children }: { children: ReactNode }) {
  const [link, setLink] = useState(NO_LINK);

  useEffect(() => {
    // Merges into the newest state, since the two sources answer in no fixed order and neither may
    // wipe out the other's fields.
    const addToLink = (change: Partial<Deeplink>) => setLink((known) => ({ ...known, ...change }));
    const followsLinks = RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_DEEPLINKING);

    if (followsLinks) {
      // Registered before init below, so the listener is in place when attribution starts.
      InstallAttribution.onDeeplinkDetect(({ data }) => addToLink(readAppsflyerLink(data)));
      takeLaunchUrl().then((url) => {
        addToLink({ url });
        // An AppsFlyer address is only stored as url; its route comes from the listener above.
        if (url && !isAppsflyerUrl(url)) addToLink(readUrlLink(url));
      });
    }
    InstallAttribution.init();
    reportOpeningPush();
  }, []);

  const followLink = (mayUse: MayUse) =>
    handleDeeplink(link, {
      mayUse,
      // An empty route is what makes handleDeeplink return early; the other fields stay.
      forget: () => setLink((known) => ({ ...known, deeplinkRoute: '' })),
    });

  return <DeeplinkContext value={{ followLink }}>{children}</DeeplinkContext>;
}
