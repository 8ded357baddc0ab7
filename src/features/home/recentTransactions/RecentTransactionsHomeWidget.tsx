/*
 * Shows up to five of the latest payments on Home, with a button to the full list when there are
 * at least five. usePagedList supplies the rows and a reload, which serves both the retry notice
 * and the details screen. drawRows picks between failure, placeholders, the empty state and rows.
 * A full list is first drawn in part at its final height, and completed once useIsDrawn says so.
 * Each tap navigates and reports analytics events.
 */
import { type ReactNode, useEffect } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { RECENT_TRANSACTION_HOME_WIDGET_LOAD } from '#/core/analytics/performanceTraceNames';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { toAmount } from '#/core/formats/money';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import { useAppShortcut } from '#/features/shortcuts/useAppShortcut';
import { PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { useTranslation } from '#/i18n/i18n';
import { AppPerformanceTrackModule } from '#/platform/reports/performanceTraces';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { RetryNotice } from '#/shared/components/placeholders/RetryNotice';
import { ListItemShimmer } from '#/shared/components/rows/ListItemShimmer';
import { useIsDrawn } from '#/shared/components/useIsDrawn';
import { HomeCard } from '#/shared/homeWidgets/HomeCard';
import type { HomeWidgetProps } from '#/shared/homeWidgets/HomeWidgetProps';
import { usePagedList } from '#/shared/lists/usePagedList';
import { testId } from '#/shared/theme/testIds';
import { EmptyRecentTransactions } from './EmptyRecentTransactions';
import { PaymentlistItem, type RecentPayment } from './PaymentlistItem';

const MAX_RECENT_TRANSACTIONS_SHOWN = 5;
/** The others are out of sight on most phones, and follow right after. */
const DRAWN_FIRST = 2;
/** In px: all rows and the button below them, in text of the usual size. */
const FULL_HEIGHT = 379;

function track(objectName: string, actionName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({ objectName, actionName, screen: AppScreenNames.HOME, properties });
}

/** The latest payments, and the way to all of them. */
export function RecentTransactionsHomeWidget({ widgetPosition }: HomeWidgetProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.HOME);
  // With showsKnownRows, rows may be there while a request is still running, so the code below
  // tests rows before isLoading.
  const { rows, isLoading, reload } = usePagedList('payments', PAYMENTS_QUERY, undefined, {
    showsKnownRows: true,
  });
  // A failed load counts as answered as well, so the trace below stops in that case too.
  const isAnswered = Boolean(rows) || !isLoading;
  // Five rows are enough to offer the button, even if there are no more payments behind them.
  const isFull = (rows?.length ?? 0) >= MAX_RECENT_TRANSACTIONS_SHOWN;
  // Only a full list is cut. Three rows are drawn at once, since FULL_HEIGHT would leave a gap
  // below them.
  const isCut = !useIsDrawn() && isFull;

  useEffect(() => track('Recent Transactions', 'Displayed', { widgetPosition }), [widgetPosition]);

  useAppShortcut('recentTransactions');

  useEffect(() => {
    if (isAnswered) AppPerformanceTrackModule?.stopTrace(RECENT_TRANSACTION_HOME_WIDGET_LOAD);
  }, [isAnswered]);

  const openPayment = (payment: RecentPayment) => {
    const { id, status, amount, createdAt } = payment;
    addSuccessPoints(SuccessPoints.DETAILS_VIEW_OPENED);
    // The details screen gets a way to reload this list, for a payment that changes there.
    navigate(RouteNames.PAYMENT_DETAILS, { paymentId: id, refetchPaymentsList: () => reload() });
    // Reports the amount as charged, while the row shows the converted one where there is one.
    track('Item', 'Clicked', {
      tab: 'Payments',
      itemId: id,
      itemStatus: status,
      itemAmount: toAmount(amount.charged.value),
      itemDate: createdAt,
    });
    track('Recent Transactions', 'Clicked', {
      transactionClickedType: 'RecentTransaction',
      widgetPosition,
    });
    track('Transaction', 'Clicked', { itemStatus: status });
    trackInitiatedEvent('Payment Details Fetched');
  };

  const openAll = () => {
    track('View All Payments', 'Clicked');
    track('Recent Transactions', 'Clicked', { transactionClickedType: 'ViewAll', widgetPosition });
    navigate(RouteNames.TRANSACTIONS);
  };

  const drawRows = (): ReactNode => {
    // Has to come before the check for missing rows alone, or a failed load would show
    // placeholders for good.
    if (!rows && !isLoading) {
      return (
        <View padding={[2, 0, 1]}>
          <RetryNotice message={t('payments.paymentsFetchError')} onRetry={() => reload()} />
        </View>
      );
    }
    // As many placeholders as rows in a full list, so the card changes little in height when five
    // payments arrive.
    if (!rows) {
      return Array.from({ length: MAX_RECENT_TRANSACTIONS_SHOWN }, (_, index) => (
        <ListItemShimmer key={index} marginHorizontal={0} />
      ));
    }
    if (rows.length === 0) return <EmptyRecentTransactions />;
    // With three payments, the one at index 2 is marked as last. With five or more, none is,
    // because the button follows the rows.
    return rows
      .slice(0, isCut ? DRAWN_FIRST : MAX_RECENT_TRANSACTIONS_SHOWN)
      .map((payment, index) => (
        <PaymentlistItem
          key={payment.id}
          payment={payment}
          index={index}
          isLast={index === rows.length - 1 && !isFull}
          onClick={() => openPayment(payment)}
        />
      ));
  };

  return (
    <HomeCard title={t('recentTransactions.heading')}>
      <View style={isCut && { minHeight: FULL_HEIGHT }}>
        {drawRows()}
        {isFull && !isCut && (
          <Button block variant="tertiary" onClick={openAll} testID={testId('view-all-button')}>
            {t('recentTransactions.viewAllPaymentsCTALabel')}
          </Button>
        )}
      </View>
    </HomeCard>
  );
}
