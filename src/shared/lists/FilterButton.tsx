import { ButtonBase } from '#/quarl/ButtonBase';
import { ChevronDownIcon } from '#/quarl/icons/ChevronDown';
import { useTheme } from '#/shared/theme/theme';

interface FilterButtonProps {
  /** What the filter lets through. */
  children: string;
  isActive: boolean;
  /** What it filters by, such as "Date filter". */
  name: string;
  onClick: () => void;
  testID?: string;
}

/** Opens one of a list's filters, and is filled while that one is in effect. */
export function FilterButton({ children, isActive, name, ...buttonProps }: FilterButtonProps) {
  const { primary, shade } = useTheme().quarlOld.colors;
  const iconColor = isActive ? 'action.text.link.default' : 'surface.text.subtle.lowContrast';
  return (
    <ButtonBase
      {...buttonProps}
      label={children}
      accessibilityLabel={`${name}: ${children}`}
      drawIcon={(size) => <ChevronDownIcon size={size} color={iconColor} />}
      isIconRight
      size="medium"
      colors={{
        ink: isActive ? primary[800] : shade[970],
        face: isActive ? primary[300] : 'transparent',
        pressedFace: isActive ? primary[400] : shade[910],
        line: isActive ? undefined : shade[930],
      }}
    />
  );
}
