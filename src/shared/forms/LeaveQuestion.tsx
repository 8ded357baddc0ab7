import { useTranslation } from 'react-i18next';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/Modal';
import { testId } from '#/shared/theme/testIds';

type LeaveQuestionProps = { visible: boolean; onStay: () => void; onLeave: () => void };

/** Asked before a form goes with what was typed into it. */
export function LeaveQuestion({ visible, onStay, onLeave }: LeaveQuestionProps) {
  const { t } = useTranslation();
  return (
    <Modal visible={visible}>
      <Modal.Header>
        <Modal.Title>{t('createPaymentLink.goBackModalHeading')}</Modal.Title>
      </Modal.Header>
      <Modal.Content>
        <Modal.Text>{t('createPaymentLink.goBackModalSubHeading')}</Modal.Text>
      </Modal.Content>
      <Modal.Footer>
        <View gap={1}>
          <Button size="large" block onClick={onStay} testID={testId('pl-create-stay-button')}>
            {t('createPaymentLink.goBackModalStay')}
          </Button>
          <Button
            variant="tertiary"
            size="large"
            block
            onClick={onLeave}
            testID={testId('pl-create-leave-button')}
          >
            {t('createPaymentLink.goBackModalLeave')}
          </Button>
        </View>
      </Modal.Footer>
    </Modal>
  );
}
