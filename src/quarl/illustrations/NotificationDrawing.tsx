/*
 * Draws a bell on a small leaf with a red dot at its upper right.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { AZURE, BAD, INK, MIST, PALE } from './colors';
import { Leaf } from './Leaf';

/** The bell of a shop's counter, with news. */
export default function NotificationDrawing() {
  // The dome ends at y 52 and the rim starts at 50, so the rim hides the seam. The dot comes last,
  // to lie over the dome.
  return (
    <>
      <Leaf x={2} y={6} width={78} height={64} fill={MIST} />
      <Circle cx={41} cy={14} r={5} fill={INK} />
      <Path d="M21 52V36a20 20 0 0 1 40 0v16Z" fill={AZURE} />
      <Path
        d="M29 44v-8a12 12 0 0 1 8-11"
        fill="none"
        stroke={PALE}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Rect x={15} y={50} width={52} height={8} rx={4} fill={INK} />
      <Path d="M34 61h14a7 7 0 0 1-14 0Z" fill={INK} />
      <Circle cx={59} cy={22} r={9} fill={BAD} />
    </>
  );
}
