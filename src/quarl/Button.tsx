import type { ReactNode } from 'react';
import { ButtonBase, type ButtonSize } from './ButtonBase';
import type { Icon } from './icons/drawIcon';
import { useQuarlTheme } from './QuarlProvider';
import { getThemeColor } from './themeColor';

type Variant = 'primary' | 'secondary' | 'tertiary';

export type ButtonProps = {
  children?: ReactNode;
  variant?: Variant;
  size?: ButtonSize;
  icon?: Icon;
  iconPosition?: 'left' | 'right';
  isFullWidth?: boolean;
  isDisabled?: boolean;
  isLoading?: boolean;
  onClick?: () => void;
  accessibilityLabel?: string;
  testID?: string;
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
        line: variant === 'secondary' ? theme.colors.action.border.primary.default : undefined,
      }}
    />
  );
}
