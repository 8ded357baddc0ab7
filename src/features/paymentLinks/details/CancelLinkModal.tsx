/*
 * Asks whether a payment link should really be cancelled, and hands the answer to the caller. It
 * has no state and cancels nothing by itself.
 */
import { useTranslation } from '#/i18n/i18n';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';
import { testId } from '#/shared/theme/testIds';

/**
 * The caller owns `visible` and has to set it to false in both callbacks, since nothing here hides
 * the dialog after an answer.
 */
interface CancelLinkModalProps {
  visible: boolean;
  onConfirm: () => void;
  onDismiss: () => void;
}

export function CancelLinkModal({ visible, onConfirm, onDismiss }: CancelLinkModalProps) {
  const { t } = useTranslation();
  return (
    <QuestionDialog
      visible={visible}
      question={t('paymentLinkDetailsView.cancelLinkModalHeader')}
      explanation={t('paymentLinkDetailsView.cancelLinkModalContent')}
      mainAnswer={{
        label: t('paymentLinkDetailsView.cancelLinkModalPrimaryButtonText'),
        onClick: onConfirm,
        testID: testId('pl-details-cancel-modal-primary-btn'),
      }}
      otherAnswer={{
        label: t('paymentLinkDetailsView.cancelLinkModalTertiaryButtonText'),
        onClick: onDismiss,
        testID: testId('pl-details-cancel-modal-tertiary-btn'),
      }}
    />
  );
}
