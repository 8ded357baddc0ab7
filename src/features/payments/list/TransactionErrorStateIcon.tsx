/*
 * Draws a picture of fixed size from plain shapes, hidden from screen readers so that they read
 * only the text around it.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A sheet of paper with an exclamation mark at its corner. */
export function TransactionErrorStateIcon() {
  // Later shapes cover earlier ones, so the white disc has to come before the exclamation mark it
  // carries.
  return (
    <Svg width={64} height={65} viewBox="0 0 64 65" aria-hidden>
      <Circle cx={32} cy={32.5} r={32} fill="#FCEBEC" />
      <Rect x={24} y={13} width={26} height={34} rx={4} fill="#F26B52" opacity={0.3} />
      <Rect x={17} y={18} width={27} height={35} rx={4} fill="#F26B52" />
      <Path d="M23 27h15M23 34h15M23 41h8" stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" />
      <Circle cx={45} cy={49} r={10} fill="#FFFFFF" />
      <Path d="M45 44v6M45 53.8v.2" stroke="#F26B52" strokeWidth={3} strokeLinecap="round" />
    </Svg>
  );
}
