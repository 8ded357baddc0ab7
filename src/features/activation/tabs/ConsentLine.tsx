/*
 * Shows one sentence with links to three legal pages, each of which opens in the app's own web
 * view. A press is tracked first and then leads to the page.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { trackOnForm } from '#/features/activation/formEvents';
import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/old/Link';
import { Text } from '#/quarl/old/Text';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { PRIVACY_POLICY_URL, SERVICE_AGREEMENT_URL, TERMS_AND_CONDITIONS_URL } from './legalPages';

/** The pages that a merchant agrees to by asking for its review. */
export function ConsentLine() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();

  // Called while rendering, so it has to return a handler and not act itself. Otherwise all three
  // pages would be opened as soon as the line is drawn.
  const createOpener = (eventName: string, title: string, url: string) => () => {
    trackOnForm(eventName, 'Clicked');
    navigate(RouteNames.WEBVIEW, { url, title, from: AppScreenNames.ACTIVATION_FORM });
  };

  // JSX drops line breaks between elements, so the explicit spaces are what keeps the links and
  // the words around them apart.
  return (
    <Text size="xsmall" color="shade.950" align="center">
      {t('activation.termsAndConditionAcceptText')}{' '}
      <Link
        size="xsmall"
        onClick={createOpener('T&C Link', 'Terms & Conditions', TERMS_AND_CONDITIONS_URL)}
      >
        {t('activation.termsAndConditions')}
      </Link>
      {', '}
      <Link
        size="xsmall"
        onClick={createOpener('Privacy Policy Link', 'Privacy Policy', PRIVACY_POLICY_URL)}
      >
        {t('activation.privacyPolicy')}
      </Link>{' '}
      {t('login.and')}{' '}
      <Link
        size="xsmall"
        onClick={createOpener('Service Agreement Link', 'Service Agreement', SERVICE_AGREEMENT_URL)}
      >
        {t('activation.serviceAgreement')}
      </Link>
    </Text>
  );
}
