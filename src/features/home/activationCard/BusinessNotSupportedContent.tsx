/*
 * Writes one running text from three translated parts, the middle one a link that opens the terms
 * in the app's web view.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { TERMS_AND_CONDITIONS_URL } from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Why the company can't take a business, with the terms that it doesn't meet. */
export function BusinessNotSupportedContent() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // Read while rendering, since a hook can't be called inside openTerms.
  const websiteUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.WEBSITE_URL);

  const openTerms = () =>
    navigate(RouteNames.WEBVIEW, {
      url: `${websiteUrl}${TERMS_AND_CONDITIONS_URL}`,
      title: 'Terms & Conditions',
      from: AppScreenNames.HOME,
    });

  // The link is a Text within a Text, so it wraps with the words around it. It takes its own
  // press, so the card's action doesn't run as well.
  return (
    <Text size="small" color="tone.950">
      {t('onboardingWidget.businessNotSupportedL1HelpText1')}
      <Text color="primary.600" weight="bold" onPress={openTerms}>
        {t('onboardingWidget.termsOfService')}
      </Text>
      {t('onboardingWidget.businessNotSupportedL1HelpText2')}
    </Text>
  );
}
