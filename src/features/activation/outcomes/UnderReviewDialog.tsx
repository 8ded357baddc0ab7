/*
 * Gives the under-review messages a common frame with one picture and a single answer, which
 * closes the dialog. While the remote flag says paused, the title and text passed in are replaced,
 * but the close label is kept, so callers pass their regular texts without reading the flag.
 */
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useTranslation } from '#/i18n/i18n';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';

type UnderReviewDialogProps = {
  visible: boolean;
  title: string;
  text: string;
  closeLabel: string;
  onClose: () => void;
};

/** Tells that the merchant is being checked. While no new ones are taken, it says what comes after that. */
export function UnderReviewDialog(props: UnderReviewDialogProps) {
  const { visible, title, text, closeLabel, onClose } = props;
  const { t } = useTranslation();
  const isPaused = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_PAUSE_ACTIVATION);
  // Two translations with an empty line between them, shown only while paused.
  const pausedText = `${t('onboardingPaused.L2SubmitModalContent')}\n\n${t('onboardingPaused.L2SubmitModalSecondaryContent')}`;
  return (
    <QuestionDialog
      visible={visible}
      picture="mailbox"
      question={isPaused ? t('onboardingPaused.L2SubmitModalHeader') : title}
      explanation={isPaused ? pausedText : text}
      mainAnswer={{ label: closeLabel, onClick: onClose }}
    />
  );
}
