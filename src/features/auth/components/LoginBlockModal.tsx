/*
 * Shows a dialog with the reason why a login was refused, and one button to dismiss it. The caller
 * holds the state and passes both the reason and the visibility.
 */
import type { LoginRefusal } from '#/features/auth/session/canUserLogin';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Modal } from '#/shared/components/sheets/Modal';

type LoginBlockModalProps = {
  visible: boolean;
  onDismiss: () => void;
  /**
   * Becomes part of the translation key, so a new kind of refusal needs its own text under
   * loginBlockModal. Without a reason the text stays empty.
   */
  description?: LoginRefusal;
};

/** Tells a user who proved who they are why the app still keeps them out. */
export function LoginBlockModal({ visible, onDismiss, description }: LoginBlockModalProps) {
  const { t } = useTranslation();
  return (
    <Modal visible={visible}>
      <Modal.Header>
        <Modal.Title>{t('loginBlockModal.heading')}</Modal.Title>
      </Modal.Header>
      <Modal.Content>
        <Modal.Text>{description && t(`loginBlockModal.${description}`)}</Modal.Text>
      </Modal.Content>
      <Modal.Footer>
        <Button size="large" block onClick={onDismiss}>
          {t('loginBlockModal.buttonText')}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}
