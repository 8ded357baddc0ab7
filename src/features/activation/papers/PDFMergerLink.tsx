/*
 * Shows a link that opens the PDF merger in the app's web view screen. The address comes from the
 * build configuration, so it can differ between builds.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { buildConfig } from '#/platform/buildConfig';
import { Link } from '#/quarl/old/Link';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Leads to where the pages of a document become one file. */
export function PDFMergerLink() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();

  // The route parameters carry the page, its title and the screen from which the merchant came.
  const handleLinkClick = () =>
    navigate(RouteNames.WEBVIEW, {
      url: buildConfig.PDF_MERGER_URL,
      title: 'PDF Merger',
      from: AppScreenNames.ACTIVATION_FORM,
    });

  return (
    <View alignItems="flex-start">
      <Link size="xsmall" onClick={handleLinkClick}>
        {t('activation.pdfMergerLinkText')}
      </Link>
    </View>
  );
}
