/*
 * Renders the dialog that closes the clarification flow. Its parent decides when it is visible,
 * and the button and the backdrop both end in the same `onClose`.
 */
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useTranslation } from '#/i18n/i18n';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';

type ClarificationSuccessProps = { visible: boolean; onClose: () => void };

/** Tells who has answered how long the reviewer may take. */
export function ClarificationSuccess({ visible, onClose }: ClarificationSuccessProps) {
  const { t } = useTranslation();
  // Chooses between two explanations and changes nothing else. As long as the value is falsy, the
  // ordinary text is shown.
  const isPaused = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_PAUSE_ACTIVATION);
  return (
    <QuestionDialog
      visible={visible}
      picture="mailbox"
      question={t('needsClarification.successModalHeading')}
      explanation={t(
        isPaused
          ? 'needsClarification.onboardingPausedSuccessModalDescription'
          : 'needsClarification.successModalDescription',
      )}
      mainAnswer={{ label: t('needsClarification.successModalButton'), onClick: onClose }}
      onBackdropClick={onClose}
    />
  );
}
