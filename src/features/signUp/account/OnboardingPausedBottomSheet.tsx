import { useTranslation } from 'react-i18next';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/Modal';
import { testId } from '#/shared/theme/testIds';

type OnboardingPausedBottomSheetProps = { visible: boolean; handleClose: () => void };

/** Tells new merchants that they have to wait, and why signing up is worth it all the same. */
export function OnboardingPausedBottomSheet({
  visible,
  handleClose,
}: OnboardingPausedBottomSheetProps) {
  const { t } = useTranslation();
  const title = t('onboardingPaused.headerTitle');

  useSheetView({
    isVisible: visible,
    screen: AppBottomSheetNames.ONBOARDING_PAUSED_BOTTOMSHEET,
    title,
  });

  return (
    <Modal
      variant="bottomsheet"
      visible={visible}
      onClose={handleClose}
      onBackdropClick={handleClose}
    >
      <Modal.Content>
        <View gap={1}>
          <Text size="xlarge" weight="bold" color="shade.900" accessibilityRole="header">
            {title}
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
          onClick={handleClose}
          testID={testId('onboarding-paused-modal-button')}
        >
          {t('onboardingPaused.buttonTitle')}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}
