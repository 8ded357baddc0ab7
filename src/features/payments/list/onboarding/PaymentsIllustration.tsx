/*
 * Draws a picture of fixed size, hidden from screen readers, on the same pale disc and ground
 * shadow as the other onboarding pictures.
 */
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';

/** A phone that a payment has reached, with coins on their way to it. */
export function PaymentsIllustration() {
  // Shapes are painted in order, so the phone's body comes before its screen and the green disc
  // before its tick. The screen is inset by 4 units at the sides (56 to 60) and 6 at the top (14
  // to 20), which leaves the dark frame visible.
  return (
    <Svg width={168} height={128} viewBox="0 0 168 128" fill="none" aria-hidden>
      <Circle cx={84} cy={58} r={54} fill="#E9F3FF" />
      <Ellipse cx={84} cy={120} rx={42} ry={5} fill="#E1E8F2" />
      <Rect x={56} y={14} width={56} height={98} rx={10} fill="#162F56" />
      <Rect x={60} y={20} width={48} height={86} rx={6} fill="#FFFFFF" />
      <Circle cx={84} cy={46} r={13} fill="#0A7A4E" />
      <Path
        d="m78 46.5 4.5 4.5 8-9"
        stroke="#FFFFFF"
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={70} y={67} width={28} height={5} rx={2.5} fill="#93C3FF" />
      <Rect x={66} y={79} width={36} height={5} rx={2.5} fill="#D6E8FF" />
      <Rect x={66} y={90} width={36} height={8} rx={4} fill="#2B8CFF" />
      <Circle cx={30} cy={40} r={10} fill="#FFC24B" />
      <Circle cx={30} cy={40} r={5} fill="#FFE1A3" />
      <Circle cx={140} cy={70} r={12} fill="#FFC24B" />
      <Circle cx={140} cy={70} r={6} fill="#FFE1A3" />
      <Path
        d="M44 46h6M42 40h8M118 64h5M117 71h6"
        stroke="#62AAFF"
        strokeWidth={2}
        strokeLinecap="round"
      />
    </Svg>
  );
}
