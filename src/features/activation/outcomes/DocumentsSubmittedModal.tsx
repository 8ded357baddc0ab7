/*
 * Picks one of four pairs of header and text from two facts, the payments flag and the dedupe
 * status, and hands them to the under-review dialog, which shows its own texts instead while
 * activation is paused.
 */
import type { DedupeStatus } from '#/features/activation/record/activationRecord';
import { useTranslation } from '#/i18n/i18n';
import { UnderReviewDialog } from './UnderReviewDialog';

type DocumentsSubmittedModalProps = {
  visible: boolean;
  dedupeStatus: DedupeStatus;
  /** Whether the merchant could take payments until now. */
  paymentsEnabled: boolean;
  onClose: () => void;
};

/** Tells what happens to the payments while the merchant's papers are checked. */
export function DocumentsSubmittedModal(props: DocumentsSubmittedModalProps) {
  const { visible, dedupeStatus, paymentsEnabled, onClose } = props;
  const { t } = useTranslation();
  // Both parts end up in the translation keys: true with 'passed' gives
  // L2SubmitModalHeaderWithPaymentsEnabledPassedDedupe. Each of the four combinations needs a
  // header and a content entry.
  const payments = paymentsEnabled ? 'WithPaymentsEnabled' : 'WithoutPaymentsEnabled';
  // Every status but 'passed' is worded as a partial match.
  const dedupe = dedupeStatus === 'passed' ? 'PassedDedupe' : 'PartialDedupe';
  return (
    <UnderReviewDialog
      visible={visible}
      title={t(`activation.L2SubmitModalHeader${payments}${dedupe}`)}
      text={t(`activation.L2SubmitModalContent${payments}${dedupe}`)}
      closeLabel={t('activation.documentsSubmittedModalPrimaryText')}
      onClose={onClose}
    />
  );
}
