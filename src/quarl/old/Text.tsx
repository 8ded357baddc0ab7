/*
 * Turns size, weight and colour tokens into text styles for TextBase. A text nested in another one
 * sets only what its caller names and takes the rest from the text around it; one that stands
 * alone falls back to medium, regular and "shade.980".
 */
import { useQuarlTheme } from '../QuarlProvider';
import { TextBase, type TextBaseProps, useIsInsideText } from '../TextBase';
import type { OldColor } from '../themes';
import { type FontSize, typeScale } from '../typeScale';
import { getColor } from './colors';

export type TextProps = TextBaseProps & {
  size?: FontSize;
  weight?: 'regular' | 'bold';
  color?: OldColor;
  /** In px; fits the size when left out. */
  lineHeight?: number;
  /** In px. */
  letterSpacing?: number;
};

/**
 * The caller's `style` comes last in the list and so wins over the tokens.
 */
export function Text(props: TextProps) {
  const isInside = useIsInsideText();
  // The order matters: the default of `lineHeight` reads the `size` settled before it. In a nested
  // text without a `size` both stay undefined, and neither style is set.
  const {
    size = isInside ? undefined : 'medium',
    weight = isInside ? undefined : 'regular',
    color = isInside ? undefined : 'shade.980',
    lineHeight = size && typeScale[size].lineHeight,
    letterSpacing,
    style,
    ...rest
  } = props;
  const theme = useQuarlTheme();

  return (
    <TextBase
      {...rest}
      style={[
        size && { fontSize: typeScale[size].fontSize },
        lineHeight !== undefined && { lineHeight },
        weight && { fontFamily: theme.quarlOld.fonts.family.lato[weight] },
        color && { color: getColor(theme, color) },
        letterSpacing !== undefined && { letterSpacing },
        style,
      ]}
    />
  );
}
