import { Text, type TextProps } from './Text';

export type AmountProps = Pick<TextProps, 'size' | 'weight' | 'color' | 'testID'> & {
  /** In the currency's main unit, such as rupees. */
  amount: number;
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
  const format = new Intl.NumberFormat(currency === 'INR' ? 'en-IN' : 'en', {
    style: 'currency',
    currency,
    currencyDisplay: 'narrowSymbol',
    maximumFractionDigits: suffix === 'none' ? 0 : undefined,
  });
  const [whole, fraction] = format.format(amount).split('.');
  return (
    <Text {...textProps} weight={weight} maxLines={1}>
      {whole}
      {fraction && <Text weight="regular">.{fraction}</Text>}
    </Text>
  );
}
