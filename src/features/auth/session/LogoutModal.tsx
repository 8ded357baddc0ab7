/*
 * Asks for confirmation and then signs the user out. The parent owns the visibility, while the
 * progress lives in the shared userAuthenticating flag of AuthContext. Confirming raises the flag
 * and starts the logout; cancelling only tells the parent. As long as the flag is up, both buttons
 * are disabled, the back press has no handler and the confirm button shows another text.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';
import { useAuthContext } from './AuthContext';
import { LogoutImage } from './LogoutImage';
import { useLogout } from './useLogout';

const track = createTracker(AppScreenNames.SETTINGS);

type LogoutModalProps = { visible: boolean; onLogoutDismiss: () => void };

export function LogoutModal({ visible, onLogoutDismiss }: LogoutModalProps) {
  const { t } = useTranslation();
  const { userAuthenticated, userAuthenticating, setUserAuthenticating } = useAuthContext();
  const logout = useLogout();

  function handleConfirm() {
    track('Confirm Logout Button', 'Clicked');
    // Raised before the logout starts, so that a second press can't start another one. It isn't
    // lowered here, so that has to happen elsewhere when the logout ends.
    setUserAuthenticating(true);
    logout();
  }

  function handleCancel() {
    track('Cancel Logout Button', 'Clicked');
    onLogoutDismiss();
  }

  // The second flag keeps the dialog open if userAuthenticated falls while the sign-out is still
  // running. Once both are false it closes, even if the parent still passes visible as true.
  return (
    <Modal
      visible={visible && (userAuthenticated || userAuthenticating)}
      onBackPress={userAuthenticating ? undefined : handleCancel}
    >
      <Modal.Header>
        <View alignItems="center">
          <LogoutImage />
        </View>
      </Modal.Header>
      <Modal.Content>
        <View gap={1}>
          <Text size="xlarge" weight="bold" align="center" accessibilityRole="header">
            {t('logout.logoutModalHeading')}
          </Text>
          <Text align="center">{t('logout.logoutModalSubHeading')}</Text>
        </View>
      </Modal.Content>
      <Modal.Footer>
        <View gap={1}>
          <Button
            size="large"
            block
            disabled={userAuthenticating}
            onClick={handleConfirm}
            testID={testId('handle-logout-button')}
          >
            {userAuthenticating
              ? t('logout.logoutModalDisabledContinueText')
              : t('logout.logoutModalContinueText')}
          </Button>
          <Button
            variant="tertiary"
            size="large"
            block
            disabled={userAuthenticating}
            onClick={handleCancel}
            testID={testId('logout-dismiss-button')}
          >
            {t('logout.logoutModalCancelText')}
          </Button>
        </View>
      </Modal.Footer>
    </Modal>
  );
}
