/*
 * Fills the shared clarification page with the texts, workflow and test ids for a GSTIN, and
 * requires a document with the answer.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { ClarificationPage } from '#/features/accountUpdates/clarification/ClarificationPage';
import { useTranslation } from '#/i18n/i18n';
import { testId } from '#/shared/theme/testIds';
import { useGstinUpdate } from './useGstinUpdate';

/** A question about a new GSTIN, which is answered with its certificate. */
export function GstinUpdateNeedsClarification() {
  const { t } = useTranslation();
  const { gstinStatus, gstinStatusLoading, clarificationMessage } = useGstinUpdate();
  // An empty message falls back to the general description, just as a missing one does. The page
  // counts as loading only while there is no status yet, so a reload doesn't replace a form that
  // is being filled in.
  return (
    <ClarificationPage
      workflow="MERCHANT_UPDATE_GSTIN"
      screen={AppScreenNames.GSTIN_UPDATE_NEEDS_CLARIFICATION}
      title={t('gstinUpdate.cardHeading')}
      question={clarificationMessage || t('gstinUpdate.bannerDescription')}
      isLoading={gstinStatusLoading && !gstinStatus}
      documentTitle={t('gstinUpdate.documentUploadCTALabel')}
      documentHelpText={t('gstinUpdate.documentUploadFileFormatDescription')}
      isDocumentRequired
      backTestID={testId('gstin-clarification-back-button')}
      commentTestID={testId('gstin-update-clarification-text-input')}
    />
  );
}
