/*
 * Centres an icon in a coloured disc, whose two colours a caller may override separately.
 */
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { View } from '#/quarl/old/View';
import type { OldColor } from '#/quarl/themes';

/**
 * The border radius of 24 below is half of this, which makes the square a circle, so change both
 * together.
 */
const SIZE = '48px';

type ProductIconDiscProps = { icon: OldIcon; color?: OldColor; iconColor?: OldColor };

export function ProductIconDisc({
  icon: Icon,
  color = 'primary.200',
  iconColor = 'shade.800',
}: ProductIconDiscProps) {
  return (
    <View
      width={SIZE}
      height={SIZE}
      alignItems="center"
      justifyContent="center"
      backgroundColor={color}
      style={{ borderRadius: 24 }}
    >
      <Icon size="large" fill={iconColor} />
    </View>
  );
}
