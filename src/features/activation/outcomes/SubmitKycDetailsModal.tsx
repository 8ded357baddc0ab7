/*
 * Asks the merchant to complete its KYC details, in one of two versions picked by a remote flag.
 * While activation is paused, closing is a labelled second answer; otherwise it goes through the
 * dialog's own onClose. Both versions end in the same two callbacks, so the caller need not know
 * which one was shown.
 */
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useTranslation } from '#/i18n/i18n';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';

type SubmitKycDetailsModalProps = {
  visible: boolean;
  handleCompleteKyc: () => void;
  onClose: () => void;
};

/** Asks for the second half of the form before the first payment. */
export function SubmitKycDetailsModal(props: SubmitKycDetailsModalProps) {
  const { visible, handleCompleteKyc, onClose } = props;
  const { t } = useTranslation();
  const isPaused = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_PAUSE_ACTIVATION);

  // Hooks have to stay above this early return, because React expects the same hooks in the same
  // order on each render, and the flag may change while the component is mounted.
  if (isPaused) {
    return (
      <QuestionDialog
        visible={visible}
        picture="scannedPage"
        question={t('onboardingPaused.submitKycDetailsModalHeader')}
        explanation={`${t('onboardingPaused.submitKycDetailsModalContent')}\n\n${t('onboardingPaused.submitKycDetailsModalSecondaryContent')}`}
        mainAnswer={{
          label: t('onboardingPaused.submitKycDetailModalPrimaryButtonText'),
          onClick: handleCompleteKyc,
        }}
        otherAnswer={{
          label: t('onboardingPaused.submitKycModalSecondaryButton'),
          onClick: onClose,
        }}
      />
    );
  }
  return (
    <QuestionDialog
      visible={visible}
      picture="scannedPage"
      question={t('activation.submitKycDetailsModalHeader')}
      explanation={t('activation.submitKycDetailsModalContent')}
      mainAnswer={{
        label: t('activation.submitKycDetailModalPrimaryButtonText'),
        onClick: handleCompleteKyc,
      }}
      onClose={onClose}
    />
  );
}
