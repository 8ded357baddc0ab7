/*
 * Shows the paged refunds below a search bar, an overview card and the date and status filters, or
 * an onboarding page until the user has passed it. One `usePagedList` result feeds the rows, the
 * filter bar and the reloads, so a filter acts on the very pages that are drawn. The status sheet
 * only reports its choice; the reload that applies it happens here.
 */
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useStorageBoolean } from '#/core/store/storageHooks';
import { REFUNDS_QUERY } from '#/features/payments/documents';
import { SearchBarAnimated } from '#/features/payments/filters/SearchBarAnimated';
import { TransactionListFilter } from '#/features/payments/filters/TransactionListFilter';
import { TransactionListShimmer } from '#/features/payments/list/TransactionListShimmer';
import { TransactionsErrorState } from '#/features/payments/list/TransactionsErrorState';
import { TransactionsOnboarding } from '#/features/payments/list/TransactionsOnboarding';
import { useDashboardPage } from '#/features/payments/list/useDashboardPage';
import { useOverviewReload } from '#/features/payments/overview/useOverviewReload';
import type { PaymentRefundStatusEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import type { PickedDateRange } from '#/shared/components/dates/DateRangePicker';
import { Divider } from '#/shared/components/rows/Divider';
import { PagedList } from '#/shared/lists/PagedList';
import { useSearchContext } from '#/shared/lists/SearchContext';
import { usePagedList } from '#/shared/lists/usePagedList';
import { testId } from '#/shared/theme/testIds';
import { NoRefundsFound } from './NoRefundsFound';
import { RefundFilterBottomSheet } from './RefundFilterBottomSheet';
import { RefundListItem } from './RefundListItem';
import { RefundsOverview } from './RefundsOverview';
import { trackRefunds } from './trackRefunds';

export function RefundsList() {
  const { t } = useTranslation();
  const { handleSearchVisibility } = useSearchContext();
  const openRefund = useDashboardPage('refunds', AppScreenNames.REFUND_DETAILS);
  // Starts out true, so the onboarding shows until its button sets the flag to false.
  const [isFirstUse, setIsFirstUse] = useStorageBoolean('REFUNDS_ONBOARDING', true);
  const [isFiltering, setIsFiltering] = useState(false);
  // Called ahead of the first-use return, so the refunds already load behind the onboarding. The
  // hooks have to stay above that return in any case, since React needs them in the same order on
  // every render.
  const list = usePagedList('refunds', REFUNDS_QUERY);
  const reloadOverview = useOverviewReload();

  const handleSearch = () => {
    trackRefunds('Searching for Option', 'Clicked', { tab: 'Refunds' });
    handleSearchVisibility('show');
  };

  // Both date handlers only report. `TransactionListFilter` is given `list` itself, so neither of
  // them reloads anything or keeps the dates.
  const handleDateFilterPress = () => {
    trackRefunds('Filter', 'Clicked', { tab: 'Refunds', filterName: 'Date' });
    // One press sends three events under different object names. Dropping one changes what the
    // reports count, though nothing on the screen would show it.
    trackRefunds('Date', 'Clicked');
    trackRefunds('Refunds Date DropDown', 'Clicked', { version: 'v2' });
  };

  const handleDatesPicked = (dateRange: PickedDateRange) => {
    trackRefunds('Filter', 'Applied', {
      tab: 'Refunds',
      filterName: 'Date',
      filterValue: dateRange,
    });
    trackRefunds('Refunds Date DropDown', 'Selected', { version: 'v2', dateRange });
  };

  const handleStatusFilter = () => {
    trackRefunds('Filter', 'Clicked', { tab: 'Refunds', filterName: 'Status' });
    trackRefunds('Status', 'Clicked');
    // Only opens the sheet. The list stays as it is until the user applies a choice.
    setIsFiltering(true);
  };

  // After a clear, `status` arrives as undefined and is still passed on by name, unlike in the
  // bare `reload()` calls. The filter bar reads `list.filters.status` and not the sheet's held
  // choice, so a status that was chosen but never applied doesn't mark the filter as selected.
  const handleFilterApply = ({ status }: { status?: PaymentRefundStatusEnum }) => {
    setIsFiltering(false);
    list.reload({ status });
  };

  const handlePullToRefresh = () => {
    trackRefunds('Listview', 'Refreshed', { tab: 'Refunds' });
    // The joint promise resolves when both the rows and the overview have reloaded and rejects as
    // soon as one of them fails, so whoever awaits the pull waits for both.
    return Promise.all([list.reload(), reloadOverview()]);
  };

  // Shared by the first-use wait and the list's own loading state, so both look the same.
  const placeholder = <TransactionListShimmer transactionComponentType="refunds" />;

  if (isFirstUse) {
    // The onboarding waits for the load to end but doesn't look at the outcome: it comes up with
    // rows, without rows and after an error.
    if (list.isLoading) return placeholder;
    return (
      <>
        <Divider />
        <TransactionsOnboarding
          componentType="refunds"
          onPaymentExploreCTAClick={() => setIsFirstUse(false)}
        />
      </>
    );
  }

  // The sheet sits beside the list and stays mounted while hidden; `isFiltering` only switches its
  // `visible` prop.
  return (
    <>
      <View flex={1} testID={testId('refunds-list')}>
        <PagedList
          list={list}
          getDate={(refund) => refund.createdAt}
          header={
            <>
              <SearchBarAnimated
                placeHolderText={t('transaction.refunds.placeHolderText')}
                onPress={handleSearch}
              />
              <RefundsOverview />
              <TransactionListFilter
                list={list}
                onDateFilterPress={handleDateFilterPress}
                onDatesPicked={handleDatesPicked}
                isStatusFilterSelected={Boolean(list.filters.status)}
                handleStatusFilter={handleStatusFilter}
                screen={AppScreenNames.REFUNDS}
              />
            </>
          }
          renderRow={(refund, position) => (
            <RefundListItem
              refund={refund}
              onClick={() => openRefund(refund.id)}
              testID={testId(`refunds-item-${position}`)}
            />
          )}
          placeholder={placeholder}
          emptyState={<NoRefundsFound />}
          errorState={
            <TransactionsErrorState type="refunds" onRefreshClick={() => list.reload()} />
          }
          onPullToRefresh={handlePullToRefresh}
          testID={testId('payment-section-list')}
        />
      </View>
      <RefundFilterBottomSheet
        visible={isFiltering}
        onClose={() => setIsFiltering(false)}
        onFilterApply={handleFilterApply}
      />
    </>
  );
}
