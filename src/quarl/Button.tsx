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
  const kind = variant === 'primary' ? 'primary' : 'secondary';
  const ink = `action.text.${kind}.default` as const;
  const face = theme.colors.action.background[kind];
  const lines = {
    primary: undefined,
    secondary: theme.colors.action.border.primary.default,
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
        face: face.default,
        pressedFace: face.active,
        line: lines[variant],
      }}
    />
  );
}
