import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteSwitch } from '#/core/remoteConfig/useRemoteSwitch';
import type { DedupeStatus } from '#/features/activation/record/activationRecord';
import { useTranslation } from '#/i18n/i18n';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';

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
  const isPaused = useRemoteSwitch(RemoteConfigKeys.FEATURE_ENABLE_PAUSE_ACTIVATION);

  const payments = paymentsEnabled ? 'WithPaymentsEnabled' : 'WithoutPaymentsEnabled';
  const dedupe = dedupeStatus === 'passed' ? 'PassedDedupe' : 'PartialDedupe';
  const [question, explanation] = isPaused
    ? [
        t('onboardingPaused.L2SubmitModalHeader'),
        `${t('onboardingPaused.L2SubmitModalContent')}\n\n${t('onboardingPaused.L2SubmitModalSecondaryContent')}`,
      ]
    : [
        t(`activation.L2SubmitModalHeader${payments}${dedupe}`),
        t(`activation.L2SubmitModalContent${payments}${dedupe}`),
      ];

  return (
    <QuestionDialog
      visible={visible}
      picture="mailbox"
      question={question}
      explanation={explanation}
      mainAnswer={{ label: t('activation.documentsSubmittedModalPrimaryText'), onClick: onClose }}
    />
  );
}
