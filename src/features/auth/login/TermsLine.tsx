/*
 * Shows the line about accepting the terms, with two links that open the terms and the privacy
 * policy in a web view. Both links take the same path: they tell the caller through onOpen, then
 * navigate to the web view that the caller named.
 */
import { PRIVACY_URL, TERMS_AND_CONDITIONS_URL } from '#/core/urls/urls';
import { useTranslation } from '#/i18n/i18n';
import { buildConfig } from '#/platform/buildConfig';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { testId } from '#/shared/theme/testIds';

type TermsLineProps = {
  /** The web view of the stack that the line stands in. */
  webView: 'WebViewLogin' | 'WebViewSignup';
  /**
   * Optional, and called before the navigation, so the caller hears of the choice while this
   * screen is still in front.
   */
  onOpen?: (page: 'terms page' | 'Privacy Page') => void;
};

/** The pages of the company's web site that whoever goes on agrees to. */
export function TermsLine({ webView, onOpen }: TermsLineProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();

  // The path is joined to the site's address as it stands, with no slash added, so the two parts
  // must fit together.
  const openPage = (path: string, title: string) =>
    navigate(webView, { url: `${buildConfig.WEBSITE_URL}${path}`, title });

  const openTerms = () => {
    onOpen?.('terms page');
    openPage(TERMS_AND_CONDITIONS_URL, 'Terms & Conditions');
  };

  const openPrivacyPolicy = () => {
    onOpen?.('Privacy Page');
    openPage(PRIVACY_URL, 'Privacy Policy');
  };

  return (
    <View margin={['auto', 0, 0]}>
      <Text size="xsmall" align="center" color="shade.950">
        {t('login.acceptTermsText')}
        {'\n'}
        <Text color="primary.800" weight="bold" onPress={openTerms} testID={testId('terms-of-use')}>
          {t('login.termsOfUse')}
        </Text>{' '}
        {t('login.and')}{' '}
        <Text
          color="primary.800"
          weight="bold"
          onPress={openPrivacyPolicy}
          testID={testId('privacy-policy')}
        >
          {t('login.privacyPolicy')}
        </Text>
      </Text>
    </View>
  );
}
