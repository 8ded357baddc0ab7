/*
 * Draws a fixed vector picture from circles and stroked paths; it takes no props and holds no
 * state.
 */
import Svg, { Circle, Path } from 'react-native-svg';

/**
 * The size on screen. The view box stays 120 wide whatever this is, so 60 would halve the picture
 * without a change to its coordinates.
 */
const SIZE = 120;

/** A tick in a badge, with confetti around it. */
export function ThankYouIllustration() {
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 120 120" fill="none">
      <Circle cx={60} cy={62} r={38} fill="#D6E8FF" />
      <Circle cx={60} cy={62} r={28} fill="#0A7A4E" />
      <Path
        d="m48 62 9 9 16-17"
        stroke="#fff"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M18 30l8 5M98 22l-6 8M106 60h9M10 70l8-2M30 108l4-8M92 104l-5-7"
        stroke="#2B8CFF"
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Circle cx={38} cy={15} r={3.5} fill="#62AAFF" />
      <Circle cx={74} cy={10} r={3} fill="#0A7A4E" />
      <Circle cx={108} cy={84} r={3.5} fill="#62AAFF" />
    </Svg>
  );
}
