/*
 * Turns size, weight and colour names into a style from the current theme, then leaves the drawing
 * to TextBase. Inside another text the defaults are dropped, so whatever the caller leaves out is
 * taken from the text around it.
 */
import { useQuarlTheme } from './QuarlProvider';
import { TextBase, type TextBaseProps, useIsInsideText } from './TextBase';
import { getThemeColor } from './themeColor';
import type { Color, QuarlTheme } from './themes';
import { typeScale } from './typeScale';

export type Contrast = 'low' | 'high';

export type TextProps = TextBaseProps & {
  size?: 'xsmall' | 'small' | 'medium' | 'large';
  weight?: 'regular' | 'bold';
  type?: keyof QuarlTheme['colors']['surface']['text'];
  /** "high" is for dark surfaces. */
  contrast?: Contrast;
  /** Stands in for `type` and `contrast`. */
  color?: Color;
};

export function Text(props: TextProps) {
  const isInside = useIsInsideText();
  // Each default may use the ones before it. Outside a text, `color` ends as
  // surface.text.normal.lowContrast; inside one it stays undefined unless `type` or `color` is
  // given, and `contrast` alone changes nothing.
  const {
    size = isInside ? undefined : 'medium',
    weight = isInside ? undefined : 'regular',
    type = isInside ? undefined : 'normal',
    contrast = 'low',
    color = type && (`surface.text.${type}.${contrast}Contrast` as const),
    style,
    ...rest
  } = props;
  const theme = useQuarlTheme();

  // The caller's `style` stands last, so it overrides what the theme gives.
  return (
    <TextBase
      {...rest}
      style={[
        size && typeScale[size],
        weight && { fontFamily: theme.quarlOld.fonts.family.lato[weight] },
        color && { color: getThemeColor(theme, color) },
        style,
      ]}
    />
  );
}
