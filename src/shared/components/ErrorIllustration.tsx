/*
 * Draws the picture for the error page from plain shapes; they paint over each other in order, so
 * the ground and the shadow have to stay first and the round mark last.
 */
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';

/** A card that came apart, over its own shadow. */
export function ErrorIllustration() {
  // The right half and the line on it share one rotation about 112,58. Change both together, or
  // the line no longer lies straight on its half.
  return (
    <Svg width={168} height={128} viewBox="0 0 168 128" aria-hidden>
      <Circle cx={84} cy={56} r={52} fill="#E9F3FF" />
      <Ellipse cx={84} cy={118} rx={46} ry={6} fill="#E1E8F2" />
      <Path
        d="M34 34h44l-8 16 10 10-12 14 6 16H34a8 8 0 0 1-8-8V42a8 8 0 0 1 8-8Z"
        fill="#FFFFFF"
      />
      <Path
        d="M90 30h44a8 8 0 0 1 8 8v40a8 8 0 0 1-8 8H86l-6-16 12-14-10-10Z"
        fill="#FFFFFF"
        transform="rotate(6 112 58)"
      />
      <Rect x={36} y={48} width={22} height={6} rx={3} fill="#93C3FF" />
      <Rect x={36} y={62} width={14} height={6} rx={3} fill="#D6E8FF" />
      <Rect
        x={106}
        y={66}
        width={24}
        height={6}
        rx={3}
        fill="#D6E8FF"
        transform="rotate(6 112 58)"
      />
      <Circle cx={84} cy={22} r={12} fill="#2B8CFF" />
      <Path d="M84 16v7M84 27.5v.5" stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
}
