/*
 * Shows the payments a search has found, whichever query found them, and opens one on a tap. The
 * caller brings the rows as `list` and a `reload` that fetches them again. That reload serves the
 * retry button and also travels to the details screen, so a payment changed there can be shown
 * anew on return. The search and its list go to `useSearchOutcome` as well, apart from the
 * drawing.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { getPaymentsDisplayTimeFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import type { ListedPayment } from '#/features/payments/payments/PaymentListItem';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import type { ResultOf } from '#/graphql/graphql';
import type { PAYMENT_BY_ID_QUERY } from '#/graphql/paymentDocuments';
import { useTranslation } from '#/i18n/i18n';
import { Refund } from '#/quarl/icons/Refund';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { ListItem } from '#/shared/components/rows/ListItem';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import type { ListPages } from '#/shared/lists/PagedList';
import { SearchFailure } from '#/shared/lists/SearchFailure';
import { SearchResults } from '#/shared/lists/SearchResults';
import { useSearchOutcome } from '#/shared/lists/useSearchOutcome';
import { testId } from '#/shared/theme/testIds';

export interface SearchResultProps {
  search: SearchRequest;
  /** The screen around the search. */
  screen: AppScreenName;
}

/**
 * The paged queries and the lookup by id have different result types. The union lets this code
 * read only the fields that both have, so a field needed in a row must be in each query.
 * `NonNullable` takes out the missing payment, which `PaymentByIdResult` turns into an empty list
 * beforehand.
 */
type FoundPayment =
  ListedPayment | NonNullable<ResultOf<typeof PAYMENT_BY_ID_QUERY>['paymentById']>;

interface PaymentResultListProps extends SearchResultProps {
  list: ListPages<FoundPayment>;
  /**
   * Gives nothing to wait for. The outcome has to come back through `list`, as new rows, a loading
   * state or an error.
   */
  reload: () => void;
}

export function PaymentResultList({ search, screen, list, reload }: PaymentResultListProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();

  useSearchOutcome({
    search,
    list,
    screen,
    listing: AppScreenNames.PAYMENTS_LISTING,
    tab: 'Payments',
  });

  const openPayment = (payment: FoundPayment) => {
    addSuccessPoints(SuccessPoints.DETAILS_VIEW_OPENED);
    // `refetchPaymentsList` carries this search's own reload, so the details screen refreshes the
    // search result it was opened from.
    navigate(RouteNames.PAYMENT_DETAILS, { paymentId: payment.id, refetchPaymentsList: reload });
    // The event names the payments listing as its screen. The `screen` prop, which tells where the
    // search sits, goes only to `useSearchOutcome`.
    AnalyticsTracker.track({
      objectName: 'Item',
      actionName: 'Clicked',
      screen: AppScreenNames.PAYMENTS_LISTING,
      properties: {
        tab: 'Payments',
        itemId: payment.id,
        itemStatus: payment.status,
        itemAmount: toAmount(payment.amount.charged.value),
        itemDate: payment.createdAt,
      },
    });
  };

  return (
    <SearchResults
      list={list}
      getDate={(payment) => payment.createdAt}
      renderRow={(payment) => (
        <FoundPaymentItem payment={payment} onClick={() => openPayment(payment)} />
      )}
      errorState={
        <SearchFailure
          search={search}
          error={list.error}
          description={t('payments.paymentsFetchError')}
          onRetry={reload}
        />
      }
      testID={testId('payment-search-section-list')}
    />
  );
}

/**
 * The e-mail address is optional: with one the details read as time, dot, address, and without one
 * as the time alone, so no separator is left hanging.
 */
function FoundPaymentItem({ payment, onClick }: { payment: FoundPayment; onClick: () => void }) {
  const { amount, status, refunds, createdAt, customer } = payment;
  // Both conditions count: a CAPTURED payment with one refund gets the refund icon, while one with
  // no refunds, or a payment in another status, gets none.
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
