import { setAnalyticsUserContext } from '#/core/analytics/AnalyticsTracker';
import AuthStorage from '#/core/store/AuthStorage';
import { storageKey } from '#/core/store/recentSearchKeys';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import type { SettingsScreen } from '#/features/settings/settingsEvents';
import { useTranslation } from '#/i18n/i18n';
import { restartBeneath } from '#/routes/navigationRef';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { type MerchantChoice, storeMerchant } from './storeMerchant';

/** Tells crash and error reports for whom the user works from now on. */
async function reportMerchant({ merchantId, userRole }: MerchantChoice, screen: SettingsScreen) {
  const [userId, email, phone, source] = await Promise.all([
    AuthStorage.getItem('USER_ID'),
    AuthStorage.getItem('USER_EMAIL'),
    AuthStorage.getItem('USER_PHONE_NUMBER'),
    AuthStorage.getItem('USER_LOGIN_SOURCE'),
  ]);
  await setAnalyticsUserContext({
    userId: userId ?? '',
    merchantId,
    loginSource: (source === 'EMAIL' ? email : phone) || `INVALID_LOGIN_SOURCE_${screen}`,
    userRole: userRole ?? '',
  });
}

/**
 * Turns the app to another of the user's merchants. Whatever shows the merchant follows the
 * stored id by itself; what was open for the former one goes.
 */
export function useMerchantSwitch(screen: SettingsScreen) {
  const { t } = useTranslation();
  const { setTwoFactorAuthRequest } = useAuthContext();
  const showFailure = useFailureSnackbar();
  const { close: closeMessages } = useSnackbar();

  return async function switchMerchant(choice: MerchantChoice) {
    try {
      await storeMerchant(choice);
    } catch {
      showFailure(t('switchMerchant.errorTextFetchFailure'));
      return;
    }
    closeMessages();
    restartBeneath();
    setTwoFactorAuthRequest(undefined);
    // The store reports its own failures, and none of these may stop the switch.
    await Promise.allSettled([
      ...Object.values(storageKey).map((searches) => AuthStorage.removeItem(searches)),
      // Otherwise Home would congratulate the new merchant on a handle that the former one has got.
      AuthStorage.removeItem('PAYMENT_HANDLE_NEW_USER'),
      reportMerchant(choice, screen),
    ]);
  };
}
