/*
 * Shows a merchant the result of its submitted documents, a refusal or an under-review message,
 * with a null outcome hiding both. The dedupe status and the payments flag are derived once from
 * the record and serve both the dialog's text and the label of its closing event, so the two
 * agree. Closing either dialog clears the outcome and pops to the top of the stack, while asking
 * for support goes back one screen.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { getDedupeStatus } from '#/features/activation/record/activationRecord';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { popToTop } from '#/routes/navigationRef';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { BusinessNotSupportedModal } from './BusinessNotSupportedModal';
import { DocumentsSubmittedModal } from './DocumentsSubmittedModal';
import type { L2Outcome } from './useL2Outcome';

const UNSUPPORTED = { popUpLabel: 'Business Not Supported Pop Up' };

type L2SubmissionModalProps = {
  record: ActivationData;
  outcome: L2Outcome | null;
  onClose: () => void;
};

/** Says what comes of a merchant's papers, and ends the form. */
export function L2SubmissionModal({ record, outcome, onClose }: L2SubmissionModalProps) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { trackModalClicked, trackModalClosed } = useModalEvents(AppScreenNames.ACTIVATION_FORM, {
    tab: 'Document Upload',
  });
  // Without a record or an activation the fields are undefined, and rendering goes on.
  const { milestone, dedupe, activationStatusChangeLogs } = record?.activation ?? {};
  const dedupeStatus = getDedupeStatus(dedupe);
  // Reads the change log and not the current status, so an instant activation still counts after
  // the status has moved on. Comparing with true turns a missing log into false.
  const paymentsEnabled = activationStatusChangeLogs?.includes('INSTANTLY_ACTIVATED') === true;

  const goHome = () => {
    onClose();
    popToTop();
  };

  const handleCloseDocumentsSubmittedModal = () => {
    // Matters only with payments enabled: 'passed' then gives kycLimitRemoved and other statuses
    // kycUnderReviewPaused. Without payments the label is kycUnderReview either way.
    const withPayments = dedupeStatus === 'passed' ? 'kycLimitRemoved' : 'kycUnderReviewPaused';
    const label = t(`documentUpload.${paymentsEnabled ? withPayments : 'kycUnderReview'}`);
    trackModalClosed({ popUpLabel: `${label} Pop Up` });
    goHome();
  };

  return (
    <>
      <BusinessNotSupportedModal
        visible={outcome === 'businessNotSupported'}
        milestone={milestone}
        handleContactSupport={() => {
          trackModalClicked({ ...UNSUPPORTED, ctaLabel: 'Contact Support' });
          onClose();
          goBack();
        }}
        onClose={() => {
          trackModalClosed(UNSUPPORTED);
          goHome();
        }}
      />
      <DocumentsSubmittedModal
        visible={outcome === 'documentsSubmitted'}
        dedupeStatus={dedupeStatus}
        paymentsEnabled={paymentsEnabled}
        onClose={handleCloseDocumentsSubmittedModal}
      />
    </>
  );
}
