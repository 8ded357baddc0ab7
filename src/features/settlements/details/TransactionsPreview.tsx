/*
 * Shows the start of one kind of transactions within a settlement's card, or a shimmer, an error
 * or an empty notice in its place. `useTransactionsList` brings the rows, and `KINDS` the texts,
 * event name and test id for the kind. Both ways out, to a payment and to the full list, report
 * the click before they navigate.
 */
import { ListItemHeader } from '#/features/settlements/list/ListItemHeader';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Button } from '#/quarl/Button';
import RouteNames from '#/routes/RouteNames';
import type { SettlementSource } from '#/routes/routeTable';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { FlatListShimmer } from '#/shared/components/placeholders/FlatListShimmer';
import { testId } from '#/shared/theme/testIds';
import { EmptyList } from './EmptyList';
import { TransactionListItem } from './TransactionListItem';
import { trackDetails } from './trackDetails';
import { useTransactionsList } from './useTransactionsList';

/**
 * Both the most rows shown and the fewest that bring up the button to view all: one row stands
 * alone, two, three or four rows show two and the button.
 */
const MAX_ITEMS_IN_SETTLMENT_DETAILS = 2;

/** What a list says of each kind; its texts are keys of the group "settlements". */
const KINDS = {
  PAYMENT: {
    viewAll: 'viewAllPayments',
    viewAllEvent: 'View all payments',
    testID: 'settle-payment-list-item',
    emptyTitle: 'noPaymentsFoundTitle',
    emptySubTitle: 'noPaymentsFoundSubTitle',
    errorTitle: 'paymentsCouldntLoadTitle',
  },
  REVERSAL: {
    viewAll: 'viewAllReversals',
    viewAllEvent: 'View all reversals',
    testID: 'settle-reversals-list-item',
    emptyTitle: 'noReversalsFoundTitle',
    emptySubTitle: 'noReversalsFoundSubTitle',
    errorTitle: 'reversalsErrorTitle',
  },
  REFUND: {
    viewAll: 'viewAllRefunds',
    viewAllEvent: 'View all refunds',
    testID: 'settle-refunds-list-item',
    emptyTitle: 'noRefundsFoundTitle',
    emptySubTitle: 'noRefundsFoundSubTitle',
    errorTitle: 'refundsErrorTitle',
  },
  TRANSFER: {
    viewAll: 'viewAllTransfers',
    viewAllEvent: 'View all transfers',
    testID: 'settle-transfers-list-item',
    emptyTitle: 'noTransfersFoundTitle',
    emptySubTitle: 'noTransfersFoundSubTitle',
    errorTitle: 'transfersErrorTitle',
  },
  ADJUSTMENT: {
    viewAll: 'viewAllAdjustments',
    viewAllEvent: 'View all adjustments',
    testID: 'settle-adjustments-list-item',
    emptyTitle: 'noAdjustmentsFoundTitle',
    emptySubTitle: 'noAdjustmentsFoundSubTitle',
    errorTitle: 'adjustmentsErrorTitle',
  },
} as const satisfies Record<SettlementSource, object>;

interface TransactionsPreviewProps {
  settlementId: string;
  source: SettlementSource;
  /** What analytics calls the card around it. */
  type: string;
}

/** The first transactions of one kind, and the way to all of them. */
export function TransactionsPreview({ settlementId, source, type }: TransactionsPreviewProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // No limit is passed, so the hook asks for its default of 4, more than are shown. `rows` is
  // undefined until data arrives, and the default makes that look like an empty list to the checks
  // below.
  const { rows = [], error, isLoading } = useTransactionsList(settlementId, source);
  const kind = KINDS[source];

  // Reached only from rows of the kind PAYMENT; the others get no `onClick`.
  const openPayment = (paymentId: string) => {
    trackDetails('Payments List Item', 'Clicked');
    navigate(RouteNames.PAYMENT_DETAILS, { paymentId });
  };
  // `type` goes to analytics only. The list screen gets the settlement and the kind, and runs its
  // own query with a larger limit.
  const handleViewAll = () => {
    trackDetails(kind.viewAllEvent, 'Clicked', { type });
    navigate(RouteNames.SETTLEMENT_SOURCE_LIST, { settlementId, source });
  };

  // Rows come before anything else: once there are some, neither loading nor an error replaces
  // them.
  if (rows.length === 0) {
    // Has to come before the choice below, or the notice that nothing was found would flash up
    // during the first request. The count equals the hook's default limit.
    if (isLoading) return <FlatListShimmer count={4} scrollEnabled={false} />;
    // With no rows and no request running, `error` alone tells a failed request from a kind that
    // has no transactions.
    return error ? (
      <EmptyList
        title={t(`settlements.${kind.errorTitle}`)}
        subTitle={t('settlements.genericErrorSubTitle')}
      />
    ) : (
      <EmptyList
        title={t(`settlements.${kind.emptyTitle}`)}
        subTitle={t(`settlements.${kind.emptySubTitle}`)}
      />
    );
  }
  return (
    <>
      <ListItemHeader leftLabel={t('settlements.date')} rightLabel={t('settlements.netAmount')} />
      {rows.slice(0, MAX_ITEMS_IN_SETTLMENT_DETAILS).map((transaction, index) => (
        <TransactionListItem
          key={transaction.id}
          transaction={transaction}
          isFirst={index === 0}
          onClick={source === 'PAYMENT' ? () => openPayment(transaction.id) : undefined}
          testID={testId(`${kind.testID}-${index}`)}
        />
      ))}
      {rows.length >= MAX_ITEMS_IN_SETTLMENT_DETAILS && (
        <Box padding="spacing.5">
          <Button size="large" variant="secondary" isFullWidth onClick={handleViewAll}>
            {t(`settlements.${kind.viewAll}`)}
          </Button>
        </Box>
      )}
    </>
  );
}
