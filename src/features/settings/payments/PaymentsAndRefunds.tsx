/*
 * Puts the payments and refunds page together from its cards and decides which of them appear.
 * Each card is drawn only if the settings rules allow its key, so one that isn't allowed never
 * mounts and its hooks start no query. The order of the lines is the order on the page, which the
 * screen test checks.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { Balance } from '#/features/funds/Balance';
import { GroupPage } from '#/features/settings/groups/GroupPage';
import { useSettingsAllowed } from '#/features/settings/groups/useSettingsAllowed';
import { useTranslation } from '#/i18n/i18n';
import { useAppRoute } from '#/routes/useAppNavigation';
import { CaptureAndRefund } from './CaptureAndRefund';
import { Credits } from './Credits';
import { FailedPaymentRecovery } from './FailedPaymentRecovery';
import { FeeBearer } from './FeeBearer';
import { PaymentLinkReminders } from './PaymentLinkReminders';
import { TransactionLimits } from './TransactionLimits';

/** How the merchant is paid and pays back, as one group of the settings. */
export function PaymentsAndRefunds() {
  const { t } = useTranslation();
  // The page can be opened without params, hence the optional access below; scrollToCard is then
  // undefined.
  const { params } = useAppRoute<'PaymentsAndRefunds'>();
  const { isAllowed } = useSettingsAllowed();
  // This gate doesn't decide whether the balance card appears, which is up to isAllowed; its
  // result is only passed on to the card. As a hook it has to run on every render, so it can't
  // move into the condition.
  const maySeeBalance = useFeatureGate('settings.settlementBalance');

  return (
    <GroupPage
      title={t('settingsV2.paymentsAndRefundsTitle')}
      screen={AppScreenNames.PAYMENTS_AND_REFUNDS}
      testID="payments-and-refunds"
      backTestID="header-back"
      scrollToCard={params?.scrollToCard}
    >
      {isAllowed('balance') && <Balance settlementBalanceVisible={maySeeBalance} />}
      {isAllowed('credits') && <Credits />}
      {isAllowed('feeBearer') && <FeeBearer />}
      {isAllowed('transactionLimits') && <TransactionLimits />}
      {isAllowed('plReminders') && <PaymentLinkReminders />}
      {isAllowed('captureAndRefund') && <CaptureAndRefund />}
      {isAllowed('failedPaymentRecovery') && <FailedPaymentRecovery />}
    </GroupPage>
  );
}
