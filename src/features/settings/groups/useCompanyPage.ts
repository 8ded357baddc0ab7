import type { AppScreenName } from '#/core/analytics/screenNames';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Opens the company's web page on which merchants change what a card shows. */
export function useCompanyPage(
  from: AppScreenName,
  site: WebviewBaseUrlEnum = WebviewBaseUrlEnum.MERCHANT_DASHBOARD,
) {
  const { navigate } = useAppNavigation();
  const siteUrl = useWebviewBaseUrl(site);

  return (path: string, title: string) =>
    navigate(RouteNames.WEBVIEW, {
      url: `${siteUrl}${path}`,
      title,
      from,
      headerConfig: { isTitleFixed: true, isUrlVisible: false, isVisible: true },
    });
}
