/*
 * Turns a variant and the theme into the plain colours that `ButtonBase` draws with. Label, icon
 * and size are handed over under its names, and all other props pass straight through.
 */
import type { ReactNode } from 'react';
import { ButtonBase, type ButtonBaseProps, type ButtonSize } from './ButtonBase';
import type { Icon } from './icons/drawIcon';
import { useQuarlTheme } from './QuarlProvider';
import { getThemeColor } from './themeColor';

type Variant = 'primary' | 'secondary' | 'tertiary';

type ButtonProps = Omit<
  ButtonBaseProps,
  'label' | 'drawIcon' | 'isIconRight' | 'size' | 'colors'
> & {
  children?: ReactNode;
  variant?: Variant;
  size?: ButtonSize;
  icon?: Icon;
  iconPosition?: 'left' | 'right';
};

export function Button({
  children,
  variant = 'primary',
  size = 'medium',
  icon: Icon,
  iconPosition = 'left',
  ...rest
}: ButtonProps) {
  const theme = useQuarlTheme();
  // A tertiary button shares ink and faces with a secondary one; only their border lines differ.
  const kind = variant === 'primary' ? 'primary' : 'secondary';
  // `isLoading` doesn't count here: a busy button can't be pressed, but keeps its default colours.
  const state = rest.isDisabled ? 'disabled' : 'default';
  const ink = `action.text.${kind}.${state}` as const;
  const { background, border } = theme.colors.action;
  // The tertiary line stays the same when the button is disabled.
  const lines = {
    primary: undefined,
    secondary: border.primary[state],
    tertiary: theme.colors.surface.border.normal.lowContrast,
  };

  return (
    <ButtonBase
      {...rest}
      label={children}
      drawIcon={Icon && ((iconSize) => <Icon size={iconSize} color={ink} />)}
      isIconRight={iconPosition === 'right'}
      size={size}
      colors={{
        ink: getThemeColor(theme, ink),
        face: background[kind][state],
        pressedFace: background[kind].active,
        line: lines[variant],
      }}
    />
  );
}
