/*
 * Draws a bar and two leaves, scaled from 48 units to 32.
 */
import Svg, { Rect } from 'react-native-svg';
import { AZURE } from '#/quarl/illustrations/colors';
import { Leaf } from '#/quarl/illustrations/Leaf';

/** The company's sign, as on the launch picture. */
export function Logo() {
  // The lower leaf has a negative height: from 48 it reaches up to 25.5.
  return (
    <Svg width={32} height={32} viewBox="0 0 48 48" aria-hidden>
      <Rect width={12} height={48} rx={6} fill={AZURE} />
      <Leaf x={17} y={0} width={31} height={22.5} fill="#62AAFF" />
      <Leaf x={17} y={48} width={31} height={-22.5} fill={AZURE} />
    </Svg>
  );
}
