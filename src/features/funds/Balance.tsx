/*
 * Shows the current and the reserve balance in one card and opens the modal that adds money. The
 * useAddFunds hook supplies the current balance, the currency, the API key and the modal's state,
 * while a query here fetches the reserve. The footer offers the button only when the remote switch
 * is on and a key was found, and shows a hint otherwise. The modal's callbacks lead back into the
 * same hook, which closes the modal and sees to the payment.
 */
import { useQuery } from '@apollo/client/react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { FeatureGate } from '#/core/gates/FeatureGate';
import { useUserRole } from '#/core/gates/useUserRole';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { ItemContainer } from '#/shared/settingsCards/ItemContainer';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { testId } from '#/shared/theme/testIds';
import { AddFundsModal } from './AddFundsModal';
import { BalanceSection } from './BalanceSection';
import { DashboardHint } from './DashboardHint';
import { MERCHANT_BANKING_ACCOUNT_BALANCE_QUERY } from './documents';
import { useAddFunds } from './useAddFunds';

/**
 * Used for the hook's events as well as the button's, so both are counted under one screen.
 */
const SCREEN = AppScreenNames.PAYMENTS_AND_REFUNDS;

/** The settings card with the merchant's current and reserve balance. */
export function Balance({ settlementBalanceVisible }: { settlementBalanceVisible: boolean }) {
  const { t } = useTranslation();
  const { merchantActivationStatus } = useUserRole();
  const funds = useAddFunds({ settlementBalanceVisible, screenName: SCREEN });
  const { data, loading } = useQuery(MERCHANT_BANKING_ACCOUNT_BALANCE_QUERY, {
    variables: { type: 'RESERVE_PRIMARY' },
  });
  // Most merchants need no reserve, and the answer then holds none.
  const noReserve = { value: 0, currency: { code: funds.currency } };
  // Stays undefined until there is an answer, so an unknown reserve isn't passed on as zero. With
  // an answer the first entry counts, and an empty list gives a value of 0 in the currency from
  // the hook.
  const reserve = data && (data.merchantBankingAccountsBalance.balances[0]?.amount ?? noReserve);
  const isAddingSwitchedOn = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_ADD_FUNDS);

  // One press sends two events: the hook reports the modal as viewed, and this reports the button
  // as clicked.
  const handleAddFunds = () => {
    funds.handleAddFunds();
    AnalyticsTracker.track({
      objectName: 'Add Funds Button',
      actionName: 'Clicked',
      screen: SCREEN,
      properties: { version: 'v2', activationStatus: merchantActivationStatus },
    });
  };

  // Has to stand below the hooks, which React needs to run in the same order on each render. An
  // error hides the card only if it comes from the settlement query; when the reserve query fails,
  // the card stays and that section gets no balance.
  if (!settlementBalanceVisible || funds.settlementBalanceError) return null;
  return (
    <>
      <SettingsItemCard isLoading={funds.isFundsLoading || loading}>
        <SettingsItemCard.Title>{t('settingsV2.balanceCardTitle')}</SettingsItemCard.Title>
        <SettingsItemCard.Content>
          <View gap={1}>
            <ItemContainer>
              <BalanceSection
                balance={funds.currentAccountBalance}
                title={t('settingsV2.balanceTitle')}
                description={t('settingsV2.currentBalanceToolTipContent')}
                testID={testId('current-balance-tooltip')}
              />
            </ItemContainer>
            <ItemContainer>
              <BalanceSection
                balance={reserve}
                title={t('settingsV2.reserveBalanceTitle')}
                description={t('settingsV2.reserveBalanceToolTipContent')}
                testID={testId('reserve-current-balance-tooltip')}
              />
            </ItemContainer>
          </View>
        </SettingsItemCard.Content>
        <SettingsItemCard.Footer>
          {isAddingSwitchedOn && funds.updatedApiKey ? (
            <FeatureGate feature="addFunds">
              <Button
                variant="secondary"
                size="large"
                onClick={handleAddFunds}
                testID={testId('add-funds-button')}
              >
                {t('settingsV2.addFundsCta')}
              </Button>
            </FeatureGate>
          ) : (
            <DashboardHint />
          )}
        </SettingsItemCard.Footer>
      </SettingsItemCard>
      {funds.addFundsModalVisible && (
        <AddFundsModal
          apiKey={funds.updatedApiKey}
          currency={funds.currency}
          onClose={funds.handleCloseAddFundsModal}
          onSuccessCheckout={funds.onAddFundsSuccess}
          onFailureCheckout={funds.onAddFundsFailure}
        />
      )}
    </>
  );
}
