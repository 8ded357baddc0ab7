/*
 * Shows the transactions of one kind in a settlement as a full screen, loaded page by page. The
 * route's parameters name the settlement and the kind; `useTransactionsList` fetches the rows, and
 * its whole result goes to `PagedList`, which gets the row, placeholder, empty and error views
 * from here. Rows lead on to the payment details only when the kind is PAYMENT.
 */
import { ListItemHeader } from '#/features/settlements/list/ListItemHeader';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Skeleton } from '#/quarl/Skeleton';
import { Text } from '#/quarl/Text';
import { Title } from '#/quarl/Title';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { BannerHeader } from '#/shared/components/detailsView/BannerHeader';
import { SafeAreaView } from '#/shared/components/surface/SafeAreaView';
import { PagedList } from '#/shared/lists/PagedList';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { EmptyList } from './EmptyList';
import { TransactionListItem } from './TransactionListItem';
import { useTransactionsList } from './useTransactionsList';

/**
 * Replaces the hook's default of 4. It is both the size of the first request and the step by which
 * the hook reckons the next offset.
 */
const PAGE_SIZE = 50;
/**
 * Serve only as React keys; the length of the array sets how many placeholder rows are drawn.
 */
const SHIMMER_ROWS = ['1', '2', '3', '4', '5', '6', '7'];

/**
 * Looked up by the route's `source`, so a kind that can be opened here needs its title in this
 * map.
 */
const TITLES = {
  PAYMENT: 'settlementsSourceList.payment',
  REVERSAL: 'settlementsSourceList.reversal',
  REFUND: 'settlementsSourceList.refund',
  TRANSFER: 'settlementsSourceList.transfer',
  ADJUSTMENT: 'settlementsSourceList.adjustment',
} as const;

/** The outline of a `ListItemV2`. */
function ListItemV2Shimmer() {
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight="73px"
      padding={['spacing.0', 'spacing.7']}
    >
      <Box gap="spacing.2">
        <Skeleton width={80} height={24} />
        <Skeleton width={150} height={16} />
      </Box>
      <Skeleton width={80} height={24} />
    </Box>
  );
}

/** All transactions of one kind in a settlement. */
export function SettlementsSourceList() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { navigate, goBack } = useAppNavigation();
  const { settlementId, source } = useAppRoute<'SettlementsSourceList'>().params;
  const list = useTransactionsList(settlementId, source, PAGE_SIZE);
  const { reload } = list;

  const openPayment = (paymentId: string) =>
    navigate(RouteNames.PAYMENT_DETAILS, {
      paymentId,
      // Hands the details screen a way to load this list anew. `reload` catches its own failure,
      // so the caller gets no rejection; the failure shows through the list's `error` instead.
      refetchPaymentsList: () => reload(),
    });

  // Stands for an empty list as well as for a failed one: `TransactionsPreview` offers the way
  // here only when it has rows, so no rows at all would be unexpected after coming from there.
  const failure = (
    <EmptyList
      title={t('settlements.paymentsCouldntLoadTitle')}
      subTitle={t('settlements.genericErrorSubTitle')}
    />
  );

  // `PagedList` gives the position as a string, hence the comparison with '0', which spares the
  // first row its divider.
  return (
    <SafeAreaView
      color={colors.surface.background.level2.lowContrast}
      forceInset={{ top: 'never' }}
    >
      <BannerHeader height={70} onBackClick={goBack}>
        <Box flex={1}>
          <Title contrast="high">{t(TITLES[source])}</Title>
          <Text size="small" type="subtle" contrast="high" maxLines={1}>
            {t('settlementsSourceList.underSettlementId')} <Text weight="bold">{settlementId}</Text>
          </Text>
        </Box>
      </BannerHeader>
      <ListItemHeader leftLabel={t('settlements.date')} rightLabel={t('settlements.netAmount')} />
      <PagedList
        list={list}
        renderRow={(transaction, position) => (
          <TransactionListItem
            transaction={transaction}
            isFirst={position === '0'}
            onClick={source === 'PAYMENT' ? () => openPayment(transaction.id) : undefined}
            testID={testId(`settle-source-list-item-${position}`)}
          />
        )}
        placeholder={
          <Box>
            {SHIMMER_ROWS.map((row) => (
              <ListItemV2Shimmer key={row} />
            ))}
          </Box>
        }
        emptyState={failure}
        errorState={failure}
      />
    </SafeAreaView>
  );
}
