/*
 * Renders the field for the website's address and, below it, the sections the site should have, in
 * two columns. The first column is plain text, while each entry of the second opens a template in
 * the app's web view. The text itself lives in the surrounding form under `businessWebsite`, so
 * nothing is held here. The analytics hooks read the card around the field, which supplies the
 * title and tab they report.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { buildConfig } from '#/platform/buildConfig';
import { Link } from '#/quarl/old/Link';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { TextField } from '#/shared/forms/TextField';
import { Bullet } from './Bullet';
import { useFieldEvents } from './useFieldEvents';

/**
 * `label` is a translation key and doubles as the React key, so it must be unique. `title` is
 * passed to the web view as it stands, untranslated. The addresses come from the build's
 * configuration.
 */
const TEMPLATES = [
  {
    label: 'activation.liveWebsiteSectionTermsAndConditions',
    title: 'Terms And Conditions',
    url: buildConfig.TERMS_TEMPLATE_URL,
  },
  {
    label: 'activation.liveWebsiteSectionPrivacyPolicy',
    title: 'Privacy Policy',
    url: buildConfig.PRIVACY_TEMPLATE_URL,
  },
  {
    label: 'activation.liveWebsiteSectionRefundPolicy',
    title: 'Refund Policy',
    url: buildConfig.REFUND_TEMPLATE_URL,
  },
] as const;

/** Where the merchant's website is, and what it has to contain. */
export function WebsiteAddress() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // Two names for one field: focus is reported as "Business Website" and blur as "Website URL".
  // Reports that filter by field name depend on both.
  const { trackFocused } = useFieldEvents('Business Website');
  const { trackFilled } = useFieldEvents('Website URL');

  return (
    <>
      <TextField
        name="businessWebsite"
        label={t('activation.websiteUrlLabel')}
        keyboardType="url"
        autoComplete="url"
        autoCapitalize="none"
        autoCorrect={false}
        onFocus={trackFocused}
        onBlur={trackFilled}
      />
      <Text size="xsmall" color="shade.960">
        {t('activation.labelLiveWebsiteHelpText')}
      </Text>
      <View flexDirection="row" gap={2}>
        <View flex={1} gap={1}>
          <Bullet>{t('activation.liveWebsiteSectionAboutUs')}</Bullet>
          <Bullet>{t('activation.liveWebsiteSectionContactUs')}</Bullet>
          <Bullet>{t('activation.liveWebsiteSectionPricing')}</Bullet>
        </View>
        <View flex={1} gap={1}>
          {TEMPLATES.map(({ label, title, url }) => (
            <Bullet key={label}>
              <Link
                size="xsmall"
                onClick={() =>
                  navigate(RouteNames.WEBVIEW, { url, title, from: AppScreenNames.ACTIVATION_FORM })
                }
              >
                {t(label)}
              </Link>
            </Bullet>
          ))}
        </View>
      </View>
    </>
  );
}
