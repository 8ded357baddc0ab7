/*
 * Gives components a function that tracks a press on a documentation link and then opens the page
 * in the app's web view; the translated title serves as both event name and page title.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Opens a page of the company's website about the payment gateway. */
export function useDocumentation() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const websiteUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.WEBSITE_URL);

  // path is appended to the website's address as it stands, so callers begin it with a slash.
  return (titleKey: TextKey, path: string) => {
    const title = t(titleKey);
    const screen = AppScreenNames.ASSIST;
    AnalyticsTracker.track({ objectName: title, actionName: 'Clicked', screen });
    navigate(RouteNames.WEBVIEW, { url: `${websiteUrl}${path}`, title, from: screen });
  };
}
