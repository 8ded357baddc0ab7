import { AppScreenNames } from '#/core/analytics/screenNames';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { Balance } from '#/features/funds/Balance';
import { GroupPage } from '#/features/settings/groups/GroupPage';
import { useSettingsAllowed } from '#/features/settings/groups/useSettingsAllowed';
import { useTranslation } from '#/i18n/i18n';
import { useAppRoute } from '#/routes/useAppNavigation';
import { useScroll } from '#/shared/settingsCards/useScroll';
import { CaptureAndRefund } from './CaptureAndRefund';
import { Credits } from './Credits';
import { FailedPaymentRecovery } from './FailedPaymentRecovery';
import { FeeBearer } from './FeeBearer';
import { PaymentLinkReminders } from './PaymentLinkReminders';
import { TransactionLimits } from './TransactionLimits';

/** How the merchant is paid and pays back, as one group of the settings. */
export function PaymentsAndRefunds() {
  const { t } = useTranslation();
  const { params } = useAppRoute<'PaymentsAndRefunds'>();
  const { isAllowed } = useSettingsAllowed();
  const maySeeBalance = useFeatureGate('settings.settlementBalance');
  const { scrollViewRef, setCardPosition } = useScroll(params?.scrollToCard);

  return (
    <GroupPage
      title={t('settingsV2.paymentsAndRefundsTitle')}
      screen={AppScreenNames.PAYMENTS_AND_REFUNDS}
      testID="payments-and-refunds"
      backTestID="header-back"
      scrollViewRef={scrollViewRef}
    >
      {isAllowed('balance') && <Balance settlementBalanceVisible={maySeeBalance} />}
      {isAllowed('credits') && <Credits setCardPosition={setCardPosition} />}
      {isAllowed('feeBearer') && <FeeBearer setCardPosition={setCardPosition} />}
      {isAllowed('transactionLimits') && <TransactionLimits setCardPosition={setCardPosition} />}
      {isAllowed('plReminders') && <PaymentLinkReminders setCardPosition={setCardPosition} />}
      {isAllowed('captureAndRefund') && <CaptureAndRefund setCardPosition={setCardPosition} />}
      {isAllowed('failedPaymentRecovery') && (
        <FailedPaymentRecovery setCardPosition={setCardPosition} />
      )}
    </GroupPage>
  );
}
