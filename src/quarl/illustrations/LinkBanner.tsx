/*
 * Draws a banner of 326 by 130 with a blue message bubble in its lower right corner, holding a
 * link sign and two lines of text.
 */
import { G, Path, Rect } from 'react-native-svg';
import { AZURE, MIST, PALE, TINT } from './colors';
import { Leaf } from './Leaf';

/** A message with a link comes in at the corner, where it leaves room for texts. */
export default function LinkBanner() {
  // The bubble is rounded only at its upper left and runs into the banner's edges. The group gives
  // its stroke settings to both halves of the link sign, which have none themselves.
  return (
    <>
      <Rect width={326} height={130} fill={TINT} />
      <Leaf x={130} y={-6} width={196} height={136} fill={MIST} />
      <Path d="M258 130v-28a12 12 0 0 1 12-12h56v40Z" fill={AZURE} />
      <G
        transform="translate(266 96)"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        <Path d="M10 13a5 5 0 0 0 7.54.54l3-3a5 5 0 0 0-7.07-7.07l-1.72 1.71" />
        <Path d="M14 11a5 5 0 0 0-7.54-.54l-3 3a5 5 0 0 0 7.07 7.07l1.71-1.71" />
      </G>
      <Rect x={296} y={102} width={30} height={4} rx={2} fill="#FFFFFF" />
      <Rect x={296} y={112} width={18} height={4} rx={2} fill={PALE} />
    </>
  );
}
