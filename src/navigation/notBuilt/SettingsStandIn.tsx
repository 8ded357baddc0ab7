/*
 * Shows a settings page with a notice and buttons to the account and to payments and refunds, next
 * to the row for changing the login e-mail. Logging out takes two steps: the button only raises a
 * flag, and the flag opens the modal that handles the rest.
 */
import { useState } from 'react';
import { LogoutModal } from '#/auth/LogoutModal';
import RouteNames from '#/navigation/names/RouteNames';
import { useAppNavigation } from '#/navigation/useAppNavigation';
import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { Header } from '#/shared/components/Header';
import { SafeAreaView } from '#/shared/components/SafeAreaView';
import { TouchableIcon } from '#/shared/components/TouchableIcon';
import { EmailChangeStandIn } from './EmailChangeStandIn';
import { NotBuiltNotice } from './NotBuiltNotice';

/** Holds the settings' place, and signs the user out. */
export function SettingsStandIn() {
  const { goBack, navigate } = useAppNavigation();
  // Steers the modal's visibility and nothing else. Dismissing has to set it back to false, or a
  // second press on the button would change no state and show nothing.
  const [isLeaving, setIsLeaving] = useState(false);

  return (
    <SafeAreaView color="background.200">
      <Header
        title="Settings"
        left={<TouchableIcon name={ChevronLeft} accessibilityLabel="Back" onClick={goBack} />}
      />
      <NotBuiltNotice />
      <View padding={3} gap={2}>
        <Button block variant="secondary" onClick={() => navigate(RouteNames.ACCOUNT)}>
          Account
        </Button>
        <Button block variant="secondary" onClick={() => navigate(RouteNames.PAYMENTS_AND_REFUNDS)}>
          Payments and refunds
        </Button>
        <EmailChangeStandIn />
        <Button block variant="secondary" onClick={() => setIsLeaving(true)}>
          Log out
        </Button>
      </View>
      <LogoutModal visible={isLeaving} onLogoutDismiss={() => setIsLeaving(false)} />
    </SafeAreaView>
  );
}
