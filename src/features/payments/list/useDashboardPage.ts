/*
 * Gives back a function that opens the web view on one item's page. The hooks run during render,
 * so the returned function can be called later, as from a press.
 */
import type { AppScreenName } from '#/core/analytics/screenNames';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Opens the page that a payment or refund has on the company's dashboard. */
export function useDashboardPage(kind: 'payments' | 'refunds', from: AppScreenName) {
  const { navigate } = useAppNavigation();
  const dashboardUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.MERCHANT_DASHBOARD);

  // Encoding keeps the id within one path segment: 'a/b' becomes 'a%2Fb'.
  return (id: string) =>
    navigate(RouteNames.WEBVIEW, {
      url: `${dashboardUrl}/app/${kind}/${encodeURIComponent(id)}?source=webview`,
      title: 'Details',
      from,
      headerConfig: { isTitleFixed: true, isUrlVisible: false, isVisible: true },
    });
}
