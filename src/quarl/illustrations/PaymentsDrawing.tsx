/*
 * Draws the shared plane on the leaf with two streaks behind it and a tilted green tag in front.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { AZURE, GOOD, MIST } from './colors';
import { Leaf } from './Leaf';
import { PaperPlane } from './PaperPlane';

/** A link on its way to a customer, who can pay by it. */
export default function PaymentsDrawing() {
  // The tag reads "Pay" in strokes rather than text, so it needs no font. It is moved first and
  // then rotated about its own upper left corner, and is painted after the plane because the two
  // overlap.
  return (
    <>
      <Leaf x={45} y={2} width={190} height={134} fill={MIST} />
      <Circle cx={118} cy={22} r={6} fill={AZURE} />
      <Path
        d="M64 92h26M82 108h30"
        fill="none"
        stroke={AZURE}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <PaperPlane x={96} y={18} />
      <G transform="translate(152 88) rotate(-8)">
        <Rect width={56} height={28} rx={6} fill={GOOD} />
        <Path
          d="M12 21V8h4a4 4 0 0 1 0 8h-4M32 13v8M32 17a4 4 0 1 1-8 0a4 4 0 1 1 8 0M37 13l4 8M45 13l-6 12"
          fill="none"
          stroke="#FFFFFF"
          strokeWidth={2.4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </G>
    </>
  );
}
