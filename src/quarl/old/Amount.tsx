import { splitAmount } from '#/core/formats/money';
import { type FontSize, typeScale } from '../typeScale';
import { Text, type TextProps } from './Text';

export type AmountProps = Pick<TextProps, 'size' | 'weight' | 'color' | 'testID'> & {
  /** In the currency's main unit, such as rupees. One that isn't known reads "-". */
  amount: number | undefined;
  /** An ISO code, such as "INR". */
  currency: string;
  /** "none" rounds to whole units. */
  suffix?: 'decimals' | 'none';
};

/** From this size in px on, decimals of the same height would weigh as much as the whole. */
const LARGE = typeScale.xxxlarge.fontSize;
const DECIMALS_SHARE = 0.68;

/** Totals are larger than the texts that have the same name of a size. */
function getTextSize(size?: FontSize) {
  return size === 'xlarge' || size === 'xxlarge' ? 'xxxlarge' : size;
}

export function Amount({
  amount,
  currency,
  suffix = 'decimals',
  size,
  weight = 'bold',
  ...textProps
}: AmountProps) {
  const textSize = getTextSize(size);
  if (amount === undefined) {
    return (
      <Text {...textProps} size={textSize} weight={weight}>
        -
      </Text>
    );
  }
  const fontSize = textSize ? typeScale[textSize].fontSize : 0;
  const { whole, decimals } = splitAmount(amount, currency, suffix === 'none' ? 0 : 2);
  return (
    <Text {...textProps} size={textSize} weight={weight}>
      {whole}
      {decimals && (
        <Text
          weight="regular"
          style={fontSize >= LARGE && { fontSize: Math.round(fontSize * DECIMALS_SHARE) }}
        >
          .{decimals}
        </Text>
      )}
    </Text>
  );
}
