/*
 * Draws a chat on a phone at the right and, at the left, a separate white card with a link sign.
 * The blue message in the chat carries a tick.
 */
import { G, Path, Rect } from 'react-native-svg';
import { ACTION, AZURE, INK, MIST, PALE, TINT } from './colors';
import { Leaf } from './Leaf';
import { Tick } from './Sign';

/** A link goes out in a chat and comes back paid. */
export default function SocialDrawing() {
  // The phone reaches down to y 178 and the leaf to 142, past the backdrop's end at 130, so the
  // phone's lower edge isn't meant to be part of the banner. The white card's corners have a
  // radius of 12 except the lower right one with 2, which makes it look like a sent message. The
  // tick is centred on the blue message's lower right corner: 190 + 68 = 258 and 68 + 44 = 112.
  return (
    <>
      <Rect width={326} height={130} fill={TINT} />
      <Leaf x={112} y={4} width={190} height={138} fill={MIST} />
      <Rect x={176} y={18} width={96} height={160} rx={14} fill={INK} />
      <Rect x={181} y={23} width={86} height={150} rx={10} fill="#FFFFFF" />
      <Rect x={212} y={29} width={24} height={4} rx={2} fill={PALE} />
      <Rect x={190} y={44} width={50} height={18} rx={9} fill={TINT} />
      <Rect x={197} y={51} width={30} height={4} rx={2} fill={PALE} />
      <Rect x={190} y={68} width={68} height={44} rx={10} fill={AZURE} />
      <Rect x={198} y={77} width={40} height={5} rx={2.5} fill="#FFFFFF" />
      <Rect x={198} y={88} width={28} height={4} rx={2} fill={PALE} />
      <Rect x={198} y={98} width={52} height={4} rx={2} fill={PALE} />
      <Path
        d="M58 42h68a12 12 0 0 1 12 12v32a2 2 0 0 1-2 2H58a12 12 0 0 1-12-12V54a12 12 0 0 1 12-12Z"
        fill="#FFFFFF"
      />
      <G
        transform="translate(54 53)"
        fill="none"
        stroke={ACTION}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        <Path d="M10 13a5 5 0 0 0 7.54.54l3-3a5 5 0 0 0-7.07-7.07l-1.72 1.71" />
        <Path d="M14 11a5 5 0 0 0-7.54-.54l-3 3a5 5 0 0 0 7.07 7.07l1.71-1.71" />
      </G>
      <Rect x={84} y={57} width={42} height={5} rx={2.5} fill={INK} />
      <Rect x={84} y={68} width={28} height={4} rx={2} fill={PALE} />
      <Tick x={258} y={112} radius={12} />
    </>
  );
}
