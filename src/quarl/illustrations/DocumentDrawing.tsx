/*
 * Draws a page on the leaf, with lines of text and a red sign over its lower right corner.
 */
import { Path, Rect } from 'react-native-svg';
import { AZURE, MIST, PALE } from './colors';
import { Leaf } from './Leaf';
import { Alert } from './Sign';

/** A form with a folded corner that isn't through yet. */
export default function DocumentDrawing() {
  // The page's outline cuts off its corner from (92, 14) to (112, 34). The pale flap has the same
  // two points, so both paths must change together or a gap opens at the fold.
  return (
    <>
      <Leaf x={8} y={6} width={144} height={106} fill={MIST} />
      <Path d="M48 20a6 6 0 0 1 6-6h38l20 20v60a6 6 0 0 1-6 6H54a6 6 0 0 1-6-6Z" fill={AZURE} />
      <Path d="M92 14l20 20H98a6 6 0 0 1-6-6Z" fill={PALE} />
      <Rect x={58} y={30} width={24} height={6} rx={3} fill="#FFFFFF" />
      <Rect x={58} y={46} width={44} height={4} rx={2} fill={PALE} />
      <Rect x={58} y={58} width={44} height={4} rx={2} fill={PALE} />
      <Rect x={58} y={70} width={36} height={4} rx={2} fill={PALE} />
      <Rect x={58} y={82} width={26} height={4} rx={2} fill={PALE} />
      <Alert x={112} y={88} radius={16} />
    </>
  );
}
