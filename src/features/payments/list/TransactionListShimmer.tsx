/*
 * Stacks placeholders in the order of the real screen: search bar and overview card, filter row,
 * one day heading and a few rows. Labels known beforehand are real text, while skeletons stand
 * where data will come. The list's type also decides the filters: payments get two disabled
 * buttons, the other types one.
 */
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Button } from '#/quarl/Button';
import { Divider } from '#/quarl/Divider';
import { ChevronDownIcon } from '#/quarl/icons/ChevronDown';
import { ChevronRightIcon } from '#/quarl/icons/ChevronRight';
import { Skeleton } from '#/quarl/Skeleton';
import { FilterRow } from '#/shared/lists/FilterRow';
import {
  TransactionOverviewShimmer,
  type TransactionOverviewShimmerProps,
} from './TransactionOverviewShimmer';

/**
 * The numbers serve only as React keys; their count sets how many rows are drawn.
 */
const rows = [0, 1, 2, 3, 4];

/**
 * Has the label and arrow of a filter but can't be pressed.
 */
function DisabledFilter({ children }: { children: string }) {
  return (
    <Button variant="secondary" size="small" icon={ChevronDownIcon} iconPosition="right" isDisabled>
      {children}
    </Button>
  );
}

/**
 * The two bars on the left stand for the amount and time of `ListItemV3`, the bar on the right for
 * its status badge.
 */
function RowShimmer() {
  return (
    <>
      <Box
        flexDirection="row"
        alignItems="center"
        gap="spacing.3"
        height="66px"
        padding={['spacing.0', 'spacing.7']}
      >
        <Box width="70%" gap="spacing.3">
          <Skeleton width="35%" height={16} />
          <Skeleton width="65%" height={12} />
        </Box>
        <Box flex={1}>
          <Skeleton width="100%" height={24} />
        </Box>
        <ChevronRightIcon size="medium" color="surface.border.normal.lowContrast" />
      </Box>
      <Divider />
    </>
  );
}

/** The outline of a whole transaction list, each part as high as what takes its place. */
export function TransactionListShimmer(props: TransactionOverviewShimmerProps) {
  const { t } = useTranslation();
  // Hidden overflow cuts off rows that don't fit on a small screen, and `aria-busy` marks the
  // content as still loading.
  return (
    <Box flex={1} style={{ overflow: 'hidden' }} aria-busy>
      <TransactionOverviewShimmer {...props} />
      <FilterRow>
        <DisabledFilter>{t('transaction.lastSevenDays')}</DisabledFilter>
        {props.transactionComponentType === 'payments' && (
          <DisabledFilter>{t('transaction.filters')}</DisabledFilter>
        )}
      </FilterRow>
      <Box
        height="43px"
        justifyContent="center"
        padding={['spacing.0', 'spacing.7']}
        backgroundColor="surface.background.level3.lowContrast"
      >
        <Skeleton width="40%" height={16} />
      </Box>
      <Divider />
      {rows.map((row) => (
        <RowShimmer key={row} />
      ))}
    </Box>
  );
}
