/*
 * Draws a picture of fixed size, hidden from screen readers. It shares its measures, pale disc and
 * ground shadow with the other onboarding pictures, so the cards line up alike.
 */
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';

/** A receipt under a magnifying glass that finds what went wrong. */
export function FailedPaymentsIllustration() {
  // The handle comes before the lens, whose rim covers its upper end, and the cross comes last to
  // lie on the glass.
  return (
    <Svg width={168} height={128} viewBox="0 0 168 128" fill="none" aria-hidden>
      <Circle cx={84} cy={58} r={54} fill="#E9F3FF" />
      <Ellipse cx={84} cy={120} rx={42} ry={5} fill="#E1E8F2" />
      <Path d="M48 16h62v90l-8-6-7.5 6-8-6-7.5 6-8-6-7.5 6-7.5-6-8 6Z" fill="#FFFFFF" />
      <Rect x={58} y={28} width={42} height={6} rx={3} fill="#93C3FF" />
      <Rect x={58} y={42} width={28} height={5} rx={2.5} fill="#D6E8FF" />
      <Rect x={58} y={54} width={34} height={5} rx={2.5} fill="#D6E8FF" />
      <Path d="m126 94 13 14" stroke="#162F56" strokeWidth={8} strokeLinecap="round" />
      <Circle cx={110} cy={76} r={23} fill="#FFFFFF" stroke="#162F56" strokeWidth={5} />
      <Path d="m103 69 14 14m0-14-14 14" stroke="#CC2E38" strokeWidth={4.5} strokeLinecap="round" />
    </Svg>
  );
}
