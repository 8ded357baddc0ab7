/*
 * Shows the merchant's current balance and, where it is allowed, a button for adding money to it.
 * The balance, the loading state, the modal's visibility and the handlers all come from
 * useAddFunds; this component decides only what to show. Pressing the button goes to that hook,
 * which has the modal shown, and the modal reports the checkout's result back to it. The modal
 * stands outside the loading branch, so a reload of the balance doesn't by itself unmount it.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { toAmount } from '#/core/formats/money';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Section } from '#/shared/components/detailsView/Section';
import { CardShimmer } from '#/shared/components/placeholders/CardShimmer';
import { testId } from '#/shared/theme/testIds';
import { AddFundsModal } from './AddFundsModal';
import { DashboardHint } from './DashboardHint';
import { useAddFunds } from './useAddFunds';

/** The account screen's section about the merchant's balance. */
export function AddFunds({ settlementBalanceVisible }: { settlementBalanceVisible: boolean }) {
  const { t } = useTranslation();
  const funds = useAddFunds({
    settlementBalanceVisible,
    screenName: AppScreenNames.MY_ACCOUNT,
  });
  // The balance may be absent even when loading is over. The check before toAmount then passes the
  // absent value on to Amount instead of reading a value from it.
  const { currentAccountBalance: balance, updatedApiKey } = funds;
  // Kept apart from the remote switch because the two lead to different results: without this
  // permission the button is left out, but no hint takes its place.
  const mayAddFunds = useFeatureGate('addFunds');
  const isAddingSwitchedOn = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_ADD_FUNDS);
  // Needs both the switch and an API key, which the modal takes for its checkout. If either is
  // lacking, the hint about the dashboard is shown. If both are there but the user lacks
  // permission, neither hint nor button appears and only the balance is left.
  const isAddingOffered = isAddingSwitchedOn && updatedApiKey !== '';

  // Comes after the hooks, since React needs them to run in the same order on every render. When
  // the balance can't be loaded, the whole section disappears, its heading included.
  if (!settlementBalanceVisible || funds.settlementBalanceError) return null;
  return (
    <View>
      <Section.Header>{t('account.currentBalance')}</Section.Header>
      {funds.isFundsLoading ? (
        <CardShimmer height={185} style={{ width: '100%', marginBottom: 8 }} />
      ) : (
        <Section.List>
          <Section.ListItem>
            <View gap={0.5}>
              <Amount
                size="xlarge"
                amount={balance && toAmount(Number(balance.value))}
                currency={funds.currency}
              />
              <Text size="xsmall" color="shade.960">
                {t('account.addFundsForSettlementHelpText')}
              </Text>
            </View>
          </Section.ListItem>
          {!isAddingOffered && (
            <Section.ListItem>
              <DashboardHint />
            </Section.ListItem>
          )}
          {isAddingOffered && mayAddFunds && (
            <Section.ListItem>
              <Button
                variant="secondary"
                onClick={funds.handleAddFunds}
                testID={testId('add-funds-button')}
              >
                {t('account.addFunds')}
              </Button>
            </Section.ListItem>
          )}
        </Section.List>
      )}
      {funds.addFundsModalVisible && (
        <AddFundsModal
          apiKey={updatedApiKey}
          currency={funds.currency}
          onClose={funds.handleCloseAddFundsModal}
          onSuccessCheckout={funds.onAddFundsSuccess}
          onFailureCheckout={funds.onAddFundsFailure}
        />
      )}
    </View>
  );
}
