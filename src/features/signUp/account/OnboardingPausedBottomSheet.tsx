/*
 * Shows a bottom sheet about the pause in onboarding, whose visibility the parent holds.
 * useSheetView is given the sheet's screen while it is visible; the button and the modal's own
 * onClose send a further event before closing, whereas a press on the backdrop closes the sheet
 * without one.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';

type OnboardingPausedBottomSheetProps = { visible: boolean; handleClose: () => void };

/** Tells new merchants that they have to wait, and why signing up is worth it all the same. */
export function OnboardingPausedBottomSheet({
  visible,
  handleClose,
}: OnboardingPausedBottomSheetProps) {
  const { t } = useTranslation();
  const screen = AppBottomSheetNames.ONBOARDING_PAUSED_BOTTOMSHEET;

  useSheetView({ isVisible: visible, screen });

  // Reports expect a second "Viewed" event when the button is pressed instead of the backdrop.
  const handleContinue = () => {
    // One opening followed by a press of the button thus leaves two entries for this sheet, and
    // one followed by a press on the backdrop leaves one. Signup's own view event for the same
    // opening lies between the two.
    AnalyticsTracker.track({ objectName: 'Bottom Sheet', actionName: 'Viewed', screen });
    handleClose();
  };

  return (
    <Modal
      variant="bottomsheet"
      visible={visible}
      onClose={handleContinue}
      onBackdropClick={handleClose}
    >
      <Modal.Content>
        <View gap={1}>
          <Text size="xlarge" weight="bold" color="shade.900" accessibilityRole="header">
            {t('onboardingPaused.headerTitle')}
          </Text>
          <Text size="small" color="shade.970">
            {t('onboardingPaused.headerSubtitle')}
          </Text>
        </View>
      </Modal.Content>
      <Modal.Footer>
        <Button
          size="large"
          block
          onClick={handleContinue}
          testID={testId('onboarding-paused-modal-button')}
        >
          {t('onboardingPaused.buttonTitle')}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}
