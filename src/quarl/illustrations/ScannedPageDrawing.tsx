/*
 * Draws a white page with a folded corner inside four dark corner marks.
 */
import { Path, Rect } from 'react-native-svg';
import { AZURE, INK, MIST, PALE } from './colors';
import { Leaf } from './Leaf';

/** A page in the frame of a scanner. */
export default function ScannedPageDrawing() {
  // The four marks are one path with four starts, so they share a stroke; they frame 90 to 190 by
  // 14 to 126. The page stays inside, at 108 to 172 by 28 to 112, which leaves an even margin at
  // left and right and at top and bottom.
  return (
    <>
      <Leaf x={45} y={2} width={190} height={134} fill={MIST} />
      <Path
        d="M90 34V20a6 6 0 0 1 6-6h14M170 14h14a6 6 0 0 1 6 6v14M190 106v14a6 6 0 0 1-6 6h-14M110 126H96a6 6 0 0 1-6-6v-14"
        fill="none"
        stroke={INK}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Path d="M108 34a6 6 0 0 1 6-6h36l22 22v56a6 6 0 0 1-6 6h-52a6 6 0 0 1-6-6Z" fill="#FFFFFF" />
      <Path d="M150 28l22 22h-16a6 6 0 0 1-6-6Z" fill={PALE} />
      <Rect x={118} y={42} width={22} height={6} rx={3} fill={AZURE} />
      <Rect x={118} y={60} width={44} height={4} rx={2} fill={PALE} />
      <Rect x={118} y={72} width={44} height={4} rx={2} fill={PALE} />
      <Rect x={118} y={84} width={44} height={4} rx={2} fill={PALE} />
      <Rect x={118} y={96} width={28} height={4} rx={2} fill={PALE} />
    </>
  );
}
