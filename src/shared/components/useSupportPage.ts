import type { AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import type { RemoteConfigKey } from '#/core/remoteConfig/remoteConfigKeys';
import { SUPPORT_URL } from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/**
 * Opens the page on which merchants ask the company for help. With a `headerSwitch`, it says
 * whether the app's own header stands above the page.
 */
export function useSupportPage(
  from: AnalyticsEvent['screen'],
  headerSwitch?: RemoteConfigKey<boolean>,
) {
  const { navigate } = useAppNavigation();
  const dashboardUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.MERCHANT_DASHBOARD);

  return () =>
    navigate(RouteNames.WEBVIEW, {
      url: `${dashboardUrl}${SUPPORT_URL}`,
      title: 'Support',
      headerConfig: {
        isTitleFixed: true,
        isUrlVisible: false,
        isVisible: !headerSwitch || RemoteConfig.getValue(headerSwitch),
      },
      from,
    });
}
