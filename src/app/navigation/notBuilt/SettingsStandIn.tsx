/*
 * Lists the ways on from the settings and keeps the log-out dialog beside them. The rows defined
 * here open their routes with `navigate`, which keeps the settings in the history to come back to.
 * The e-mail row is a component of its own, because it needs two-factor authentication first and
 * brings the sheet for that along. Each row's `value` is the name of its route, except for
 * 'logout', which has none.
 */
import { useState } from 'react';
import { LogoutModal } from '#/features/auth/session/LogoutModal';
import { ActionList, ActionListItem } from '#/quarl/ActionList';
import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { ChevronRightIcon } from '#/quarl/icons/ChevronRight';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/Header';
import { NotBuiltNotice } from '#/shared/components/NotBuiltNotice';
import { SafeAreaView } from '#/shared/components/SafeAreaView';
import { TouchableIcon } from '#/shared/components/TouchableIcon';
import { EmailChangeStandIn } from './EmailChangeStandIn';

/** Holds the settings' place, and signs the user out. */
export function SettingsStandIn() {
  const { goBack, navigate } = useAppNavigation();
  // Only says whether the log-out dialog is open. Pressing "Log out" ends nothing yet; that is
  // left to `LogoutModal`. Dismissing the dialog must set this back to false, or the row couldn't
  // open it a second time.
  const [isLeaving, setIsLeaving] = useState(false);

  return (
    <SafeAreaView color="background.200">
      <Header
        title="Settings"
        left={<TouchableIcon name={ChevronLeft} accessibilityLabel="Back" onClick={goBack} />}
      />
      <View padding={2}>
        <ActionList>
          <ActionListItem
            title="Account"
            value={RouteNames.ACCOUNT}
            onClick={() => navigate(RouteNames.ACCOUNT)}
            trailing={<ChevronRightIcon size="small" />}
          />
          <ActionListItem
            title="Payments and refunds"
            value={RouteNames.PAYMENTS_AND_REFUNDS}
            onClick={() => navigate(RouteNames.PAYMENTS_AND_REFUNDS)}
            trailing={<ChevronRightIcon size="small" />}
          />
          <ActionListItem
            title="Bank account and settlements"
            value={RouteNames.BANK_ACCOUNT_AND_SETTLEMENTS}
            onClick={() => navigate(RouteNames.BANK_ACCOUNT_AND_SETTLEMENTS)}
            trailing={<ChevronRightIcon size="small" />}
          />
          <ActionListItem
            title="Payment gateway"
            value={RouteNames.KESTRANE_ASSIST}
            onClick={() => navigate(RouteNames.KESTRANE_ASSIST)}
            trailing={<ChevronRightIcon size="small" />}
          />
          <EmailChangeStandIn />
          <ActionListItem title="Log out" value="logout" onClick={() => setIsLeaving(true)} />
        </ActionList>
      </View>
      <NotBuiltNotice />
      <LogoutModal visible={isLeaving} onLogoutDismiss={() => setIsLeaving(false)} />
    </SafeAreaView>
  );
}
