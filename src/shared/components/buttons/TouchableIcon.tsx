import { type Insets, TouchableOpacity } from 'react-native';
import type { OldIcon, OldIconProps } from '#/quarl/icons/drawIcon';
import { useFocusRing } from '#/quarl/useFocusRing';

interface TouchableIconProps extends Pick<OldIconProps, 'size' | 'fill'> {
  name: OldIcon;
  /** What the button does, for those who can't see the icon. */
  accessibilityLabel: string;
  onClick?: () => void;
  hitSlop?: Insets;
  testID?: string;
}

const HIT_SLOP = { top: 16, right: 16, bottom: 16, left: 16 };

export function TouchableIcon({
  name: Icon,
  accessibilityLabel,
  onClick,
  size,
  fill,
  hitSlop = HIT_SLOP,
  testID = 'touchable-icon',
}: TouchableIconProps) {
  const ring = useFocusRing();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={() => onClick?.()}
      hitSlop={hitSlop}
      style={ring}
      testID={testID}
    >
      <Icon size={size} fill={fill} />
    </TouchableOpacity>
  );
}
