/*
 * Draws a decorative padlock, hidden from screen readers.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A padlock that still waits for its key. */
export function TwoFactorBottomSheetIcon() {
  // Later shapes cover earlier ones: the shackle ends at y = 46, two units below the body's top
  // edge at 44, so no gap shows.
  return (
    <Svg width={104} height={104} viewBox="0 0 104 104" fill="none" aria-hidden>
      <Circle cx={52} cy={52} r={52} fill="#E9F3FF" />
      <Path d="M38 46V35a14 14 0 0 1 28 0v11" stroke="#93C3FF" strokeWidth={6} />
      <Rect x={28} y={44} width={48} height={36} rx={6} fill="#2B8CFF" />
      <Circle cx={52} cy={62} r={11} fill="#fff" />
      <Path d="M52 55a4 4 0 0 1 2 7.5l1.5 6h-7l1.5-6A4 4 0 0 1 52 55Z" fill="#162F56" />
    </Svg>
  );
}
