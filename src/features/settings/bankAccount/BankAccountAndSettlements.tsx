/*
 * Puts the bank account card and the settlement cycle on one page and carries out the wish to
 * change the account. The merchant's details are queried by the id stored on the device and handed
 * to the card, which calls back when a change is asked for. That call goes through the two-factor
 * step before the form opens, and the sheet for setting up the second factor gets its props from
 * the same hook.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { useCountry } from '#/core/country/CountryProvider';
import { Malaysia } from '#/core/country/countries';
import { useStorageString } from '#/core/store/storageHooks';
import { TwoFactorSetupBottomSheet } from '#/features/auth/stepUp/TwoFactorSetupBottomSheet';
import { useTwoFactorAuth } from '#/features/auth/stepUp/useTwoFactorAuth';
import { GroupPage } from '#/features/settings/groups/GroupPage';
import { useSettingsAllowed } from '#/features/settings/groups/useSettingsAllowed';
import { SettlementsCycle } from '#/features/settlements/cycle/SettlementsCycle';
import { MERCHANT_DETAILS_QUERY } from '#/graphql/merchantDocuments';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { SettingsBankAccountDetails } from './SettingsBankAccountDetails';

const { BANK_ACCOUNT_AND_SETTLEMENTS, MY_ACCOUNT, SETTINGS_V2 } = AppScreenNames;

/** Where the merchant's money goes and when, as one group of the settings. */
export function BankAccountAndSettlements() {
  const { t } = useTranslation();
  const { replace } = useAppNavigation();
  const { activeCountry } = useCountry();
  const [merchantId] = useStorageString('MERCHANT_ID');
  // Without a stored id `skipToken` keeps the query from being sent at all. The policy 'all' keeps
  // whatever data came along with an error, so one failed field doesn't cost the others.
  const { data, loading } = useQuery(
    MERCHANT_DETAILS_QUERY,
    merchantId ? { variables: { id: merchantId }, errorPolicy: 'all' as const } : skipToken,
  );
  const { isAllowed } = useSettingsAllowed();
  const { startTwoFactorAuth, twoFactorSetupBottomsheetProps } = useTwoFactorAuth();
  const { trackInitiatedEvent } = useSelfServeEvents(MY_ACCOUNT);

  // Both events are sent before the two-factor step, so an attempt that is given up there is still
  // counted.
  const handleChangeBankAccountPress = () => {
    AnalyticsTracker.track({
      objectName: 'Bank Account Update Edit',
      actionName: 'Clicked',
      screen: MY_ACCOUNT,
    });
    trackInitiatedEvent('Bank Account Updated');
    // The form opens from the callback and so waits for the two-factor step. `replace` puts it in
    // this page's place, so going back from the form doesn't land on the page it began from.
    startTwoFactorAuth('BANK_ACCOUNT_UPDATE_V2', () => replace(RouteNames.BANK_ACCOUNT_UPDATE_V2));
  };

  return (
    <GroupPage
      title={t('settingsV2.bankAccountAndSettlementsHeader')}
      screen={BANK_ACCOUNT_AND_SETTLEMENTS}
      backScreen={SETTINGS_V2}
      testID="bank-account"
      backTestID="bank-header-back"
    >
      {activeCountry !== Malaysia.code && (
        <SettingsBankAccountDetails
          bank={data?.merchantById?.bank}
          isLoading={loading}
          onChange={handleChangeBankAccountPress}
        />
      )}
      {isAllowed('settlement') && <SettlementsCycle />}
      <TwoFactorSetupBottomSheet {...twoFactorSetupBottomsheetProps} />
    </GroupPage>
  );
}
