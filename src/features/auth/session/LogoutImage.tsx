/*
 * Draws the logout dialog's picture from fixed shapes, hidden from screen readers. The door leaf
 * looks swung open because its free edge runs from 44 to 138, ten units lower than the hinge edge
 * at 34 to 128.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A door left ajar. */
export function LogoutImage() {
  return (
    <Svg width={280} height={140} viewBox="0 0 280 140" aria-hidden>
      <Circle cx={140} cy={72} r={62} fill="#E9F3FF" />
      <Path d="M48 128H232" stroke="#BCD9FF" strokeWidth={2} strokeLinecap="round" />
      <Rect x={104} y={28} width={64} height={100} rx={4} fill="#BCD9FF" />
      <Rect x={110} y={34} width={52} height={94} fill="#F8FAFD" />
      <Path d="M110 34L146 44V138L110 128Z" fill="#2B8CFF" />
      <Circle cx={138} cy={90} r={3} fill="#FFFFFF" />
      <Path
        d="M176 82H214M202 70L214 82L202 94"
        fill="none"
        stroke="#162F56"
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
