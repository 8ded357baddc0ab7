/*
 * Shows a dialog that names the Google address without an account and adds the caller's advice. It
 * keeps no state: the caller decides by visible when it appears and has to take it away again.
 */
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { Modal } from '#/shared/components/sheets/Modal';

type AccountNotFoundModalProps = {
  visible: boolean;
  email: string;
  /** How the person can get an account. */
  advice: string;
  /**
   * Only the button calls this. The Modal itself gets no handler for closing, so the caller must
   * reset visible here.
   */
  onClose: () => void;
};

/** Answers a Google account that nobody has signed up with. */
export function AccountNotFoundModal({
  visible,
  email,
  advice,
  onClose,
}: AccountNotFoundModalProps) {
  const { t } = useTranslation();
  return (
    <Modal visible={visible}>
      <Modal.Header>
        <Modal.Title>{t('login.errorAccountNotFoundHeading')}</Modal.Title>
      </Modal.Header>
      <Modal.Content>
        <Modal.Text>
          {t('login.errorAccountNotFound')} <Text weight="bold">{email}</Text>. {advice}
        </Modal.Text>
      </Modal.Content>
      <Modal.Footer>
        <Button size="large" block onClick={onClose}>
          {t('login.errorAccountNotFoundPositiveText')}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}
