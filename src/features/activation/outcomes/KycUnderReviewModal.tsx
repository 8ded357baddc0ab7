import { useTranslation } from '#/i18n/i18n';
import { UnderReviewDialog } from './UnderReviewDialog';

type KycUnderReviewModalProps = { visible: boolean; handleClose: () => void };

/** Tells that somebody has to look at what the merchant has said. */
export function KycUnderReviewModal({ visible, handleClose }: KycUnderReviewModalProps) {
  const { t } = useTranslation();
  return (
    <UnderReviewDialog
      visible={visible}
      title={t('activation.kycUnderReviewModalHeader')}
      text={t('activation.kycUnderReviewModalContent')}
      closeLabel={t('activation.kycUnderReviewModalPrimaryButtonText')}
      onClose={handleClose}
    />
  );
}
