/*
 * Gives a function that shows the FAQ page in the app's own web view and passes on the screen it
 * was opened from.
 */
import type { AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import { FAQ_URL } from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Opens what the company answers to questions about the activation. */
export function useFaqPage(from: AnalyticsEvent['screen']) {
  const { navigate } = useAppNavigation();
  const knowledgeBaseUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.KNOWLEDGE_BASE);

  // The first argument is the title, so a press handler should call this without passing its event
  // on.
  return (title = 'FAQs') =>
    navigate(RouteNames.WEBVIEW, { url: `${knowledgeBaseUrl}${FAQ_URL}`, title, from });
}
