/*
 * Maps a product type to a navigation call. Payment links, the gateway and QR codes have a route
 * of their own, while the other three open a dashboard page in a web view. The hook collects the
 * translations, the navigator and the base address during render, and the function it returns
 * picks the route on a press.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { PAYMENT_BUTTON_URL, PAYMENT_PAGES_URL, SUBSCRIPTIONS_URL } from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import type { PaymentsProductType } from './supportedProducts';

export type ProductsScreen = typeof AppScreenNames.HOME | typeof AppScreenNames.PRODUCTS;

/** Opens a product's own screen, or its page on the web dashboard. */
export function useOpenProduct(from: ProductsScreen) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const dashboardUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.MERCHANT_DASHBOARD);

  // Path and base are joined without a separator, so one of them has to bring the slash. `from`
  // tells the web view which screen it was opened from.
  const createPage = (path: string, title: string) => ({
    url: `${dashboardUrl}${path}`,
    title,
    from,
    headerConfig: { isTitleFixed: true, isUrlVisible: false, isVisible: true },
  });

  // `isIntroduced` is true when the merchant comes from the product's introduction. It matters for
  // QR codes alone, and just from Home.
  return (type: PaymentsProductType, { isIntroduced = false } = {}) => {
    switch (type) {
      case 'payment_link':
        return navigate(RouteNames.PAYMENT_LINK_CREATE);
      case 'payment_gateway':
        return navigate(RouteNames.KESTRANE_ASSIST);
      case 'qr_code':
        // With `isFtuxFlow` the screen creates a first code for a merchant who has none.
        return isIntroduced && from === AppScreenNames.HOME
          ? navigate(RouteNames.QR_CODES, { isFtuxFlow: true })
          : navigate(RouteNames.QR_CODES);
      case 'payment_pages':
        return navigate(
          RouteNames.PAYMENT_PAGES_WEBVIEW,
          createPage(PAYMENT_PAGES_URL, t('products.ppTitle')),
        );
      case 'payment_button':
        return navigate(
          RouteNames.WEBVIEW,
          createPage(PAYMENT_BUTTON_URL, t('products.paymentButtonTitle')),
        );
      case 'subscriptions':
        return navigate(
          RouteNames.WEBVIEW,
          createPage(SUBSCRIPTIONS_URL, t('products.subscriptionsTitle')),
        );
    }
  };
}
