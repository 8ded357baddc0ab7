/*
 * Shows the refunds a search finds, either one by its own id or those of a payment. Both ways end
 * in `FoundRefunds`, which takes the same `ListPages` shape whether it is built by hand from a
 * single query or comes from `usePagedList`.
 */
import { useQuery } from '@apollo/client/react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { REFUNDBY_ID_QUERY, REFUNDS_QUERY } from '#/features/payments/documents';
import { useDashboardPage } from '#/features/payments/list/useDashboardPage';
import type { ListPages } from '#/shared/lists/PagedList';
import { SearchResults } from '#/shared/lists/SearchResults';
import { usePagedList } from '#/shared/lists/usePagedList';
import { testId } from '#/shared/theme/testIds';
import { type ListedRefund, RefundListItem } from './RefundListItem';

function FoundRefunds({ list }: { list: ListPages<ListedRefund> }) {
  const openRefund = useDashboardPage('refunds', AppScreenNames.REFUND_DETAILS);

  return (
    <SearchResults
      list={list}
      getDate={(refund) => refund.createdAt}
      renderRow={(refund) => (
        <RefundListItem
          refund={refund}
          onClick={() => openRefund(refund.id)}
          testID={testId(`payment-search-list-item-${refund.id}`)}
        />
      )}
      testID={testId('refund-search-section-list')}
    />
  );
}

export function RefundByIdResult({ id }: { id: string }) {
  const { data, error, loading } = useQuery(REFUNDBY_ID_QUERY, {
    variables: { id },
    fetchPolicy: 'network-only',
  });
  // Three cases follow from this value: no data leaves `rows` undefined, an answer without a
  // refund gives [], and a found refund gives a list of one. An unanswered query is thus not taken
  // for an empty result.
  const refund = data?.refundById;
  return (
    <FoundRefunds list={{ rows: data && (refund ? [refund] : []), error, isLoading: loading }} />
  );
}

/** `id` is the payment's. */
export function RefundsOfPaymentResult({ id }: { id: string }) {
  return <FoundRefunds list={usePagedList('refunds', REFUNDS_QUERY, { paymentId: id })} />;
}
