/*
 * Renders a dialog that refuses the merchant and offers contact with support as its main answer.
 * It holds no state: the caller decides when it shows, and both ways out only run the caller's
 * callbacks, so hiding it is the caller's job.
 */
import type { MerchantActivationMilestoneEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';

type BusinessNotSupportedModalProps = {
  visible: boolean;
  /**
   * Chooses the explanation: 'L2_COMPLETED' gets the post-L2 text, while null, a missing value and
   * other milestones get the post-L1 text.
   */
  milestone?: MerchantActivationMilestoneEnum | null;
  handleContactSupport: () => void;
  onClose: () => void;
};

/** Turns a merchant away whom the company may not serve. */
export function BusinessNotSupportedModal(props: BusinessNotSupportedModalProps) {
  const { visible, milestone, handleContactSupport, onClose } = props;
  const { t } = useTranslation();
  return (
    <QuestionDialog
      visible={visible}
      picture="scannedPage"
      question={t('activation.businessNotSupportedModalHeader')}
      explanation={t(
        milestone === 'L2_COMPLETED'
          ? 'activation.businessNotSupportedPostL2ModalContent'
          : 'activation.businessNotSupportedPostL1ModalContent',
      )}
      mainAnswer={{
        label: t('activation.businessNotSupportedModalPrimaryButtonText'),
        onClick: handleContactSupport,
      }}
      onClose={onClose}
    />
  );
}
