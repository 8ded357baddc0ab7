/*
 * Shows the payments tab's list under a header with search, the optional overview card and the
 * filters. `usePagedList` owns the rows and the applied filters, and the handlers here report an
 * action and then change the list or navigate. The status and method sheet keeps its own selection
 * until it is applied, which is when `reload` gets it. Dates take another path:
 * `TransactionListFilter` is handed the list itself. Until the merchant leaves the onboarding,
 * that is drawn instead of all this.
 */
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { toAmount } from '#/core/formats/money';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useStorageBoolean } from '#/core/store/storageHooks';
import { SearchBarAnimated } from '#/features/payments/filters/SearchBarAnimated';
import {
  TransactionFilterBottomSheet,
  type TransactionFilterSelection,
} from '#/features/payments/filters/TransactionFilterBottomSheet';
import { TransactionListFilter } from '#/features/payments/filters/TransactionListFilter';
import { NoPaymentsFound } from '#/features/payments/list/NoPaymentsFound';
import { TransactionListShimmer } from '#/features/payments/list/TransactionListShimmer';
import { TransactionsErrorState } from '#/features/payments/list/TransactionsErrorState';
import { TransactionsOnboarding } from '#/features/payments/list/TransactionsOnboarding';
import { PaymentsOverview } from '#/features/payments/overview/PaymentsOverview';
import { useOverviewReload } from '#/features/payments/overview/useOverviewReload';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import { PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import type { PickedDateRange } from '#/shared/components/dates/DateRangePicker';
import { PagedList, SPACE_BELOW } from '#/shared/lists/PagedList';
import { useSearchContext } from '#/shared/lists/SearchContext';
import { usePagedList } from '#/shared/lists/usePagedList';
import { testId } from '#/shared/theme/testIds';
import { type ListedPayment, PaymentListItem } from './PaymentListItem';

interface PaymentsListProps {
  /** The screen around the list. */
  screen: AppScreenName;
}

/**
 * Events about the list carry this name, while those about the surrounding page carry the `screen`
 * prop. Several actions send both kinds.
 */
const LISTING = AppScreenNames.PAYMENTS_LISTING;

function track(
  objectName: string,
  actionName: string,
  screen: AppScreenName,
  properties?: Record<string, unknown>,
) {
  AnalyticsTracker.track({ objectName, actionName, screen, properties });
}

export function PaymentsList({ screen }: PaymentsListProps) {
  const { t } = useTranslation();
  const { handleSearchVisibility } = useSearchContext();
  const { navigate } = useAppNavigation();
  const { trackInitiatedEvent } = useSelfServeEvents(LISTING);
  // The value can arrive after the list is drawn; the card then joins the header above rows that
  // are already there.
  const hasOverview = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_TXN_OVERVIEW);
  // Kept in storage and true by default, so the onboarding returns on later visits until it has
  // been dismissed once.
  const [isFirstUse, setIsFirstUse] = useStorageBoolean('PAYMENT_LIST_ONBOARDING', true);
  const [isFiltering, setIsFiltering] = useState(false);
  // No period is given, so the list isn't bound to a day and starts without a date filter.
  const list = usePagedList('payments', PAYMENTS_QUERY);
  const reloadOverview = useOverviewReload();
  const { reload } = list;
  // These are the applied filters, not what is ticked in an open sheet, so the filter button is
  // marked only for what the list really shows.
  const { status, method } = list.filters;

  const openPayment = (payment: ListedPayment) => {
    addSuccessPoints(SuccessPoints.DETAILS_VIEW_OPENED);
    navigate(RouteNames.PAYMENT_DETAILS, {
      paymentId: payment.id,
      // Wrapped so that nothing the details screen passes is taken for filters; the reload keeps
      // those in effect.
      refetchPaymentsList: () => reload(),
    });
    track('Item', 'Clicked', LISTING, {
      tab: 'Payments',
      itemId: payment.id,
      itemStatus: payment.status,
      itemAmount: toAmount(payment.amount.charged.value),
      itemDate: payment.createdAt,
    });
    // The same press is reported a second time under the surrounding screen, with the status
    // alone.
    track('Transaction', 'Clicked', screen, { itemStatus: payment.status });
    trackInitiatedEvent('Payment Details Fetched');
  };

  const handleDateFilterPress = () => {
    track('Filter', 'Clicked', LISTING, { tab: 'Payments', filterName: 'Date' });
    track('Date', 'Clicked', screen);
    track('Date Dropdown', 'Clicked', LISTING, { version: 'v2' });
  };

  // Only reports the choice. Reloading here as well would ask for the list a second time, as
  // `TransactionListFilter` has the list to apply the dates to.
  const handleDatesPicked = (filterValue: PickedDateRange) => {
    track('Filter', 'Applied', LISTING, { tab: 'Payments', filterName: 'Date', filterValue });
    trackInitiatedEvent('Payment Details Filtered');
  };

  const handleStatusFilter = () => {
    track('Filter', 'Clicked', LISTING, { tab: 'Payments', filterName: 'Status' });
    track('Status', 'Clicked', screen);
    track('Payments Filter', 'Clicked', LISTING, { version: 'v2' });
    setIsFiltering(true);
  };

  const handleFilterApply = (selection: TransactionFilterSelection) => {
    // Closes the sheet at once, without waiting for the reload.
    setIsFiltering(false);
    track('Payments Filter', 'Selected', LISTING, {
      version: 'v2',
      paymentMethod: selection.method ?? '',
    });
    // Both keys are passed even when undefined, so that a cleared filter replaces the old one.
    // Dates aren't mentioned and so stay: after Clear and Apply with 1 to 12 March picked, the
    // next request holds just those dates, from offset 0.
    reload({ status: selection.status, method: selection.method });
  };

  const handlePullToRefresh = () => {
    track('Listview', 'Refreshed', LISTING, { tab: 'Payments' });
    // The promise settles as pending work does: it resolves once the list and the overviews are
    // both done, and rejects as soon as either does.
    return Promise.all([reload(), reloadOverview()]);
  };

  // This return has to stay below the hooks, which must run in the same order on each render, also
  // on the one after the onboarding is dismissed.
  if (isFirstUse) {
    return (
      <TransactionsOnboarding
        componentType="payments"
        onPaymentExploreCTAClick={() => setIsFirstUse(false)}
      />
    );
  }

  // The filter sheet is a sibling of the list, not part of its header, so scrolling or redrawing
  // rows doesn't unmount it.
  return (
    <>
      <View flex={1} testID={testId('payments-list')}>
        <PagedList
          list={list}
          getDate={(payment) => payment.createdAt}
          header={
            <>
              <SearchBarAnimated
                placeHolderText={t('transaction.payments.placeHolderText')}
                onPress={() => handleSearchVisibility('show', 'payments')}
              />
              {hasOverview && <PaymentsOverview />}
              <TransactionListFilter
                list={list}
                onDateFilterPress={handleDateFilterPress}
                onDatesPicked={handleDatesPicked}
                isStatusFilterSelected={Boolean(status || method)}
                handleStatusFilter={handleStatusFilter}
                screen={screen}
              />
            </>
          }
          renderRow={(payment, position) => (
            <PaymentListItem payment={payment} position={position} onClick={openPayment} />
          )}
          placeholder={
            <TransactionListShimmer transactionComponentType="payments" hasOverview={hasOverview} />
          }
          emptyState={<NoPaymentsFound />}
          errorState={<TransactionsErrorState type="payments" onRefreshClick={() => reload()} />}
          onPullToRefresh={handlePullToRefresh}
          spaceBelow={SPACE_BELOW.helpButton}
          testID={testId('payment-section-list')}
        />
      </View>
      <TransactionFilterBottomSheet
        visible={isFiltering}
        onClose={() => setIsFiltering(false)}
        onFilterApply={handleFilterApply}
        screen={LISTING}
      />
    </>
  );
}
