import { StyleSheet } from 'react-native';
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount, writeCount } from '#/core/formats/money';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Amount, type AmountProps } from '#/quarl/old/Amount';
import { Text } from '#/quarl/Text';
import { componentToLabelKeyMap, type SettlementBreakupItem } from './breakup';
import { Fold } from './Fold';
import { SettlementDetailsTooltip } from './SettlementDetailsTooltip';

interface BreakupListProps {
  title: string;
  /** In the currency's lowest unit; what was taken off is negative. */
  total: number;
  color: AmountProps['color'];
  items: SettlementBreakupItem[];
}

/** One side of a settlement's account: what came in, or what went off. */
export function BreakupList({ title, total, color, items }: BreakupListProps) {
  const { activeCurrency } = useCountry();
  return (
    <Fold
      header={
        <>
          <Text weight="bold">{title}</Text>
          <Amount amount={toAmount(total)} currency={activeCurrency} color={color} />
        </>
      }
    >
      {items.map((item, index) => (
        <BreakupRow key={index} item={item} />
      ))}
    </Fold>
  );
}

function BreakupRow({ item }: { item: SettlementBreakupItem }) {
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  const { component, count, amount } = item;
  // The server may have parts that this app has no words for.
  const name = Object.hasOwn(componentToLabelKeyMap, component)
    ? t(`settlementsDetailView.${componentToLabelKeyMap[component]}`)
    : '';

  return (
    <Box flexDirection="row" alignItems="center" padding={['spacing.0', 'spacing.5', 'spacing.4']}>
      <Text style={styles.label}>
        {count > 1 ? `${writeCount(count, activeCurrency)} ${name}`.trimEnd() : name}
      </Text>
      <SettlementDetailsTooltip settlementComponent={component} />
      <Box alignItems="flex-end" style={styles.amount}>
        <Amount
          amount={toAmount(Number(amount.value))}
          currency={activeCurrency}
          weight="regular"
        />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  label: { flexShrink: 1 },
  // With large text the label takes a second line, and the amount stays whole.
  amount: { flexGrow: 1 },
});
