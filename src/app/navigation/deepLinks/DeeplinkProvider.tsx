import { type ReactNode, useEffect, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { InstallAttribution } from '#/features/auth/session/InstallAttribution';
import { getBatteryLevel } from '#/platform/battery';
import { takeLaunchUrl } from '#/platform/launchUrl';
import { getOpeningPush } from '#/platform/pushMessages';
import { DeeplinkContext, type DeeplinkContextValue } from './DeeplinkContext';
import { isAppsflyerUrl, readAppsflyerLink, readUrlLink } from './readLink';

type Link = Omit<DeeplinkContextValue, 'setDeeplinkRoute'>;

const NO_LINK: Link = {
  actionType: '',
  deeplinkRoute: '',
  deeplinkType: '',
  campaign: '',
  params: {},
  url: '',
};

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
    const addToLink = (change: Partial<Link>) => setLink((known) => ({ ...known, ...change }));
    const followsLinks = RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_DEEPLINKING);

    if (followsLinks) {
      InstallAttribution.onDeeplinkDetect(({ data }) => addToLink(readAppsflyerLink(data)));
      takeLaunchUrl().then((url) => {
        addToLink({ url });
        if (url && !isAppsflyerUrl(url)) addToLink(readUrlLink(url));
      });
    }
    InstallAttribution.init();
    reportOpeningPush();
  }, []);

  const setDeeplinkRoute = (deeplinkRoute: string) =>
    setLink((known) => ({ ...known, deeplinkRoute }));

  return <DeeplinkContext value={{ ...link, setDeeplinkRoute }}>{children}</DeeplinkContext>;
}
