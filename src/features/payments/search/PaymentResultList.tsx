import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { getPaymentsDisplayTimeFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import type { ListedPayment } from '#/features/payments/payments/PaymentListItem';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import type { ResultOf } from '#/graphql/graphql';
import type { PAYMENT_BY_ID_QUERY } from '#/graphql/paymentDocuments';
import { Refund } from '#/quarl/icons/Refund';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Divider } from '#/shared/components/Divider';
import { Error as ErrorView } from '#/shared/components/Error';
import { ListItem } from '#/shared/components/ListItem';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import { type ListPages, PagedList } from '#/shared/lists/PagedList';
import { SearchEmpty } from '#/shared/lists/SearchEmpty';
import { SectionListShimmer } from '#/shared/lists/SectionListShimmer';
import { testId } from '#/shared/theme/testIds';

export interface SearchResultProps {
  search: SearchRequest;
  /** The screen around the search. */
  screen: AppScreenName;
}

type FoundPayment =
  ListedPayment | NonNullable<ResultOf<typeof PAYMENT_BY_ID_QUERY>['paymentById']>;

interface PaymentResultListProps extends SearchResultProps {
  list: ListPages<FoundPayment>;
  reload: () => void;
}

function trackInListing(objectName: string, actionName: string, properties: object) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.PAYMENTS_LISTING,
    properties: { tab: 'Payments', ...properties },
  });
}

export function PaymentResultList({ search, screen, list, reload }: PaymentResultListProps) {
  const { rows, error, isLoading } = list;
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();

  const reportFailure = (failureType: string, failureReason: string) =>
    trackInListing('Search', 'Result', {
      status: 'failure',
      filterName: search.filter,
      filterValue: search.text,
      source: search.searchTriggerSource,
      failureType,
      failureReason,
    });

  const reportOutcome = useEffectEvent(() => {
    if (error) {
      reportFailure('Error', error.message);
      AnalyticsTracker.track({
        objectName: 'Search Input Error',
        actionName: 'Displayed',
        screen,
        properties: { errorMessage: error.message },
      });
      return;
    }
    if (rows?.length === 0) reportFailure('No Data', 'No Data');
    AnalyticsTracker.track({
      objectName: 'Search Result',
      actionName: 'Displayed',
      screen,
      properties: { searchingFor: search.filter },
    });
  });

  useEffect(() => {
    if (!isLoading) reportOutcome();
  }, [isLoading]);

  const openPayment = (payment: FoundPayment) => {
    addSuccessPoints(SuccessPoints.DETAILS_VIEW_OPENED);
    navigate(RouteNames.PAYMENT_DETAILS, { paymentId: payment.id, refetchPaymentsList: reload });
    trackInListing('Item', 'Clicked', {
      itemId: payment.id,
      itemStatus: payment.status,
      itemAmount: toAmount(payment.amount.charged.value),
      itemDate: payment.createdAt,
    });
  };

  return (
    <>
      <Divider />
      <PagedList
        list={list}
        getDate={(payment) => payment.createdAt}
        renderRow={(payment) => (
          <FoundPaymentItem payment={payment} onClick={() => openPayment(payment)} />
        )}
        placeholder={<SectionListShimmer />}
        emptyState={<SearchEmpty />}
        errorState={<ErrorView description={t('payments.paymentsFetchError')} onRetry={reload} />}
        testID={testId('payment-search-section-list')}
      />
    </>
  );
}

function FoundPaymentItem({ payment, onClick }: { payment: FoundPayment; onClick: () => void }) {
  const { amount, status, refunds, createdAt, customer } = payment;
  const hasRefunds = status === 'CAPTURED' && refunds.length > 0;
  const time = getPaymentsDisplayTimeFormat(createdAt ?? '');
  return (
    <ListItem
      amount={toAmount(amount.charged.value)}
      currency={amount.charged.currency.code}
      status={status}
      statusIcon={hasRefunds ? Refund : undefined}
      details={customer?.email ? `${time} · ${customer.email}` : time}
      onClick={onClick}
      testID={testId(`payment-search-list-item-${payment.id}`)}
    />
  );
}
