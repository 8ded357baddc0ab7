/*
 * Draws the sign and the name as one vector image, hidden from screen readers.
 */
import Svg, { G, Rect, Text } from 'react-native-svg';
import { AZURE, INK } from '#/quarl/illustrations/colors';
import { Leaf } from '#/quarl/illustrations/Leaf';
import { useTheme } from '#/shared/theme/theme';

/** The company's sign and name. */
export function KestraneLogoIcon() {
  const { lato } = useTheme().quarlOld.fonts.family;
  // The sign is drawn on a grid 48 high, and 48 × 0.375 gives the 18 of the view box. It also ends
  // at 18 across, so the name at 23 leaves a gap of 5.
  return (
    <Svg width={83} height={18} viewBox="0 0 83 18" aria-hidden>
      <G transform="scale(0.375)">
        <Rect width={12} height={48} rx={6} fill={AZURE} />
        <Leaf x={17} y={0} width={31} height={22.5} fill="#62AAFF" />
        <Leaf x={17} y={48} width={31} height={-22.5} fill={AZURE} />
      </G>
      <Text x={23} y={14} fontFamily={lato.bold} fontSize={13.5} fill={INK}>
        Kestrane
      </Text>
    </Svg>
  );
}
