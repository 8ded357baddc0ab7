import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';

/** Closes the screens of the change, and returns to the bank account with the result. */
export function useBankAccountSection() {
  const { goBack, returnTo } = useAppNavigation();

  return (bankAccountUpdateVerificationStatus: 'success' | 'under_review') => {
    const hasNewSettings = RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_SETTINGS_V2);
    goBack();
    returnTo(hasNewSettings ? RouteNames.BANK_ACCOUNT_AND_SETTLEMENTS : RouteNames.ACCOUNT, {
      bankAccountUpdateVerificationStatus,
    });
  };
}
