/*
 * Sets out a settlement as gross settlements, deductions and the net amount, with a placeholder of
 * the same shape. getBreakupTotals splits the parts into two lists with their totals, and a
 * BreakupList shows each; the net amount is read from the settlement itself, not worked out from
 * the totals.
 */
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount } from '#/core/formats/money';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Amount } from '#/quarl/old/Amount';
import { Skeleton } from '#/quarl/Skeleton';
import { Text } from '#/quarl/Text';
import { Divider } from '#/shared/components/surface/Divider';
import { BreakupList } from './BreakupList';
import { getBreakupTotals, type Settlement } from './breakup';
import { Card } from './Card';

const LINE = { width: 'auto', margin: ['spacing.0', 'spacing.5'] } as const;
const DASHED_LINE = {
  ...LINE,
  dashed: true,
  height: '0px',
  borderWidth: 0.5,
  borderColor: 'surface.border.normal.lowContrast',
} as const;

/** How a settlement's amount came about. */
export function SettlementBreakupCard({ settlement }: { settlement: Settlement }) {
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  const { amount, breakUp } = settlement;
  // A settlement without a breakup gets no card. An empty list is truthy, so it passes and goes on
  // to getBreakupTotals.
  if (!breakUp) return null;

  // The deductions come as a positive sum and are negated for BreakupList: 875179 goes in as
  // -875179 and reads -₹8,751.79.
  const { credits, debits, grossSettlement, grossDeductions } = getBreakupTotals(breakUp);
  return (
    <Card>
      <BreakupList
        title={t('settlements.grossSettlements')}
        total={grossSettlement}
        color="positive.900"
        items={credits}
      />
      <Divider {...DASHED_LINE} />
      <BreakupList
        title={t('settlements.deductions')}
        total={-grossDeductions}
        color="negative.900"
        items={debits}
      />
      <Divider {...LINE} />
      <Box flexDirection="row" justifyContent="space-between" gap="spacing.4" padding="spacing.5">
        <Text weight="bold">{t('settlements.netAmount')}</Text>
        <Amount amount={toAmount(Number(amount.settlement.value))} currency={activeCurrency} />
      </Box>
    </Card>
  );
}

/**
 * The widths double as keys, so the two in a pair must differ.
 */
function RowShimmer({ widths, height }: { widths: [number, number]; height: number }) {
  return (
    <Box flexDirection="row" justifyContent="space-between" padding="spacing.5">
      {widths.map((width) => (
        <Skeleton key={width} width={width} height={height} />
      ))}
    </Box>
  );
}

/**
 * Keeps the order of rows and lines of the real card, so that little moves when the settlement
 * arrives.
 */
export function SettlementBreakupCardShimmer() {
  return (
    <Card>
      <RowShimmer widths={[100, 75]} height={16} />
      <Divider {...DASHED_LINE} />
      <RowShimmer widths={[100, 75]} height={16} />
      <Divider {...LINE} />
      <RowShimmer widths={[120, 100]} height={20} />
    </Card>
  );
}
