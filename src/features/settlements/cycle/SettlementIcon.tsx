/*
 * Draws a 48 by 48 picture, hidden from screen readers: a full circle and, to its left, an open
 * arc of the same radius that reads as a coin half covered.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A coin, and behind it a second one. */
export function SettlementIcon() {
  return (
    <Svg width={48} height={48} viewBox="0 0 48 48" fill="none" aria-hidden>
      <Rect x={0.5} y={0.5} width={47} height={47} rx={3.5} fill="#F5F8FC" stroke="#E1E8F2" />
      <Circle cx={28} cy={24} r={8} stroke="#111B33" strokeOpacity={0.87} strokeWidth={2} />
      <Path
        d="M19 16.6a8 8 0 0 0 0 14.8"
        stroke="#111B33"
        strokeOpacity={0.87}
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
