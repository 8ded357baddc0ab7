/*
 * Draws a fixed picture that takes no props and is hidden from screen readers. The card is a group
 * moved to 68, 60, so its parts are placed from the card's own corner, and its waves are the path
 * that NfcReaderIcon draws too.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { AZURE, INK, PALE } from '#/quarl/illustrations/colors';
import { NFC_WAVES } from './NfcReaderIcon';

/**
 * Offsets of three rows of marks, which start at 9, 16 and 23; at a height of 4 that leaves gaps
 * of 3. They also serve as React keys and so must differ.
 */
const MARKS = [0, 7, 14];

/** A phone, and the card that is held behind it. */
export function TapOnGlassSetupIllustration() {
  return (
    <Svg width={153} height={112} viewBox="0 0 153 112" aria-hidden>
      <Rect x={1} y={1} width={57} height={110} rx={9} fill={INK} stroke={AZURE} strokeWidth={2} />
      <Circle cx={11} cy={12} r={3} fill="#FFFFFF" />
      <Circle cx={20} cy={12} r={3} fill="#FFFFFF" />
      <G transform="translate(68 60)">
        <Rect width={84} height={49} rx={6} fill={INK} stroke={AZURE} strokeWidth={2} />
        <Path
          d={NFC_WAVES}
          transform="translate(9 8) scale(1.2)"
          fill="none"
          stroke={PALE}
          strokeLinecap="round"
        />
        {MARKS.map((y) => (
          <G key={y}>
            <Rect x={62} y={9 + y} width={5} height={4} rx={1} fill={PALE} />
            <Rect x={70} y={9 + y} width={5} height={4} rx={1} fill={PALE} />
          </G>
        ))}
        <Rect x={9} y={37} width={28} height={4} rx={2} fill="#FFFFFF" />
        <Rect x={42} y={37} width={11} height={4} rx={2} fill={PALE} />
        <Rect x={57} y={37} width={11} height={4} rx={2} fill={PALE} />
      </G>
    </Svg>
  );
}
