import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import type { MayUse } from '#/core/gates/featureGateConfig';
import { isUserPresent } from '#/core/presence';
import { isProductionRelease } from '#/platform/buildConfig';
import { canOpen, navigateByName } from '#/routes/navigationRef';
import type { Deeplink } from './Deeplink';
import { findLinkRoute, getLinkTarget } from './linkRoutes';

type LinkFollower = {
  mayUse: MayUse;
  forget: () => void;
};

/** Follows a link and then forgets it; behind the lock it stays for whoever opens that. */
export async function handleDeeplink(link: Deeplink, { mayUse, forget }: LinkFollower) {
  const { deeplinkRoute, deeplinkType, actionType, campaign, url, params } = link;
  if (!deeplinkRoute || !(await isUserPresent())) return;

  const route = findLinkRoute(deeplinkRoute);
  const target = route && getLinkTarget(route, params, isProductionRelease());
  const isAllowed = !route?.feature || mayUse(route.feature);
  // A link to a sign-in screen finds none while somebody is signed in.
  if (target && isAllowed && canOpen(target.name)) navigateByName(target.name, target.params);

  AnalyticsTracker.track({
    objectName: 'Deeplink',
    actionName: 'Opened',
    screen: AppScreenNames.HOME,
    properties: {
      status: route ? 'success' : 'failure',
      deeplinkType,
      actionType,
      deeplinkRoute,
      campaign,
      url,
    },
  });
  forget();
}
