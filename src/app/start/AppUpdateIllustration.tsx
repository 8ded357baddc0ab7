/*
 * Draws a fixed picture from plain shapes, without props or state. Later shapes cover earlier
 * ones, so their order counts: the green badge must follow the phone's frame, whose edge it
 * overlaps.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A phone with an app on it, and the badge of an update that waits. */
export function AppUpdateIllustration() {
  // The frame spans x from 92 to 188, and the badge is centred on 188, half outside it. The blue
  // arc starts at 140,124, the top of the pale ring with centre 140,144 and radius 20, so the two
  // have to be moved together.
  return (
    <Svg width={280} height={200} viewBox="0 0 280 200" fill="none">
      <Path d="M8 186h76M196 186h76" stroke="#BCD9FF" strokeWidth={3} strokeLinecap="round" />
      <Rect
        x={92}
        y={8}
        width={96}
        height={180}
        rx={14}
        fill="#fff"
        stroke="#162F56"
        strokeWidth={4}
      />
      <Rect x={126} y={16} width={28} height={5} rx={2.5} fill="#162F56" />
      <Rect x={104} y={34} width={72} height={32} rx={6} fill="#E9F3FF" />
      <Path d="M112 46h34M112 55h22" stroke="#93C3FF" strokeWidth={4} strokeLinecap="round" />
      <Rect x={104} y={74} width={72} height={32} rx={6} fill="#E9F3FF" />
      <Path d="M112 86h26M112 95h38" stroke="#93C3FF" strokeWidth={4} strokeLinecap="round" />
      <Circle cx={140} cy={144} r={20} stroke="#E9F3FF" strokeWidth={7} />
      <Path d="M140 124a20 20 0 1 1-19 26" stroke="#2B8CFF" strokeWidth={7} strokeLinecap="round" />
      <Circle cx={188} cy={60} r={24} fill="#0A7A4E" />
      <Path
        d="M198 60a10 10 0 1 1-3-7.2M198 47v7h-7"
        stroke="#fff"
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
