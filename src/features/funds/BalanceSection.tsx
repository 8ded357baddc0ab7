/*
 * Lays out one balance as a row with an icon, a title with its hint, and the amount; Balance uses
 * it for both of its figures.
 */
import { toAmount } from '#/core/formats/money';
import { Coins } from '#/quarl/icons/Coins';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Hint } from '#/shared/components/Hint';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

interface BalanceSectionProps {
  /**
   * Undefined while the balance is unknown. A balance of 0 is still an object, so it passes the
   * check before toAmount and is converted like any other value.
   */
  balance: { value: number; currency: { code: string } } | undefined;
  /**
   * Also tells the hint what it is about.
   */
  title: string;
  description: string;
  testID: string;
}

/** One of the merchant's balances, with an explanation of it. */
export function BalanceSection({ balance, title, description, testID }: BalanceSectionProps) {
  const borderColor = getColor(useTheme(), 'shade.920');

  return (
    <View flexDirection="row" alignItems="center" gap={1.5} padding={1.5}>
      <View padding={1} style={{ borderWidth: 1, borderRadius: 4, borderColor }}>
        <Coins size="large" />
      </View>
      <View flex={1}>
        <View flexDirection="row" alignItems="center">
          <Text size="small">{title}</Text>
          <Hint about={title} message={description} testID={testID} />
        </View>
        <Amount
          size="xlarge"
          amount={balance && toAmount(Number(balance.value))}
          currency={balance?.currency.code ?? ''}
        />
      </View>
    </View>
  );
}
