/*
 * Draws a blue panel on the leaf and repeats one white row on it for each entry of a small table.
 */
import { Circle, G, Rect } from 'react-native-svg';
import { AZURE, GOOD, INK, MIST, PALE } from './colors';
import { Leaf } from './Leaf';

/**
 * Rows are 30 high and start 36 apart, so gaps of 6 remain. `y` is also the key and must stay
 * unique. `width` is the dark bar's, which starts at 33 and would meet the green pill at 102 if
 * wider than 69.
 */
const PAYMENTS = [
  { y: 18, width: 46 },
  { y: 54, width: 34 },
  { y: 90, width: 54 },
];

/** Three payments that have come in. */
export default function CouponDrawing() {
  return (
    <>
      <Leaf x={10} y={4} width={212} height={135} fill={MIST} />
      <Rect x={40} y={8} width={152} height={122} rx={8} fill={AZURE} />
      {PAYMENTS.map(({ y, width }) => (
        <G key={y} transform={`translate(50 ${y})`}>
          <Rect width={132} height={30} rx={4} fill="#FFFFFF" />
          <Circle cx={16} cy={15} r={9} fill={PALE} />
          <Rect x={33} y={8} width={width} height={6} rx={3} fill={INK} />
          <Rect x={33} y={18} width={28} height={4} rx={2} fill={PALE} />
          <Rect x={102} y={9} width={22} height={12} rx={6} fill={GOOD} />
        </G>
      ))}
    </>
  );
}
