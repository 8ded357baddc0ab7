import { type Insets, StyleSheet, TouchableOpacity } from 'react-native';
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

/** Browsers know no `hitSlop`; this room takes none from the icon's neighbours. */
const ROOM = 8;
const HIT_SLOP = { top: 8, right: 8, bottom: 8, left: 8 };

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
      style={[styles.target, ring]}
      testID={testID}
    >
      <Icon size={size} fill={fill} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ target: { margin: -ROOM, padding: ROOM, borderRadius: ROOM } });
