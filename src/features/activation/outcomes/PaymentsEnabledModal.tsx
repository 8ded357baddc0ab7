/*
 * Renders the dialog for a merchant whose payments have begun, with two ways on: accepting
 * payments or completing the KYC. It keeps no state and passes both clicks to the caller.
 */
import { useTranslation } from '#/i18n/i18n';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';

/**
 * There is no onClose, unlike in the sibling dialogs, so each of the two handlers has to make
 * visible false itself.
 */
type PaymentsEnabledModalProps = {
  visible: boolean;
  handleAcceptPayments: () => void;
  handleCompleteKyc: () => void;
};

/** Tells that customers can pay by now, up to a limit. */
export function PaymentsEnabledModal(props: PaymentsEnabledModalProps) {
  const { visible, handleAcceptPayments, handleCompleteKyc } = props;
  const { t } = useTranslation();
  return (
    <QuestionDialog
      visible={visible}
      picture="payments"
      question={t('activation.enablePaymentsModalHeader')}
      explanation={t('activation.enablePaymentsModalContent')}
      mainAnswer={{
        label: t('activation.enablePaymentModalPrimaryButtonText'),
        onClick: handleAcceptPayments,
      }}
      otherAnswer={{
        label: t('activation.enablePaymentModalTertiaryButtonText'),
        onClick: handleCompleteKyc,
      }}
    />
  );
}
