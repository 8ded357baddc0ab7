/*
 * Puts the question of leaving into a QuestionDialog and passes each answer to its handler;
 * whether it shows is up to the caller.
 */
import { useTranslation } from '#/i18n/i18n';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';

type ExitModalProps = {
  visible: boolean;
  /**
   * Both screens that use this dialog bind the main answer to staying and the other one to
   * leaving.
   */
  handlePrimaryButtonClick: () => void;
  handleSecondaryButtonClick: () => void;
};

/** Asked before the merchant leaves a card payment. */
export function ExitModal(props: ExitModalProps) {
  const { t } = useTranslation();
  return (
    <QuestionDialog
      visible={props.visible}
      question={t('tapOnGlass.paymentCreateExitModalHeading')}
      mainAnswer={{
        label: t('tapOnGlass.paymentCreateExitModalPrimaryButtonText'),
        onClick: props.handlePrimaryButtonClick,
      }}
      otherAnswer={{
        label: t('tapOnGlass.paymentCreateExitModalSecondaryButtonText'),
        onClick: props.handleSecondaryButtonClick,
      }}
    />
  );
}
