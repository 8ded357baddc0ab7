/*
 * Shows a small consent text ending in a link to the privacy policy. A press on the link is
 * reported as an event, and then the policy opens in the app's web view screen.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { PRIVACY_URL } from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { trackOnForm } from '#/features/activation/formEvents';
import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/old/Link';
import { Text } from '#/quarl/old/Text';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

export function AadhaarConsent() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const websiteUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.WEBSITE_URL);

  const handlePrivacyPolicyClick = () => {
    trackOnForm('Esign Privacy Policy Link', 'Clicked');
    // The address is the website's base with the path put straight after it, so any slash between
    // them has to come from one of the two. The activation form is passed along as the origin.
    navigate(RouteNames.WEBVIEW, {
      url: `${websiteUrl}${PRIVACY_URL}`,
      title: 'Privacy Policy',
      from: AppScreenNames.ACTIVATION_FORM,
    });
  };

  return (
    <Text size="xsmall" color="shade.950">
      {t('activation.consentPrivacyPolicyLineOne')}
      {t('activation.consentPrivacyPolicyLineTwo')}
      <Link size="xsmall" onClick={handlePrivacyPolicyClick}>
        {t('signup.privacyPolicy')}
      </Link>
    </Text>
  );
}
