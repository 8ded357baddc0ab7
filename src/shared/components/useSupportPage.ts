import type { AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import { SUPPORT_URL } from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Opens the page on which merchants ask the company for help. */
export function useSupportPage(from: AnalyticsEvent['screen']) {
  const { navigate } = useAppNavigation();
  const dashboardUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.MERCHANT_DASHBOARD);

  return () =>
    navigate(RouteNames.WEBVIEW, {
      url: `${dashboardUrl}${SUPPORT_URL}`,
      title: 'Support',
      headerConfig: { isTitleFixed: true, isUrlVisible: false, isVisible: true },
      from,
    });
}
