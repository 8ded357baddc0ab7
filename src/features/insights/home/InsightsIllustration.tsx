/*
 * A fixed drawing of a small chart on a blue disc, with four rising bars and a coin above the
 * tallest. Each bar's y and height add up to 82, the y of the lowest grid line, so a bar made
 * taller needs its y lowered as much.
 */
import { Circle, Path, Rect, Svg } from 'react-native-svg';

/** Bars that grow towards the first payments. */
export function InsightsIllustration() {
  return (
    <Svg width={168} height={112} viewBox="0 0 168 112" fill="none" aria-hidden>
      <Circle cx={84} cy={56} r={50} fill="#E9F3FF" />
      <Rect x={34} y={20} width={100} height={76} rx={8} fill="#FFFFFF" />
      <Path d="M44 82h80M44 62h80M44 42h80" stroke="#E1E8F2" strokeWidth={1.5} />
      <Rect x={50} y={70} width={10} height={12} rx={2} fill="#BCD9FF" />
      <Rect x={68} y={62} width={10} height={20} rx={2} fill="#93C3FF" />
      <Rect x={86} y={52} width={10} height={30} rx={2} fill="#62AAFF" />
      <Rect x={104} y={38} width={10} height={44} rx={2} fill="#2B8CFF" />
      <Circle cx={109} cy={26} r={8} fill="#FFC24B" />
      <Circle cx={109} cy={26} r={4} fill="#FFE1A3" />
      <Path d="M20 34h8M24 30v8M142 74h8M146 70v8" stroke="#62AAFF" strokeWidth={2} />
    </Svg>
  );
}
