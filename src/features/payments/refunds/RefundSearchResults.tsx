import { useQuery } from '@apollo/client/react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { REFUNDBY_ID_QUERY, REFUNDS_QUERY } from '#/features/payments/documents';
import { SearchEmpty } from '#/features/payments/list/SearchEmpty';
import { SectionListShimmer } from '#/features/payments/list/SectionListShimmer';
import { useDashboardPage } from '#/features/payments/list/useDashboardPage';
import { SearchResultList } from '#/features/payments/search/SearchResultList';
import { usePagedList } from '#/shared/lists/usePagedList';
import { testId } from '#/shared/theme/testIds';
import { type ListedRefund, RefundListItem } from './RefundListItem';

interface FoundRefundsProps {
  /** Missing until the server has answered. */
  refunds?: readonly ListedRefund[];
  error?: Error;
  isLoading: boolean;
  loadMore?: () => void;
}

function FoundRefunds({ refunds, error, isLoading, loadMore }: FoundRefundsProps) {
  const openRefund = useDashboardPage('refunds', AppScreenNames.REFUND_DETAILS);

  if (isLoading && !refunds) return <SectionListShimmer />;
  return (
    <SearchResultList
      rows={refunds ?? []}
      renderRow={(refund) => (
        <RefundListItem
          refund={refund}
          onClick={() => openRefund(refund.id)}
          testID={testId(`payment-search-list-item-${refund.id}`)}
        />
      )}
      // The server answers an id that it doesn't know with an error.
      emptyState={error ? <SearchEmpty /> : null}
      isLoading={isLoading}
      loadMore={loadMore}
      testID={testId('refund-search-section-list')}
    />
  );
}

export function RefundByIdResult({ id }: { id: string }) {
  const { data, error, loading } = useQuery(REFUNDBY_ID_QUERY, {
    variables: { id },
    fetchPolicy: 'network-only',
  });
  const refund = data?.refundById;
  return (
    <FoundRefunds refunds={data && (refund ? [refund] : [])} error={error} isLoading={loading} />
  );
}

/** `id` is the payment's. */
export function RefundsOfPaymentResult({ id }: { id: string }) {
  const list = usePagedList('refunds', REFUNDS_QUERY, { paymentId: id });
  return (
    <FoundRefunds
      refunds={list.rows}
      error={list.error}
      isLoading={list.isLoading || list.isLoadingMore}
      loadMore={list.loadMore}
    />
  );
}
