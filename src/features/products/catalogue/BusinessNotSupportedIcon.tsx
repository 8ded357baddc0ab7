/*
 * Draws a fixed picture of a grey figure on a card with a struck-through sign, hidden from screen
 * readers.
 */
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { AZURE, BAD, INK, MIST } from '#/quarl/illustrations/colors';
import { testId } from '#/shared/theme/testIds';

/** A merchant whom the company can't serve. */
export function BusinessNotSupportedIcon() {
  // Later shapes paint over earlier ones, so the sign must follow the figure it overlaps. Its
  // slash runs from 75,29 to 101,55, which centres it on the circle at 88,42.
  return (
    <Svg
      width={134}
      height={134}
      viewBox="0 0 134 134"
      aria-hidden
      testID={testId('business-not-supported-icon')}
    >
      <Rect x={13} y={13} width={108} height={108} rx={16} fill={MIST} />
      <Circle cx={62} cy={56} r={16} fill="#8395AF" />
      <Path d="M34 106c0-18 12-28 28-28s28 10 28 28Z" fill="#8395AF" />
      <Rect x={20} y={104} width={94} height={4} rx={2} fill={INK} />
      <Circle cx={88} cy={42} r={18} fill="#FFFFFF" stroke={BAD} strokeWidth={6} />
      <Path d="M75 29l26 26" stroke={BAD} strokeWidth={6} />
      <Path d="M32 24l2.6 6.4L41 33l-6.4 2.6L32 42l-2.6-6.4L23 33l6.4-2.6Z" fill={AZURE} />
    </Svg>
  );
}
