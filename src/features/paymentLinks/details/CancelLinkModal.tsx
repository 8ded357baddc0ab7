import { useTranslation } from 'react-i18next';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/Modal';
import { testId } from '#/shared/theme/testIds';

interface CancelLinkModalProps {
  visible: boolean;
  onConfirm: () => void;
  onDismiss: () => void;
}

export function CancelLinkModal({ visible, onConfirm, onDismiss }: CancelLinkModalProps) {
  const { t } = useTranslation();
  return (
    <Modal visible={visible}>
      <Modal.Header>
        <Modal.Title>{t('paymentLinkDetailsView.cancelLinkModalHeader')}</Modal.Title>
      </Modal.Header>
      <Modal.Content>
        <Modal.Text>{t('paymentLinkDetailsView.cancelLinkModalContent')}</Modal.Text>
      </Modal.Content>
      <Modal.Footer>
        <View gap={1}>
          <Button
            size="large"
            block
            onClick={onConfirm}
            testID={testId('pl-details-cancel-modal-primary-btn')}
          >
            {t('paymentLinkDetailsView.cancelLinkModalPrimaryButtonText')}
          </Button>
          <Button
            variant="tertiary"
            size="large"
            block
            onClick={onDismiss}
            testID={testId('pl-details-cancel-modal-tertiary-btn')}
          >
            {t('paymentLinkDetailsView.cancelLinkModalTertiaryButtonText')}
          </Button>
        </View>
      </Modal.Footer>
    </Modal>
  );
}
