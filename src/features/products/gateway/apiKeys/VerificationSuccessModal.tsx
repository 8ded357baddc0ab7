/*
 * Tells the merchant that the online store has been added, with a picture, a heading, a short text
 * and one button. The parent owns the visibility: nothing here hides the modal, it stays until
 * `onClose` makes the parent set `visible` to false.
 */
import { useTranslation } from '#/i18n/i18n';
import { Illustration } from '#/quarl/Illustration';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';

type VerificationSuccessModalProps = { visible: boolean; onClose: () => void };

/**
 * The same `onClose` serves the modal's own closing and the button, so the parent can't tell which
 * of them was used.
 */
export function VerificationSuccessModal({ visible, onClose }: VerificationSuccessModalProps) {
  const { t } = useTranslation();
  return (
    <Modal visible={visible} onClose={onClose}>
      <Modal.Header>
        <View alignItems="center" padding={[3, 0, 0]}>
          <Illustration name="storeAdded" />
        </View>
      </Modal.Header>
      <Modal.Content>
        <View gap={1}>
          <Text
            size="xlarge"
            weight="bold"
            accessibilityRole="header"
            testID={testId('online-store-added-heading')}
          >
            {t('paymentGateway.storeAddedModalHeading')}
          </Text>
          <Text color="shade.960">{t('paymentGateway.storeAddedModalContent')}</Text>
        </View>
      </Modal.Content>
      <Modal.Footer>
        <Button
          size="large"
          block
          onClick={onClose}
          testID={testId('verification-success-got-it-button')}
        >
          {t('paymentGateway.storeAddedPrimaryButtonText')}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}
