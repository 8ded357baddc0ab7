/*
 * Draws a header text whose sizes sit higher on the type scale: `small` here is the scale's
 * `large`.
 */
import { Text, type TextProps } from './Text';
import { typeScale } from './typeScale';

const SIZES = {
  small: typeScale.large,
  medium: typeScale.xxlarge,
  large: typeScale.xxxxlarge,
};

type TitleProps = Omit<TextProps, 'size'> & { size?: keyof typeof SIZES };

/** Names a whole page. */
export function Title({ size = 'small', weight = 'bold', style, ...props }: TitleProps) {
  // Text still applies its own medium size, but SIZES arrives through `style`, which comes later
  // and wins. Props spread after the role let a caller replace it.
  return (
    <Text accessibilityRole="header" {...props} weight={weight} style={[SIZES[size], style]} />
  );
}
