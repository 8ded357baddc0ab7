import { Text, type TextProps } from './Text';

const SIZES = {
  small: { fontSize: 20, lineHeight: 28 },
  medium: { fontSize: 24, lineHeight: 32 },
  large: { fontSize: 32, lineHeight: 40 },
};

type TitleProps = Omit<TextProps, 'size'> & { size?: keyof typeof SIZES };

/** Names a whole page. */
export function Title({ size = 'small', weight = 'bold', style, ...props }: TitleProps) {
  return (
    <Text accessibilityRole="header" {...props} weight={weight} style={[SIZES[size], style]} />
  );
}
