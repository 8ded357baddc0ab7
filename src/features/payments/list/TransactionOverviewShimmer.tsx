/*
 * Draws the search bar and the overview card before their data is there, choosing the title and
 * search hint by the list's type. `TransactionListShimmer` passes its own props straight on to it,
 * so a caller sets both with the same two props. Texts that don't depend on data are real; the
 * figures are skeletons.
 */
import { SearchBarLook } from '#/features/payments/filters/SearchBarLook';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Divider } from '#/quarl/Divider';
import { ChevronDownIcon } from '#/quarl/icons/ChevronDown';
import { Skeleton } from '#/quarl/Skeleton';
import { Text } from '#/quarl/Text';
import type { TransactionListType } from './TransactionListType';

/**
 * Has an entry for each `TransactionListType`, so the lookup below needs no fallback; a type added
 * without an entry fails to compile there. Failed payments use the same search hint as payments.
 */
const texts = {
  payments: {
    titleKey: 'transaction.overview',
    placeHolderKey: 'transaction.payments.placeHolderText',
  },
  refunds: {
    titleKey: 'transaction.refunds.heading',
    placeHolderKey: 'transaction.refunds.placeHolderText',
  },
  failedPayments: {
    titleKey: 'transaction.failed',
    placeHolderKey: 'transaction.payments.placeHolderText',
  },
} as const;

/**
 * One of the two cells at the card's foot. Both grow equally, so they share the width in halves.
 */
function FigureShimmer() {
  return (
    <Box flex={1} height="76px" justifyContent="space-evenly" padding={['spacing.0', 'spacing.4']}>
      <Skeleton width="60%" height={15} />
      <Skeleton width="90%" height={12} />
    </Box>
  );
}

/**
 * The period label is plain text in a disabled colour, because there is no picker to open yet.
 * Fixed heights keep the card steady whatever the skeletons measure: 112px for the main figure and
 * 76px for the pair below make 188px, plus divider and border.
 */
function OverviewCardShimmer({ title }: { title: string }) {
  const { t } = useTranslation();
  return (
    <Box padding={['spacing.4', 'spacing.7', 'spacing.5']} gap="spacing.3">
      <Box flexDirection="row" alignItems="center" gap="spacing.4" height="28px">
        <Text weight="bold" type="subdued">
          {title}
        </Text>
        <Box flex={1} flexDirection="row" alignItems="center" gap="spacing.2">
          <Text weight="bold" color="action.text.link.disabled">
            {t('transaction.today')}
          </Text>
          <ChevronDownIcon size="small" color="action.text.link.disabled" />
        </Box>
        <Skeleton width="30%" height={12} />
      </Box>
      <Box
        borderWidth={1}
        borderColor="surface.border.subtle.lowContrast"
        borderRadius={8}
        backgroundColor="surface.background.level3.lowContrast"
      >
        <Box height="112px" justifyContent="space-evenly" padding={['spacing.0', 'spacing.4']}>
          <Skeleton width="40%" height={15} />
          <Skeleton width="40%" height={15} />
          <Skeleton width="70%" height={12} />
        </Box>
        <Divider />
        <Box flexDirection="row">
          <FigureShimmer />
          <Divider direction="vertical" />
          <FigureShimmer />
        </Box>
      </Box>
    </Box>
  );
}

export interface TransactionOverviewShimmerProps {
  transactionComponentType: TransactionListType;
  /**
   * Counts as true when left out, so only a list without the card has to pass false.
   */
  hasOverview?: boolean;
}

/** The outline of the search bar and the overview card above a transaction list. */
export function TransactionOverviewShimmer({
  transactionComponentType,
  hasOverview = true,
}: TransactionOverviewShimmerProps) {
  const { t } = useTranslation();
  const { titleKey, placeHolderKey } = texts[transactionComponentType];

  return (
    <>
      <SearchBarLook placeHolderText={t(placeHolderKey)} />
      {hasOverview && <OverviewCardShimmer title={t(titleKey)} />}
    </>
  );
}
