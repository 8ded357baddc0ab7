/*
 * Draws a fixed 64 by 64 vector picture that is hidden from screen readers.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A bank statement with a folded corner. */
export function SettlementsIllustration() {
  // Later shapes cover earlier ones, so the large circle must stay first. The fold fits the page's
  // cut corner, from 36,13 to 46,23.
  return (
    <Svg width={64} height={64} viewBox="0 0 64 64" fill="none" aria-hidden>
      <Circle cx={32} cy={32} r={32} fill="#D6E8FF" />
      <Path d="M18 17a4 4 0 0 1 4-4h14l10 10v24a4 4 0 0 1-4 4H22a4 4 0 0 1-4-4Z" fill="#2B8CFF" />
      <Path d="M36 13l10 10h-8a2 2 0 0 1-2-2Z" fill="#BCD9FF" />
      <Circle cx={27} cy={27} r={5} fill="#FFFFFF" />
      <Path d="M27 24.2v5.6" stroke="#2B8CFF" strokeWidth={2} strokeLinecap="round" />
      <Rect x={23} y={37} width={18} height={3} rx={1.5} fill="#FFFFFF" />
      <Rect x={23} y={43} width={12} height={3} rx={1.5} fill="#BCD9FF" />
    </Svg>
  );
}
