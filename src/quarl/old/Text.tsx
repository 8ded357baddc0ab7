import { useQuarlTheme } from '../QuarlProvider';
import { TextBase, type TextBaseProps, useIsInsideText } from '../TextBase';
import type { FontSize, OldColor } from '../themes';
import { getColor } from './colors';

const LINE_HEIGHTS: Record<FontSize, number> = {
  xxsmall: 16,
  xsmall: 18,
  small: 18,
  medium: 20,
  large: 24,
  xlarge: 26,
  xxlarge: 28,
  xxxlarge: 32,
  xxxxlarge: 40,
};

export type TextProps = TextBaseProps & {
  size?: FontSize;
  weight?: 'light' | 'regular' | 'bold';
  color?: OldColor;
  /** In px; fits the size when left out. */
  lineHeight?: number;
  /** In px. */
  letterSpacing?: number;
};

export function Text(props: TextProps) {
  const isInside = useIsInsideText();
  const {
    size = isInside ? undefined : 'medium',
    weight = isInside ? undefined : 'regular',
    color = isInside ? undefined : 'shade.980',
    lineHeight = size && LINE_HEIGHTS[size],
    letterSpacing,
    style,
    ...rest
  } = props;
  const theme = useQuarlTheme();
  const { family, size: sizes } = theme.quarlOld.fonts;

  return (
    <TextBase
      {...rest}
      style={[
        size && { fontSize: sizes[size] },
        lineHeight !== undefined && { lineHeight },
        weight && { fontFamily: family.lato[weight] },
        color && { color: getColor(theme, color) },
        letterSpacing !== undefined && { letterSpacing },
        style,
      ]}
    />
  );
}
