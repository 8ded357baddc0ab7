/*
 * Translates the older button's props into those of the shared base, which does the drawing. The
 * variant, its colour and the theme first become one set of colours, from one of two functions
 * with the same signature. That set goes to the base and also gives the icon its fill, so icon and
 * label colours agree.
 */
import type { ReactNode } from 'react';
import { ButtonBase, type ButtonColors, type ButtonSize } from '../ButtonBase';
import type { OldIcon } from '../icons/drawIcon';
import { useQuarlTheme } from '../QuarlProvider';
import type { QuarlTheme } from '../themes';

type Variant = 'primary' | 'secondary' | 'tertiary';
/**
 * Independent of the variant: each colour comes in filled, outlined and bare forms.
 */
type VariantColor = 'primary' | 'light' | 'shade';

type ButtonProps = {
  /** The label; a button without one shows its icon alone and needs an `accessibilityLabel`. */
  children?: ReactNode;
  variant?: Variant;
  /** "light" stands on dark surfaces, "shade" is a quiet button on light ones. */
  variantColor?: VariantColor;
  size?: ButtonSize;
  icon?: OldIcon;
  iconAlign?: 'left' | 'right';
  block?: boolean;
  disabled?: boolean;
  loading?: boolean;
  loadingLabel?: string;
  onClick?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

/**
 * "primary" and "shade" look the same once disabled; only "light" takes its own tones. The pressed
 * face equals the face, so a press changes nothing.
 */
function getDisabledColors(theme: QuarlTheme, variant: Variant, color: VariantColor): ButtonColors {
  const { text, background, border } = theme.colors.action;
  const { light } = theme.quarlOld.colors;
  const isOnDark = color === 'light';
  const fill = isOnDark ? light[930] : background.primary.disabled;
  const face = variant === 'primary' ? fill : 'transparent';
  const line = isOnDark ? light[940] : border.primary.disabled;
  return {
    ink: isOnDark ? light[960] : text.primary.disabled,
    face,
    pressedFace: face,
    line: variant === 'secondary' ? line : undefined,
  };
}

/**
 * In each palette, `fill` is the face or outline, `text` the ink without a fill, `on` the ink over
 * the fill, and `wash` the pressed face of a button without a fill.
 */
function getButtonColors(theme: QuarlTheme, variant: Variant, color: VariantColor): ButtonColors {
  const { primary, shade, light } = theme.quarlOld.colors;
  const palettes = {
    primary: { fill: primary[900], text: primary[800], on: light[900], wash: primary[930] },
    light: { fill: light[900], text: light[900], on: primary[800], wash: light[930] },
    shade: { fill: shade[800], text: shade[800], on: light[900], wash: shade[920] },
  };
  // Needed by filled buttons only; the others use `wash`.
  const pressedFills = { primary: primary[800], light: light[800], shade: shade[900] };
  const { fill, text, on, wash } = palettes[color];
  if (variant === 'primary') return { ink: on, face: fill, pressedFace: pressedFills[color] };
  const quiet = { ink: text, face: 'transparent', pressedFace: wash };
  // Secondary and tertiary differ by the outline alone. For "light", both have ink light[900] and
  // turn light[930] when pressed, and secondary adds a line in light[900].
  return variant === 'secondary' ? { ...quiet, line: fill } : quiet;
}

export function Button({
  children,
  variant = 'primary',
  variantColor = 'primary',
  size = 'medium',
  icon: Icon,
  iconAlign = 'left',
  block,
  disabled,
  loading,
  ...rest
}: ButtonProps) {
  // Both functions take the same arguments, so the theme hook below runs on every render, whether
  // the button is disabled or not.
  const getColors = disabled ? getDisabledColors : getButtonColors;
  const colors = getColors(useQuarlTheme(), variant, variantColor);
  // `rest` carries the click handler, the labels and the test ID. Without an icon, `drawIcon` is
  // undefined rather than a function that draws nothing.
  return (
    <ButtonBase
      {...rest}
      label={children}
      drawIcon={Icon && ((iconSize) => <Icon size={iconSize} fill={colors.ink} />)}
      isIconRight={iconAlign === 'right'}
      size={size}
      colors={colors}
      isFullWidth={block}
      isDisabled={disabled}
      isLoading={loading}
    />
  );
}
