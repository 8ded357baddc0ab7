/*
 * Draws a picture of fixed size, hidden from screen readers, on the same pale disc and ground
 * shadow as the other onboarding pictures.
 */
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';

/** A bank card whose money goes back to where it came from. */
export function RefundsIllustration() {
  // The coin comes after the card, so it covers the card's lower right corner. The arrow's curve
  // ends at 56, 28, where two short strokes form its head.
  return (
    <Svg width={168} height={128} viewBox="0 0 168 128" fill="none" aria-hidden>
      <Circle cx={84} cy={58} r={54} fill="#E9F3FF" />
      <Ellipse cx={84} cy={120} rx={42} ry={5} fill="#E1E8F2" />
      <Rect x={38} y={46} width={84} height={56} rx={8} fill="#162F56" />
      <Rect x={38} y={58} width={84} height={10} fill="#2B8CFF" />
      <Rect x={48} y={80} width={30} height={5} rx={2.5} fill="#93C3FF" />
      <Rect x={48} y={89} width={18} height={5} rx={2.5} fill="#586A85" />
      <Circle cx={118} cy={88} r={17} fill="#FFC24B" />
      <Circle cx={118} cy={88} r={10} fill="#FFE1A3" />
      <Path
        d="M112 40C104 22 76 14 56 28m0 0 2-13M56 28l13 2"
        stroke="#2B8CFF"
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
