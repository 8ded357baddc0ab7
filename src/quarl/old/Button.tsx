import type { ReactNode } from 'react';
import { ButtonBase, type ButtonColors, type ButtonSize } from '../ButtonBase';
import type { OldIcon } from '../icons/drawIcon';
import { useQuarlTheme } from '../QuarlProvider';
import type { QuarlTheme } from '../themes';

type Variant = 'primary' | 'secondary' | 'tertiary';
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
  onClick?: () => void;
  accessibilityLabel?: string;
  testID?: string;
};

function getButtonColors(theme: QuarlTheme, variant: Variant, color: VariantColor): ButtonColors {
  const { primary, shade, light } = theme.quarlOld.colors;
  const palettes = {
    primary: { strong: primary[900], pressed: primary[800], on: light[900], wash: primary[930] },
    light: { strong: light[900], pressed: light[800], on: primary[800], wash: light[930] },
    shade: { strong: shade[800], pressed: shade[900], on: light[900], wash: shade[920] },
  };
  const { strong, pressed, on, wash } = palettes[color];
  if (variant === 'primary') return { ink: on, face: strong, pressedFace: pressed };
  const quiet = { ink: strong, face: 'transparent', pressedFace: wash };
  return variant === 'secondary' ? { ...quiet, line: strong } : quiet;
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
  const colors = getButtonColors(useQuarlTheme(), variant, variantColor);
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
