/*
 * Lists failed payments under a search bar, an overview and a method filter, and shows an
 * introduction until the merchant has dismissed it. The list and the overview load separately, so
 * a refresh has to reach both. The filter sheet reports a choice to this component, which reloads
 * the list with it, while the search is opened through the context of the surrounding screen.
 */
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useStorageBoolean } from '#/core/store/storageHooks';
import { FAILED_PAYMENTS_QUERY } from '#/features/payments/documents';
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
import { useDashboardPage } from '#/features/payments/list/useDashboardPage';
import { useOverviewReload } from '#/features/payments/overview/useOverviewReload';
import { PaymentListItem } from '#/features/payments/payments/PaymentListItem';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { Divider } from '#/shared/components/rows/Divider';
import { PagedList } from '#/shared/lists/PagedList';
import { useSearchContext } from '#/shared/lists/SearchContext';
import { usePagedList } from '#/shared/lists/usePagedList';
import { testId } from '#/shared/theme/testIds';
import { FailedPaymentsOverview } from './FailedPaymentsOverview';
import { trackFailedPayments } from './trackFailedPayments';

export function FailedPaymentsList() {
  const { t } = useTranslation();
  const { handleSearchVisibility } = useSearchContext();
  const openPayment = useDashboardPage('payments', AppScreenNames.FAILED_PAYMENTS);
  // Kept in storage, so the introduction stays away on later visits once it is dismissed.
  const [isFirstUse, setIsFirstUse] = useStorageBoolean('FAILED_PAYMENT_ONBOARDING', true);
  const [isFiltering, setIsFiltering] = useState(false);
  // The fixed status is what makes this a list of failures, because the query itself covers all
  // payments.
  const list = usePagedList('payments', FAILED_PAYMENTS_QUERY, { status: ['FAILED'] });
  // All hooks stand above the returns for the first use. Moved below them, they would run in some
  // renders and not in others, which React does not allow.
  const reloadOverview = useOverviewReload();

  // The sheet also holds the statuses chosen for the list of all payments.
  const handleFilterApply = ({ method }: TransactionFilterSelection) => {
    // Of the sheet's selection only the method is used. The sheet closes first, so the merchant
    // watches the list reload instead of waiting behind it.
    setIsFiltering(false);
    trackFailedPayments('Failed Payments Type', 'Selected', { paymentMethod: method });
    list.reload({ method });
  };

  // Shared by the first load before the introduction and by the list itself, so both look alike
  // while waiting.
  const placeholder = <TransactionListShimmer transactionComponentType="failedPayments" />;

  // The list is already loading behind the introduction, so its rows can be there when the
  // merchant goes on. The introduction follows once loading ends, whatever the list holds.
  if (isFirstUse) {
    if (list.isLoading) return placeholder;
    return (
      <>
        <Divider />
        <TransactionsOnboarding
          componentType="failedPayments"
          onPaymentExploreCTAClick={() => setIsFirstUse(false)}
        />
      </>
    );
  }

  // A pull waits for both reloads, or the overview would keep old figures above new rows; the
  // button of the error state retries the list alone. The props named after the status serve the
  // method here: the filter is marked as set only when `method` has a value, and the sheet comes
  // with its statuses hidden.
  return (
    <>
      <View flex={1} testID={testId('failed-payments-list')}>
        <PagedList
          list={list}
          getDate={(payment) => payment.createdAt}
          header={
            <>
              <SearchBarAnimated
                placeHolderText={t('transaction.payments.placeHolderText')}
                onPress={() => handleSearchVisibility('show')}
              />
              <FailedPaymentsOverview />
              <TransactionListFilter
                list={list}
                isStatusFilterSelected={Boolean(list.filters.method)}
                handleStatusFilter={() => setIsFiltering(true)}
                screen={AppScreenNames.FAILED_PAYMENTS}
              />
            </>
          }
          renderRow={(payment, position) => (
            <PaymentListItem
              payment={payment}
              position={position}
              onClick={({ id }) => openPayment(id)}
            />
          )}
          placeholder={placeholder}
          emptyState={<NoPaymentsFound />}
          errorState={
            <TransactionsErrorState type="failedPayments" onRefreshClick={() => list.reload()} />
          }
          onPullToRefresh={() => Promise.all([list.reload(), reloadOverview()])}
          testID={testId('payment-section-list')}
        />
      </View>
      <TransactionFilterBottomSheet
        visible={isFiltering}
        onClose={() => setIsFiltering(false)}
        onFilterApply={handleFilterApply}
        hideStatusFilter
        screen={AppScreenNames.FAILED_PAYMENTS}
      />
    </>
  );
}
