/*
 * Renders a `Text` as a header with sizes of its own: "small" is `typeScale.medium`, for example.
 * The caller's `style` comes after the size and can override it.
 */
import { Text, type TextProps } from './Text';
import { typeScale } from './typeScale';

const SIZES = {
  small: typeScale.medium,
  medium: typeScale.large,
  large: typeScale.xlarge,
};

type HeadingProps = Omit<TextProps, 'size'> & { size?: keyof typeof SIZES };

/** Heads a part of a page. */
export function Heading({ size = 'medium', weight = 'bold', style, ...props }: HeadingProps) {
  return (
    <Text accessibilityRole="header" {...props} weight={weight} style={[SIZES[size], style]} />
  );
}
