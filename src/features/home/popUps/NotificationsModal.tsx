/*
 * Offers push notifications in a bottom sheet and stores the answer on the device. Two stored
 * strings decide whether the sheet wants to open, and usePopUp gives it its turn among the other
 * pop-ups. Refusing, closing and tapping the backdrop share one handler; accepting also registers
 * for push messages.
 */
import { useApolloClient } from '@apollo/client/react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { useStorageString } from '#/core/store/storageHooks';
import { registerPushToken } from '#/features/auth/session/pushToken';
import { useTranslation } from '#/i18n/i18n';
import { Illustration } from '#/quarl/Illustration';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { LinkButton } from '#/shared/components/buttons/LinkButton';
import { Modal } from '#/shared/components/sheets/Modal';
import { usePopUp } from '#/shared/components/sheets/usePopUp';
import { testId } from '#/shared/theme/testIds';

const popUpLabel = 'Get live business updates from Kestrane';

/** Offers alerts on this device, until that has been answered once. */
export function NotificationsModal() {
  const { t } = useTranslation();
  const { trackModalClosed, trackModalClicked } = useModalEvents(AppScreenNames.HOME);
  const client = useApolloClient();
  // Despite the key's name, it is written on an answer and not on opening, so a sheet left
  // unanswered can come back on a later visit. Any text that isn't empty counts as an answer.
  const [wasAnswered, setWasAnswered] = useStorageString('PUSH_NOTIFICATION_MODAL_SHOWN');
  const [isNewSignup] = useStorageString('NEW_SIGNUP');
  // Compares with the exact text 'false': if nothing is stored for the signup, the sheet stays
  // away, just as it does for 'true'.
  const isOpen = usePopUp(!wasAnswered && isNewSignup === 'false');

  // There is no separate open flag. Storing the answer makes the condition above false, and that
  // takes the sheet away.
  const handleLater = () => {
    setWasAnswered('1');
    trackModalClosed({ popUpLabel });
  };

  const handleGetUpdates = () => {
    // Not awaited, so the answer is stored and the sheet goes without waiting for the registration
    // to finish.
    registerPushToken(client);
    setWasAnswered('1');
    trackModalClicked({ popUpLabel, ctaLabel: 'Get Updates' });
  };

  return (
    <Modal
      visible={isOpen}
      variant="bottomsheet"
      onClose={handleLater}
      onBackdropClick={handleLater}
      testID={testId('notification-bottom-sheet')}
    >
      <Modal.Content>
        <View flexDirection="row" alignItems="center" gap={2} padding={[0, 0, 1]}>
          <View flex={1} gap={0.5}>
            <Text size="xlarge" weight="bold" accessibilityRole="header">
              {t('notificationModal.title')}
            </Text>
            <Text color="shade.960">{t('notificationModal.description')}</Text>
          </View>
          <Illustration name="notification" />
        </View>
      </Modal.Content>
      <Modal.Footer>
        <View flexDirection="row" alignItems="center" justifyContent="space-between" gap={2}>
          <LinkButton variant="link" onClick={handleLater}>
            {t('notificationModal.later')}
          </LinkButton>
          <Button size="large" onClick={handleGetUpdates}>
            {t('notificationModal.getUpdates')}
          </Button>
        </View>
      </Modal.Footer>
    </Modal>
  );
}
