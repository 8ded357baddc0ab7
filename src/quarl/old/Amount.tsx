import { splitAmount } from '#/core/formats/money';
import { Text, type TextProps } from './Text';

export type AmountProps = Pick<TextProps, 'size' | 'weight' | 'color' | 'testID'> & {
  /** In the currency's main unit, such as rupees. One that isn't known reads "-". */
  amount: number | undefined;
  /** An ISO code, such as "INR". */
  currency: string;
  /** "none" rounds to whole units. */
  suffix?: 'decimals' | 'none';
};

export function Amount({
  amount,
  currency,
  suffix = 'decimals',
  weight = 'bold',
  ...textProps
}: AmountProps) {
  if (amount === undefined) {
    return (
      <Text {...textProps} weight={weight}>
        -
      </Text>
    );
  }
  const { whole, decimals } = splitAmount(amount, currency, suffix === 'none' ? 0 : 2);
  return (
    <Text {...textProps} weight={weight} maxLines={1}>
      {whole}
      {decimals && <Text weight="regular">.{decimals}</Text>}
    </Text>
  );
}
