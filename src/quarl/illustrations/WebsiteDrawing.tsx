/*
 * Draws a browser window on a banner of 326 by 130, with a shopping bag on a tile at the left and
 * text with a button at the right.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { ACTION, AZURE, INK, MIST, PALE, TINT } from './colors';
import { Leaf } from './Leaf';

/** A shop's page with something to buy. */
export default function WebsiteDrawing() {
  // The window is 130 high but starts at y 20, so it runs 20 past the backdrop and its lower
  // corners fall outside. The bag's handle is painted after the bag and starts at y 78, below the
  // bag's top edge at 74, so that it looks attached.
  return (
    <>
      <Rect width={326} height={130} fill={TINT} />
      <Leaf x={100} y={4} width={200} height={136} fill={MIST} />
      <Rect x={68} y={20} width={190} height={130} rx={8} fill="#FFFFFF" />
      <Path d="M76 20h174a8 8 0 0 1 8 8v10H68V28a8 8 0 0 1 8-8Z" fill={INK} />
      <Circle cx={80} cy={29} r={3} fill={PALE} />
      <Circle cx={90} cy={29} r={3} fill={PALE} />
      <Rect x={82} y={50} width={60} height={66} rx={6} fill={TINT} />
      <Path d="M100 74h24l4 32h-32Z" fill={AZURE} />
      <Path
        d="M106 78v-5a6 6 0 0 1 12 0v5"
        fill="none"
        stroke={INK}
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Rect x={156} y={54} width={84} height={6} rx={3} fill={INK} />
      <Rect x={156} y={68} width={62} height={5} rx={2.5} fill={PALE} />
      <Rect x={156} y={80} width={72} height={5} rx={2.5} fill={PALE} />
      <Rect x={156} y={96} width={60} height={20} rx={6} fill={ACTION} />
      <Rect x={170} y={104} width={32} height={4} rx={2} fill="#FFFFFF" />
    </>
  );
}
