/*
 * Draws a browser window on the leaf, with three tiles and two lines of text as its content and a
 * tick over its lower right corner.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { AZURE, INK, MIST, PALE, TINT } from './colors';
import { Leaf } from './Leaf';
import { Tick } from './Sign';

/** A shop's page that has been taken in. */
export default function StoreAddedDrawing() {
  // The tiles are 34 wide and start 42 apart, which leaves gaps of 8. The white page begins at y
  // 38, under the dark bar that ends at 40, so no seam shows between them.
  return (
    <>
      <Leaf x={45} y={4} width={190} height={136} fill={MIST} />
      <Path d="M70 38h140v78a6 6 0 0 1-6 6H76a6 6 0 0 1-6-6Z" fill="#FFFFFF" />
      <Path d="M76 22h128a6 6 0 0 1 6 6v12H70V28a6 6 0 0 1 6-6Z" fill={INK} />
      <Circle cx={80} cy={31} r={3} fill={PALE} />
      <Circle cx={90} cy={31} r={3} fill={PALE} />
      <Rect x={102} y={27} width={76} height={8} rx={4} fill={AZURE} />
      <Rect x={82} y={52} width={34} height={34} rx={6} fill={AZURE} />
      <Rect x={124} y={52} width={34} height={34} rx={6} fill={PALE} />
      <Rect x={166} y={52} width={34} height={34} rx={6} fill={TINT} />
      <Rect x={82} y={96} width={76} height={5} rx={2.5} fill={PALE} />
      <Rect x={82} y={107} width={48} height={5} rx={2.5} fill={PALE} />
      <Tick x={208} y={116} radius={16} />
    </>
  );
}
