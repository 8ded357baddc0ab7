import { Text, type TextProps } from './Text';

const SIZES = {
  small: { fontSize: 14, lineHeight: 20 },
  medium: { fontSize: 16, lineHeight: 24 },
  large: { fontSize: 18, lineHeight: 26 },
};

type HeadingProps = Omit<TextProps, 'size'> & { size?: keyof typeof SIZES };

/** Heads a part of a page. */
export function Heading({ size = 'medium', weight = 'bold', style, ...props }: HeadingProps) {
  return (
    <Text accessibilityRole="header" {...props} weight={weight} style={[SIZES[size], style]} />
  );
}
